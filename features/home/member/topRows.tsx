/*
 * Holds two rows of the member's home that share the top card between them. The first row shows an
 * offer if there is one, else the activity banners, else the card. While there are banners, the
 * services row draws the card instead. Both rows read the same list in the store, so the card
 * leaves one and enters the other on the same change.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { BannerImageList } from '@/common/banners/BannerImageList';
import { openLink } from '@/common/links/openLink';
import { ask } from '@/common/requests/ask';
import { useInsets } from '@/common/ui/edges/useInsets';
import { rootStores } from '@/stores';
import { useSectionLoad } from '../feed/feedHooks';
import type { FeedProps } from '../feed/Section';
import { HomeMemberServicesSection } from '../sections/services/HomeMemberServicesSection';
import { HEADER } from './headerGeometry';
import { HomeRecallCard } from './recall/HomeRecallCard';
import { TopCard } from './top-card/TopCard';

/**
 * Stands outside the component, so useSectionLoad gets the same function at each render.
 */
const queryTopActivity = () =>
  ask(SERVICE_TYPES.banner.QUERY_ACTIVITY_IMAGES, {
    display_position: 'subscriber_active_home_page_banner',
  });

/** The first row. An offer and an activity reach up to the screen's edge, under the header. */
export const TopRow = observer(({ navigation, route }: FeedProps) => {
  const { bannerHomeStore, currentCustomerStore } = rootStores;
  const marginTop = useInsets().top + HEADER.contentTop;
  // Hooks must run in the same order at each render, so this comes before the early returns. The
  // banners are therefore loaded even while an offer covers them.
  useSectionLoad(queryTopActivity, (data) => bannerHomeStore.updateaTopActivity(data.banner_group));

  if (currentCustomerStore.recall) {
    return <HomeRecallCard navigation={navigation} recall={currentCustomerStore.recall} />;
  }
  // Only the card takes the top margin, as the other two reach up under the header. Once banners
  // arrive this card is unmounted, and the one in the services row starts its own effects.
  if (bannerHomeStore.topActivity.length === 0) {
    return <TopCard navigation={navigation} style={{ marginTop }} />;
  }
  return (
    <BannerImageList
      banners={bannerHomeStore.topActivity}
      onPress={({ link }) => openLink({ url: link, navigation, route })}
    />
  );
});

/** The services. While an activity stands in the first row, the top card moves in here. */
export const ServicesRow = observer(({ navigation }: FeedProps) => (
  <HomeMemberServicesSection navigation={navigation}>
    {rootStores.bannerHomeStore.topActivity.length > 0 && (
      <TopCard navigation={navigation} style={styles.movedCard} />
    )}
  </HomeMemberServicesSection>
));

const styles = StyleSheet.create({
  movedCard: { marginBottom: 12 },
});
