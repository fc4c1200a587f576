import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CachedImage } from '../platform/CachedImage';
import type { CachedImageProps } from '../platform/CachedImage.types';

type Props = Partial<Omit<CachedImageProps, 'source'>> & {
  /** A remote picture, or one of the app's own. */
  source?: { uri?: string | null } | number | null;
  /** Gives the picture its size, which it has before it arrives. */
  style?: StyleProp<ViewStyle>;
};

/** The app's image view. Without a source it is an empty box of the picture's size. */
export const AppImage = memo(function AppImage({
  source,
  style,
  description = '图片',
  ...props
}: Props) {
  const picture = typeof source === 'number' ? source : source?.uri;
  return (
    <View style={[styles.box, style]}>
      {!!picture && <CachedImage {...props} source={picture} description={description} />}
    </View>
  );
});

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
});
