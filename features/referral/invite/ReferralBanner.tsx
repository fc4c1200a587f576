/*
 * Draws a pressable banner across the full window width, from the given record or, without one,
 * from a bundled picture. What a press does is left to the caller.
 */
import { observer } from 'mobx-react';
import { useWindowDimensions } from 'react-native';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { useInsets } from '@/common/ui/edges/useInsets';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { getAdoptiveImageHeight } from '@/common/ui/pictures/getAdoptiveImageHeight';
import type { Me } from '@/stores/records';

/**
 * The width and height go through the same height calculation as those of a given banner, so they
 * have to match the picture.
 */
const BUILT_IN = {
  picture: require('@/assets/images/referral/banner.svg') as number,
  width: 375,
  height: 231,
};

interface Props {
  referralBanner: Me['referral_banner'];
  onPress(): void;
}

export const ReferralBanner = observer(({ referralBanner: banner, onPress }: Props) => {
  const { width } = useWindowDimensions();
  const uri = banner?.referral_program_banner_url;
  const height = banner
    ? getAdoptiveImageHeight(banner.referral_banner_width, banner.referral_banner_height, width)
    : getAdoptiveImageHeight(BUILT_IN.width, BUILT_IN.height, width);
  // Without a size its place stays empty, and still keeps the first card clear of the back button.
  const minHeight = useInsets().top + 88;

  // Pressing is off just when there is a record without a picture address; the bundled picture
  // stays pressable.
  return (
    <Touchable
      activeOpacity={1}
      disabled={!!banner && !uri}
      style={{ minHeight }}
      onPress={onPress}
    >
      <AppImage
        source={banner ? { uri } : BUILT_IN.picture}
        description="邀请好友banner"
        style={{ width, height }}
      />
    </Touchable>
  );
});
