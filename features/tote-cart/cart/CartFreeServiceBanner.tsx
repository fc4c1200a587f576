/*
 * Shows a tappable banner picture in the cart and reports its appearance, or renders nothing when
 * the banner cannot be measured.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import type { Banner } from '@/stores/records';
import { reportFreeServiceEntry } from './freeServiceEntries';

interface Props {
  banner: Banner | null;
  onPress(): void;
}

export function CartFreeServiceBanner({ banner, onPress }: Props) {
  // Truthy only with a picture, a height and a width: 686 by 200 gives 3.43, while a null width
  // gives 0 and hides the banner.
  const aspectRatio = banner?.image_url && banner.height && (banner.width ?? 0) / banner.height;
  const isShown = !!aspectRatio;

  // Depends on the boolean, so a new banner object that is also shown sends no second report.
  useEffect(() => {
    if (isShown) reportFreeServiceEntry('购物车 banner入口出现');
  }, [isShown]);

  if (!aspectRatio) return null;
  return (
    <Touchable aria-label="开通raz" style={styles.banner} onPress={onPress}>
      <AppImage
        source={{ uri: banner.image_url }}
        style={{ aspectRatio, borderRadius: radius.medium }}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { width: scaleSize(343), alignSelf: 'center', marginTop: space.medium },
});
