import { DeviceEventEmitter } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { rootStores } from '@/stores';
import { reloadCustomer } from '@/stores/customer/storeCustomer';
import { APP_EVENTS } from '../APP_EVENTS';
import { openRouteByName } from '../links/openRouteByName';
import type { AppNavigation } from '../navigation/AppNavigation';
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

// The three refreshes happen behind the page, so their failures aren't shown.

function refreshCustomer() {
  reloadCustomer();
  DeviceEventEmitter.emit(APP_EVENTS.refreshHomeData);
}

function refreshCoupons() {
  QNetwork(SERVICE_TYPES.me.QUERY_ME_ALL_COUPON, { type: 'All' }, ({ data: { me } }) => {
    if (me) rootStores.couponStore.updateCoupon(me);
  });
}

function refreshPurchaseCredit() {
  QNetwork(SERVICE_TYPES.me.QUERY_ME_PURCHASE_CREDIT, {}, ({ data: { me } }) => {
    if (!me) return;
    const { currentCustomerStore } = rootStores;
    currentCustomerStore.updateAvailablePurchaseCredit(me.available_purchase_credit);
    if (me.credit_account) currentCustomerStore.updateBalance(me.credit_account.balance);
  });
}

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
