import { Image, StyleSheet } from 'react-native';
import type { CachedImageProps } from './CachedImage.types';

/**
 * A remote picture in a view that `captureView` is to capture. Android draws captures without the
 * graphics chip, where the image package keeps its pictures: a single one would make them fail.
 */
export function CapturableImage({
  source,
  description,
  resizeMode = 'cover',
  onLoad,
  onError,
  onLoadEnd,
}: CachedImageProps & { source: string }) {
  return (
    <Image
      source={{ uri: source }}
      accessibilityLabel={description}
      resizeMode={resizeMode}
      fadeDuration={0}
      onLoad={({ nativeEvent }) => onLoad?.(nativeEvent.source)}
      onError={() => onError?.()}
      onLoadEnd={onLoadEnd}
      style={StyleSheet.absoluteFill}
    />
  );
}
