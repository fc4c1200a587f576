import { memo, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { CachedImage } from '@/platform/views/CachedImage';
import type { CachedImageProps } from '@/platform/views/CachedImage.types';
import { useIsCaptured } from './CapturedView';
import { getCurrentImageUrl } from './getCurrentImageUrl';
import { useIsReleased } from './useIsReleased';

/** A remote picture, or what `require` gives for one of the app's own. */
export type PictureSource = { uri?: string | null } | number;

export interface AppImageProps
  extends Pick<CachedImageProps, 'resizeMode' | 'isEnlarged' | 'onLoad' | 'onError' | 'onLoadEnd'>,
    Pick<ViewProps, 'testID' | 'onLayout'> {
  source?: PictureSource | null;
  /** A remote picture, best a small or cached one, that shows while a remote `source` loads. */
  defaultSource?: { uri?: string | null; width?: number } | number | null;
  /** Gives the picture its size, which it has before it arrives. */
  style?: StyleProp<ViewStyle>;
  /** The width in pixels to ask the image service for. */
  qWidth?: number;
  unCompress?: boolean;
  /** Asks for a photo turned upright as it was taken, and no larger than a phone can draw. */
  isPhoto?: boolean;
  /** For a large picture that shows once: it stays out of the memory cache. */
  useRNImage?: boolean;
  /** What a screen reader says. */
  description?: string;
  /** Drawn over the picture. */
  children?: ReactNode;
}

/** The app's image view. Without a source, or when released, it is an empty box of the same size. */
export const AppImage = memo(function AppImage({
  source,
  defaultSource,
  style,
  qWidth,
  unCompress,
  isPhoto,
  useRNImage,
  description = '图片',
  children,
  testID,
  onLayout,
  ...props
}: AppImageProps) {
  const isReleased = useIsReleased();
  const isCaptured = useIsCaptured();
  const picture =
    typeof source === 'number'
      ? source
      : source?.uri && getCurrentImageUrl(source.uri, qWidth, !unCompress, isPhoto);
  const small = getRemote(defaultSource);
  const turn = useTurn(getRemote(source)?.uri);

  return (
    <View testID={testID} style={[styles.box, style]} onLayout={onLayout}>
      {!!picture && !isReleased && (
        <CachedImage
          // Else the last garment's picture stands over the next one's price until its own has come.
          key={turn}
          {...props}
          source={picture}
          placeholder={
            small && typeof picture === 'string'
              ? getCurrentImageUrl(small.uri, small.width, true)
              : undefined
          }
          description={description}
          skipsMemory={useRNImage}
          isCaptured={isCaptured}
        />
      )}
      {children}
    </View>
  );
});

/** Counts the remote pictures. One of the app's own stands there until the remote one has come. */
function useTurn(uri?: string) {
  const [last, setLast] = useState({ uri, turn: 0 });
  if (uri !== last.uri) setLast({ uri, turn: last.turn + Number(!!uri && !!last.uri) });
  return last.turn;
}

/** In a browser the app's own pictures have a `uri` too: a path without an origin, or the drawing itself. */
function getRemote(source: AppImageProps['defaultSource']) {
  if (typeof source === 'number' || !source?.uri || /^(\/|data:)/.test(source.uri))
    return undefined;
  return { uri: source.uri, width: source.width };
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
});
