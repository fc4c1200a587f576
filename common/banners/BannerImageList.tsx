/*
 * Stacks banners as pictures that share one width, each with a height worked out from its own
 * measures, and hands the whole pressed banner, not just its link, to the caller.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Maybe } from '@/stores/records';
import { getAdoptiveImageHeight } from '../ui/pictures/getAdoptiveImageHeight';
import { scaleSize } from '../ui/scaleSize';
import { BannerPicture, type BannerRecord } from './BannerPicture';

interface Props<Item> {
  banners?: Maybe<readonly Item[]>;
  width?: number;
  style?: StyleProp<ViewStyle>;
  onPress?(banner: Item): void;
}

/** Pictures of one width, one under the other, each in its own proportions. */
export function BannerImageList<
  Item extends BannerRecord & Record<'width' | 'height', Maybe<number>>,
>({ banners, width = scaleSize(375), style, onPress }: Props<Item>) {
  // With no banners there is no container either, so margins or padding in `style` leave no gap.
  if (!banners?.length) return null;

  return (
    <View style={style}>
      {banners.map((banner, place) => (
        <BannerPicture
          key={banner.id ?? place}
          banner={banner}
          style={{ width, height: getAdoptiveImageHeight(banner.width, banner.height, width) }}
          activeOpacity={1}
          onPress={() => onPress?.(banner)}
        />
      ))}
    </View>
  );
}
