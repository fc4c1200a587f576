import { formatDate } from '@/common/dates';
import type { Payment } from '@/features/payments/kit/Payment';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';

const buyers = new WeakMap<Payment, Buyer>();

/** Empty also for "N/A", which the service sends where no period was paid. */
const toDay = (billingDate: Maybe<string>) => formatDate(billingDate, 'YYYY年MM月DD日');

/** The customer as she is now, to be compared with what becomes of her. */
export class Buyer {
  readonly wasSubscriber = !!rootStores.currentCustomerStore.isSubscriber;
  private readonly lastTime = toDay(rootStores.currentCustomerStore.subscription?.billing_date);

  /** As she was before her first try, which may have been paid without anybody telling the app. */
  static of(payment: Payment): Buyer {
    const buyer = buyers.get(payment) ?? new Buyer();
    buyers.set(payment, buyer);
    return buyer;
  }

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
