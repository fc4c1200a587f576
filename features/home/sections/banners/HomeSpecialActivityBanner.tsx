/*
 * Places the banners of a special activity on the home as a carousel; HomeBannerGroup does the
 * loading and handles the taps.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { space } from '@/common/theme';
import { rootStores } from '@/stores';
import type { FeedProps } from '../../feed/Section';
import { bannerSize, sectionStyles } from '../sectionStyles';
import { HomeBannerGroup } from './HomeBannerGroup';

/**
 * Has to be an observer: the list is read from the store here, and what the group loads reaches it
 * through this redraw.
 */
export const HomeSpecialActivityBanner = observer(({ navigation, route }: FeedProps) => (
  <HomeBannerGroup
    navigation={navigation}
    route={route}
    bannerType="activity_home_page_banner"
    bannerData={rootStores.bannerHomeStore.specialActivity}
    style={[sectionStyles.banner, styles.banner]}
    contentContainerStyle={bannerSize(114)}
  />
));

const styles = StyleSheet.create({
  banner: { marginTop: space.large },
});
