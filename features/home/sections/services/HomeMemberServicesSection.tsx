/*
 * Stacks the styling service's banner, the recommendation carousel and the recall collection under
 * one title. The banner and the carousel send their own requests and fill the stores that are read
 * here, so they are mounted even while they have nothing to show.
 */
import { observer } from 'mobx-react';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/common/theme';
import { HomeCommonTitle } from '@/common/ui/text/HomeCommonTitle';
import { rootStores } from '@/stores';
import type { FeedProps } from '../../feed/Section';
import { RecallCollection } from '../../member/recall/RecallCollection';
import { HomeRecommendCarousel } from './HomeRecommendCarousel';
import { RecommendServiceBanner } from './RecommendServiceBanner';

type Props = PropsWithChildren<Pick<FeedProps, 'navigation'>>;

/** Its children stand first, under the title. */
export const HomeMemberServicesSection = observer(({ navigation, children }: Props) => {
  const { collectionsStore, currentCustomerStore, recommendStore } = rootStores;
  const { recall_collections: collection } = collectionsStore;
  // Neither the children, the recall collection nor the carousel's card for next week brings the
  // title up. That last one is state inside the carousel and can't be seen from here.
  const hasTitle = currentCustomerStore.recommend_service || recommendStore.presonalRecommendBanner;

  return (
    <View style={!hasTitle && styles.untitled}>
      {hasTitle && <HomeCommonTitle title="会员服务" />}
      {children}
      <View style={styles.services}>
        <RecommendServiceBanner navigation={navigation} />
        <HomeRecommendCarousel navigation={navigation} />
        {collection?.products && <RecallCollection data={collection} navigation={navigation} />}
      </View>
    </View>
  );
});

/**
 * Without the title, the padding keeps the content off whatever stands above.
 */
const styles = StyleSheet.create({
  untitled: { paddingTop: space.medium },
  services: { gap: space.medium },
});
