import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import type { SubscriptionType } from '@/stores/customer/SubscriptionStore';
import type { Maybe } from '@/stores/records';

interface Offer {
  plans: SubscriptionType[];
  credit: number;
}

const NO_OFFER: Offer = { plans: [], credit: 0 };

/** A failed request leaves no plans: without her credit their prices would be wrong. */
async function loadOffer(occasion: Maybe<string>): Promise<Offer> {
  const variables = {
    filter: 'signupable',
    ...(occasion && { occasion_filter: occasion }),
  } as const;
  const list = await ask(SERVICE_TYPES.common.QUERY_SUBSCRIPTION_TYPES, variables);
  const plans = list.subscription_types ?? [];
  if (plans.length === 0) return NO_OFFER;
  const { me } = await ask(SERVICE_TYPES.me.QUERY_ME_PURCHASE_CREDIT, {});
  return { plans, credit: me?.available_purchase_credit?.amount ?? 0 };
}

/** The plans of an occasion with her credit; null until both are known. */
export function useHolidayOffer(occasion: Maybe<string>) {
  const [offer, setOffer] = useState<Offer | null>(null);
  const [attempt, setAttempt] = useState(1);
  useEffect(() => {
    let isWanted = true;
    setOffer(null);
    loadOffer(occasion)
      .catch(() => NO_OFFER)
      .then((loaded) => isWanted && setOffer(loaded));
    return () => {
      isWanted = false;
    };
  }, [occasion, attempt]);
  return { offer, reload: () => setAttempt(attempt + 1) };
}
