/*
 * Connects a named group of banners with bannerHomeStore and the screen. The answer to the request
 * goes into the store and comes back through the bannerData prop, so a caller must read it there
 * inside an observer. A tap informs the caller, opens the link and reports it if it contains the
 * service's own domain.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { Banner, type BannerProps } from '@/common/banners/Banner';
import { BannerPicture } from '@/common/banners/BannerPicture';
import { openLink } from '@/common/links/openLink';
import { settings } from '@/platform/settings';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { useSectionLoad } from '../../feed/feedHooks';
import type { FeedProps } from '../../feed/Section';
import { queryBannerGroup } from './queryBanners';

interface Props extends FeedProps, Omit<BannerProps, 'banners' | 'onPress'> {
  bannerType: string;
  /** Its key in `bannerHomeStore`, where that isn't `bannerType`. */
  bannerTag?: string;
  /** What the store holds of it. */
  bannerData: BannerProps['banners'];
  /** All at once, laid out by `style`, instead of in a carousel. */
  vertical?: boolean;
  /** The feed's reload waits for it. */
  isAwaited?: boolean;
  onClick?(): void;
}

function reportOwnLink(link: string) {
  const { serviceDomain } = settings;
  // Any text includes an empty string, so without the first test an empty domain would have every
  // link reported.
  if (!serviceDomain || !link.includes(serviceDomain)) return;
  // Keeps what follows the domain: if that starts at index 8 and has 10 characters, the slice
  // starts at 18.
  const url = link.slice(link.indexOf(serviceDomain) + serviceDomain.length);
  AnalyticsTracker.onEvent({ id: 'banner_home', attributes: { url } });
}

/** Loads one group of banners and draws it. */
export function HomeBannerGroup(props: Props) {
  const { navigation, route, bannerTag, bannerData, vertical, isAwaited, onClick, ...look } = props;
  useSectionLoad(
    () => queryBannerGroup(look.bannerType),
    (banners) => rootStores.bannerHomeStore.updateBanners(bannerTag ?? look.bannerType, banners),
    { isAwaited },
  );
  // Must follow useSectionLoad, since the load is what fills an empty list.
  if (!bannerData?.length) return null;

  function open(url: Maybe<string>) {
    if (!url) return;
    // Comes before the link opens. SectionViews.onClick, for one, must run before the screen loses
    // focus to keep its records open.
    onClick?.();
    openLink({ url, navigation, route });
    reportOwnLink(url);
  }

  return vertical ? (
    <ActivityBanner {...look} banners={bannerData} onPress={open} />
  ) : (
    <Banner {...look} banners={bannerData} onPress={open} />
  );
}

/**
 * Here contentContainerStyle goes to each picture. The caller's style comes last, so it can turn
 * the stack into a row, as the strip of NonMemberFashionCases does.
 */
function ActivityBanner({ banners, style, contentContainerStyle, onPress }: BannerProps) {
  return (
    <View style={[styles.stack, style]}>
      {banners?.map((banner, place) => (
        <BannerPicture
          key={place}
          banner={banner}
          style={contentContainerStyle}
          onPress={() => onPress(banner.link)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { alignItems: 'center', rowGap: 16 },
});
