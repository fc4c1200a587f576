/*
 * Builds the purchase that a payment carries out: the request to send, the search for its result
 * and what follows once it is found. find and onPaid share the customer record, so the one that
 * was fetched as proof is also the one stored.
 */
import type { ResultOf } from 'gql.tada';
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import type { QUERY_ME } from '@/api/groups/me';
import { planReports } from '@/common/analytics/planReports';
import { planBought } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import type { Purchase } from '@/features/payments/kit/Payment';
import { rootStores } from '@/stores';
import { storeCustomer } from '@/stores/customer/storeCustomer';
import type { Buyer } from './Buyer';

/**
 * Throws again after reporting; otherwise the catch would resolve to undefined and find would go
 * on without an answer.
 */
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
      // Null means not yet, and the full record isn't fetched before the date has moved.
      if (!buyer.hasBought(me)) return null;
      record = await ask(SERVICE_TYPES.me.QUERY_ME, {}).catch(failWith('获取用户信息'));
      // Without a customer in the record the purchase can't count as found.
      if (!record.me) throw NETWORK_MESSAGE;
      return { isPaid: true };
    },
    onPaid() {
      // Before the events, so that whoever reloads on them finds a member.
      if (record) storeCustomer(record);
      rootStores.productsClothingStore.cleanFilterSize();
      onBought?.();
      planBought(!buyer.wasSubscriber);
    },
  };
}
