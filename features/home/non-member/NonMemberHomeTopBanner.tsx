/*
 * Draws the carousel at the top of a non-member's home and ties it to a scroll offset shared
 * through a context. The value is created by whoever provides the context; here it is only passed
 * on to HomeBannerGroup as scrollX.
 */
import { observer } from 'mobx-react';
import { createContext, use } from 'react';
import { type Animated, StyleSheet, View } from 'react-native';
import { colors, radius } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';
import { rootStores } from '@/stores';
import type { FeedProps } from '../feed/Section';
import { HomeBannerGroup } from '../sections/banners/HomeBannerGroup';
import { bannerSize, CONTENT_WIDTH } from '../sections/sectionStyles';

/** The carousel moves it, and the arc behind the feed follows. */
export const CarouselOffset = createContext<Animated.Value | undefined>(undefined);

/**
 * The box is drawn even while HomeBannerGroup returns null for lack of banners, so its height is
 * held and the feed below doesn't jump. With no provider above, scrollX is undefined.
 */
export const NonMemberHomeTopBanner = observer(({ navigation, route }: FeedProps) => (
  <View testID="top-banner" style={styles.box}>
    <HomeBannerGroup
      navigation={navigation}
      route={route}
      bannerType="non_subscriber_home_top_5_9"
      bannerData={rootStores.bannerHomeStore.nonSubscriberHomeTop}
      contentContainerStyle={bannerSize(166)}
      scrollX={use(CarouselOffset)}
      indicatorDefaultColor="rgba(255, 255, 255, 0.2)"
      indicatorBottomContainerStyle={styles.marks}
    />
  </View>
));

/**
 * The box is as high as the banners, and its hidden overflow cuts them to the round corners.
 */
const styles = StyleSheet.create({
  // A little narrower than a page, so that no sliver of the next one shows.
  box: {
    alignSelf: 'center',
    alignItems: 'center',
    width: CONTENT_WIDTH - 4,
    height: scaleSize(166),
    marginTop: 10,
    borderRadius: radius.large,
    overflow: 'hidden',
    backgroundColor: colors.wash,
  },
  marks: { right: 16, justifyContent: 'flex-end' },
});
