import type { ResultOf } from 'gql.tada';
import { DeviceEventEmitter } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import type { QUERY_ME } from '@/api/groups/me';
import { APP_EVENTS } from '@/common/APP_EVENTS';
import { planReports } from '@/common/analytics/planReports';
import { FILTER_EVENTS } from '@/common/products/filters/FILTER_EVENTS';
import { ask } from '@/common/requests/ask';
import type { Purchase } from '@/features/payments/kit/Payment';
import { rootStores } from '@/stores';
import { storeCustomer } from '@/stores/customer/storeCustomer';
import type { Buyer } from './Buyer';

const failWith = (status: string) => (message: string) => {
  planReports.purchaseFailed(status, message);
  throw message;
};

/** A plan is bought once her billing date has moved and her new record is here. */
export function buyPlan(
  buyer: Buyer,
  request: Purchase['request'],
  onBought?: () => void,
): Purchase {
  let record: ResultOf<typeof QUERY_ME> | null = null;
  return {
    request,
    async find() {
      const { me } = await ask(SERVICE_TYPES.me.QUERY_BILLING_DATE, {}).catch(
        failWith('获取是否购买成功'),
      );
      if (!buyer.hasBought(me)) return null;
      record = await ask(SERVICE_TYPES.me.QUERY_ME, {}).catch(failWith('获取用户信息'));
      if (!record.me) throw NETWORK_MESSAGE;
      return { isPaid: true };
    },
    onPaid() {
      // Before the events, so that whoever reloads on them finds a member.
      if (record) storeCustomer(record);
      rootStores.productsClothingStore.cleanFilterSize();
      onBought?.();
      announcePurchase(buyer);
    },
  };
}

function announcePurchase({ wasSubscriber }: Buyer) {
  const { onRefreshTotes, onRefreshCoupon, SubscriptionSuccess } = APP_EVENTS;
  const events: string[] = [onRefreshTotes, onRefreshCoupon, SubscriptionSuccess];
  // A new member's lists are other ones than a visitor's.
  if (!wasSubscriber) {
    events.push(
      FILTER_EVENTS.onRefreshProductsClothing,
      FILTER_EVENTS.onRefreshProductsAccessory,
      APP_EVENTS.refreshHomePage,
      APP_EVENTS.refreshAccountBanner,
    );
  }
  for (const event of events) DeviceEventEmitter.emit(event);
}
