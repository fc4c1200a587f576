import { DeviceEventEmitter } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import { storeCustomer } from '@/stores/customer/storeCustomer';
import { APP_EVENTS } from '../APP_EVENTS';
import { openRouteByName } from '../links/openRouteByName';
import type { AppNavigation } from '../navigation/AppNavigation';
import { queryInBackground } from '../requests/queryInBackground';
import { asText } from './asText';

export interface PageShare {
  url?: string;
  title?: string;
  description?: string;
  thumbImage?: string;
}

/** What a page's messages can ask of the screen that shows it. */
interface PageHost {
  navigation: AppNavigation;
  offerTitle(title?: string): void;
  /** Keeps what the share button is to send. */
  keepShare(share: PageShare): void;
  share(share: PageShare): void;
  onFinishedQuiz?(): void;
}

/** However often a page asks: one refresh at a time, and one more for what changed meanwhile. */
function oneAtATime(refresh: () => Promise<unknown>) {
  let isRunning = false;
  let isAskedAgain = false;

  return async () => {
    isAskedAgain = isRunning;
    if (isRunning) return;
    isRunning = true;
    do {
      isAskedAgain = false;
      await refresh();
    } while (isAskedAgain);
    isRunning = false;
  };
}

const refreshCustomer = oneAtATime(() => {
  const isDone = queryInBackground(SERVICE_TYPES.me.QUERY_ME, {}, (data) => storeCustomer(data));
  DeviceEventEmitter.emit(APP_EVENTS.refreshHomeData);
  return isDone;
});

const refreshCoupons = oneAtATime(() =>
  queryInBackground(SERVICE_TYPES.me.QUERY_ME_ALL_COUPON, { type: 'All' }, ({ me }) => {
    if (me) rootStores.couponStore.updateCoupon(me);
  }),
);

const refreshPurchaseCredit = oneAtATime(() =>
  queryInBackground(SERVICE_TYPES.me.QUERY_ME_PURCHASE_CREDIT, {}, ({ me }) => {
    if (!me) return;
    const { currentCustomerStore } = rootStores;
    currentCustomerStore.updateAvailablePurchaseCredit(me.available_purchase_credit);
    if (me.credit_account) currentCustomerStore.updateBalance(me.credit_account.balance);
  }),
);

function act(message: Record<string, unknown>, host: PageHost) {
  switch (message.type) {
    case 'title':
      return host.offerTitle(asText(message.title));
    case 'landing':
      host.keepShare({
        url: asText(message.shareLink),
        title: asText(message.shareTitle),
        description: asText(message.shareDesc),
        thumbImage: asText(message.miniAppShareImgUrl),
      });
      return host.offerTitle(asText(message.title));
    case 'quiz':
      DeviceEventEmitter.emit(APP_EVENTS.onRefreshQuiz);
      host.navigation.goBack();
      return host.onFinishedQuiz?.();
    case 'query_customer':
      return refreshCustomer();
    case 'query_coupons':
      return refreshCoupons();
    case 'query_purchase_credit':
      return refreshPurchaseCredit();
    case 'link':
      return openRouteByName(host.navigation, message.route_name);
    case 'wechat_share':
      return host.share({
        url: asText(message.share_url),
        title: asText(message.share_title),
        thumbImage: asText(message.share_img),
      });
  }
}

/** The bridge from a page to the app. Any page may use it, so nothing must ever be sent back. */
export function handlePageMessage(text: string, host: PageHost): void {
  try {
    act(JSON.parse(text), host);
  } catch {
    // Pages post all kinds of things that were never meant for us.
  }
}
