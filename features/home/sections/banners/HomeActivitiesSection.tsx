/*
 * Shows one fixed group of activity banners and, depending on the customer's subscription, a
 * second one below it. getSecondGroup returns the props of that second group, ready to be spread.
 * It reads the stores during the observer's render, so a change of plan, status or banners redraws
 * the section.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/common/theme';
import { HomeCommonTitle } from '@/common/ui/text/HomeCommonTitle';
import { rootStores } from '@/stores';
import type { FeedProps } from '../../feed/Section';
import { bannerSize, sectionStyles } from '../sectionStyles';
import { HomeBannerGroup } from './HomeBannerGroup';

/** A plan for an occasion has banners of its own, and so has one that was cancelled. */
function getSecondGroup() {
  const { bannerHomeStore, currentCustomerStore } = rootStores;
  const { subscription_type: plan, status } = currentCustomerStore.subscription ?? {};

  // Tested before the status, so a cancelled plan for an occasion still gets the occasion's
  // banners. The occasion names the group to ask for, while the answer is stored under one tag
  // whichever it is.
  if (plan?.occasion) {
    const bannerData = bannerHomeStore.occasionBannersData;
    return { bannerType: plan.occasion, bannerTag: 'occasionBanner', bannerData };
  }
  if (!plan || status !== 'cancelled') return null;
  return { bannerType: 'secondary_banner', bannerData: bannerHomeStore.secondaryBannersData };
}

export const HomeActivitiesSection = observer(({ navigation, route }: FeedProps) => {
  const { topBannersData } = rootStores.bannerHomeStore;
  const second = getSecondGroup();
  const shared = { navigation, route, style: sectionStyles.banner };

  // The title needs banners in at least one group, but the groups mount without any, as they load
  // their own. The key makes a new bannerType mount a new group instead of reusing the old one.
  return (
    <View>
      {!!(topBannersData.length || second?.bannerData.length) && (
        <HomeCommonTitle title="活动专区" />
      )}
      <View style={styles.groups}>
        <HomeBannerGroup
          {...shared}
          bannerType="subscriber_opbanner_400"
          bannerData={topBannersData}
          isAwaited
          contentContainerStyle={bannerSize(166)}
        />
        {second && (
          <HomeBannerGroup
            key={second.bannerType}
            {...shared}
            {...second}
            contentContainerStyle={bannerSize(86)}
          />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  groups: { gap: space.medium },
});
