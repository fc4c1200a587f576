import { rootStores } from '@/stores';
import { AnalyticsTracker } from './AnalyticsTracker';

/**
 * Reports a tap on a button that leads to the plans. `source` is the screen's route or its
 * navigation handle; a handle has no name, so the event then keeps the current route's.
 */
export function onClickJoinMember(source?: object | null, isFromWebPage = false) {
  if (!source || rootStores.currentCustomerStore.isSubscriber) return;

  const { name, params } = source as { name?: string; params?: { uri?: string } };
  AnalyticsTracker.onEvent({
    id: 'member_join_click',
    label: '点击开通会员按钮',
    attributes: {
      ...(name && { screen_name: name }),
      ...(isFromWebPage && params && { remind: params.uri }),
    },
    flush: true,
  });
}
