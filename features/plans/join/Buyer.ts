import { DeviceEventEmitter } from 'react-native';
import { formatDate } from '@/common/dates';
import { FILTER_EVENTS } from '@/common/products/filters/FILTER_EVENTS';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';

/** Empty also for "N/A", which the service sends where no period was paid. */
const toDay = (billingDate: Maybe<string>) => formatDate(billingDate, 'YYYY年MM月DD日');

/** The customer as she was when a plan screen opened. */
export class Buyer {
  readonly wasSubscriber = !!rootStores.currentCustomerStore.isSubscriber;
  private readonly lastTime = toDay(rootStores.currentCustomerStore.subscription?.billing_date);

  get isFirstTimeSubscription(): boolean {
    return !this.lastTime && !this.wasSubscriber;
  }

  /** A purchase has taken effect once her billing date has moved. */
  hasBought(me: Maybe<{ subscription?: Maybe<{ billing_date?: Maybe<string> }> }>): boolean {
    const day = toDay(me?.subscription?.billing_date);
    return !!day && day !== this.lastTime;
  }
}

/** An account that WeChat made has no number, and a plan needs one. */
export function needsTelephone(): boolean {
  const { isSubscriber, telephone } = rootStores.currentCustomerStore;
  return !isSubscriber && !telephone;
}

/** A new member's lists are other ones than a visitor's. */
export function refreshCatalogue() {
  DeviceEventEmitter.emit(FILTER_EVENTS.onRefreshProductsClothing);
  DeviceEventEmitter.emit(FILTER_EVENTS.onRefreshProductsAccessory);
}
