/*
 * Shows a group of banners as a carousel of pressable pictures. The carousel gets the page width,
 * the turning interval and the look of the marks, while each picture gets its box and passes its
 * banner's link to `onPress`. Focus and `isResting` together decide whether there is an interval
 * at all.
 */
import { useIsFocused } from '@react-navigation/native';
import { type Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Maybe } from '@/stores/records';
import { AppImage } from '../ui/pictures/AppImage';
import { PagedCarousel } from '../ui/pictures/PagedCarousel';
import { scaleSize } from '../ui/scaleSize';
import { BannerPicture, type BannerRecord } from './BannerPicture';

const AUTOPLAY_MS = 3000;

/** Their pictures are light, and the white marks need a darker ground. */
const SHADED_GROUPS = ['subscriber_opbanner_400', 'non_subscriber_home_top_5_9'];

export interface BannerProps {
  banners?: Maybe<readonly BannerRecord[]>;
  /** The group's name. */
  bannerType?: string;
  /** The carousel's box. */
  style?: StyleProp<ViewStyle>;
  /** Each picture's box, whose `width` is that of a page. */
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** The carousel is scrolled out of view, and doesn't turn. */
  isResting?: boolean;
  scrollX?: Animated.Value;
  /**
   * The size of one mark, 2 high and 12 wide when left out.
   */
  indicatorCircleHeight?: number;
  indicatorCircleWidth?: number;
  indicatorBottomContainerStyle?: StyleProp<ViewStyle>;
  indicatorDefaultColor?: string;
  indicatorActiveColor?: string;
  onPress(link: Maybe<string>): void;
}

/** Banners that take turns, while their screen is in front. */
export function Banner({ banners, bannerType = '', contentContainerStyle, ...props }: BannerProps) {
  // The hook renders the component again when the screen gains or loses focus, and that render
  // gives the carousel its interval or takes it away.
  const isFocused = useIsFocused();
  // The later style wins, so a picture's width goes before the carousel's: 300 in `style` and 280
  // in `contentContainerStyle` make pages of 280. A width like '100%' is no number, and the page
  // then falls back to `scaleSize(375)`.
  const { width } = StyleSheet.flatten([props.style, contentContainerStyle]);

  return (
    <PagedCarousel
      width={typeof width === 'number' ? width : scaleSize(375)}
      style={props.style}
      autoplayMs={isFocused && !props.isResting ? AUTOPLAY_MS : undefined}
      showsProgress
      scrollX={props.scrollX}
      marks={{
        height: props.indicatorCircleHeight ?? 2,
        width: props.indicatorCircleWidth ?? 12,
        color: props.indicatorDefaultColor,
        activeColor: props.indicatorActiveColor,
        style: props.indicatorBottomContainerStyle,
      }}
    >
      {banners?.map((banner, place) => (
        <BannerPicture
          key={place}
          banner={banner}
          style={contentContainerStyle}
          onPress={() => props.onPress(banner.link)}
        >
          {SHADED_GROUPS.includes(bannerType) && (
            <AppImage
              source={require('@/assets/images/home/banner_shade.svg')}
              resizeMode="stretch"
              description=""
              style={styles.shade}
            />
          )}
        </BannerPicture>
      ))}
    </PagedCarousel>
  );
}

const styles = StyleSheet.create({
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 36 },
});
