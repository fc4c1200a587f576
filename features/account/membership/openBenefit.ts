import type { QUERY_CUSTOMER_BENEFIT_CENTERS } from '@/api/groups/me';
import { pushWechatSubscribeMessage } from '@/common/advisor/pushWechatSubscribeMessage';
import { WechatAdvisorContactChannels } from '@/common/advisor/WechatAdvisorContactChannels';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { rootStores } from '@/stores';
import type { Answer } from '@/stores/records';

export type Benefit = Answer<typeof QUERY_CUSTOMER_BENEFIT_CENTERS, 'customer_benefit_centers'>;

/** Leads to where the task is done. */
export function openBenefit({ type }: Benefit, navigation: AppNavigation) {
  AnalyticsTracker.onEvent({
    id: 'click_benefit_button',
    label: '点击福利中心的去完成任务按钮',
    attributes: { type },
  });
  switch (type) {
    case 'AddAdvisorContact':
      return pushWechatSubscribeMessage(
        navigation,
        true,
        WechatAdvisorContactChannels.benefit_centers,
      );
    case 'CompleteSize':
      return navigation.navigate('StyleAndSize');
    case 'FirstPublishCustomerPhoto':
    case 'PublishCustomerPhoto':
      return navigation.navigate('MyCustomerPhotos');
    case 'InviteJoinSubscription':
    case 'ShareRegistered':
      return navigation.navigate('Referral');
    case 'ToteRating':
      return navigation.navigate('ToteUnRated');
    default:
      return rootStores.appStore.showToastWithOpacity('请升级到最新版本的App');
  }
}
