/*
 * Draws a banner as a floating picture button. The component is generic, so the callback gets the
 * very banner that was passed in with its full type, and a caller can read fields such as `link`
 * that are not required here.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import type { Maybe } from '@/stores/records';

const SIDE = scaleSize(60);

interface Props<Banner> {
  data: Banner;
  didSelectedFloat(banner: Banner): void;
  /**
   * Comes after the float's own style and so can override its position.
   */
  style?: StyleProp<ViewStyle>;
}

/** A small promotion that floats over the lower right corner of a list. */
export function FloatBanner<
  Banner extends { logo?: Maybe<string>; image_url?: Maybe<string>; title?: Maybe<string> },
>({ data, didSelectedFloat, style }: Props<Banner>) {
  // `||` rather than `??`, so that an empty logo gives way to `image_url` and an empty title to
  // 活动.
  return (
    <Touchable
      testID="float-banner"
      aria-label={data.title || '活动'}
      style={[styles.float, style]}
      onPress={() => didSelectedFloat(data)}
    >
      <AppImage source={{ uri: data.logo || data.image_url }} style={styles.picture} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  float: { position: 'absolute', right: 16, bottom: 24, zIndex: 1 },
  picture: { width: SIDE, height: SIDE },
});
