import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { PricePreview } from '@/features/payments/kit/PricePreview';
import type { SubscriptionType } from '@/stores/customer/SubscriptionStore';
import type { Maybe } from '@/stores/records';

async function loadPlans(occasion: Maybe<string>): Promise<readonly SubscriptionType[]> {
  const variables = {
    filter: 'signupable',
    ...(occasion && { occasion_filter: occasion }),
  } as const;
  const list = await ask(SERVICE_TYPES.common.QUERY_SUBSCRIPTION_TYPES, variables);
  return list.subscription_types ?? [];
}

/** The plans of an occasion, null until they are known, and her credit: their prices count it. */
export function useHolidayOffer(occasion: Maybe<string>) {
  const [plans, setPlans] = useState<readonly SubscriptionType[] | null>(null);
  const [attempt, setAttempt] = useState(1);
  const [credit] = useState(
    () =>
      new PricePreview(
        SERVICE_TYPES.me.QUERY_ME_PURCHASE_CREDIT,
        ({ me }) => me && (me.available_purchase_credit?.amount ?? 0),
      ),
  );

  useEffect(() => {
    let isWanted = true;
    setPlans(null);
    loadPlans(occasion)
      .catch(() => [])
      .then((loaded) => isWanted && setPlans(loaded));
    return () => {
      isWanted = false;
    };
  }, [occasion, attempt]);
  useEffect(() => {
    credit.ask({});
    return () => credit.stop();
  }, [credit]);

  return { plans, credit, reload: () => setAttempt(attempt + 1) };
}
