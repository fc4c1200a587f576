/*
 * Loads what a holiday page sells: the subscription types open for sign-up, narrowed to an
 * occasion if there is one, and beside them the purchase credit that the customer can spend.
 */
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { useNeeded } from '@/common/useNeededAnswer';
import { usePricePreview } from '@/features/payments/kit/usePricePreview';
import type { SubscriptionType } from '@/stores/customer/SubscriptionStore';
import type { Maybe } from '@/stores/records';

async function loadPlans(occasion: Maybe<string>): Promise<readonly SubscriptionType[]> {
  // A null, undefined or empty occasion spreads nothing, so the key is left out of the request
  // instead of being sent empty.
  const variables = {
    filter: 'signupable',
    ...(occasion && { occasion_filter: occasion }),
  } as const;
  const list = await ask(SERVICE_TYPES.common.QUERY_SUBSCRIPTION_TYPES, variables);
  return list.subscription_types ?? [];
}

/** The plans of an occasion, and her credit: their prices count it. */
export function useHolidayOffer(occasion: Maybe<string>) {
  const offer = useNeeded(() => loadPlans(occasion), occasion);
  // Without `me` the selector gives no amount at all; a customer who merely has no credit gives 0.
  const credit = usePricePreview(
    SERVICE_TYPES.me.QUERY_ME_PURCHASE_CREDIT,
    ({ me }) => me && (me.available_purchase_credit?.amount ?? 0),
  );
  return { offer, credit };
}
