import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { Sender } from '@/common/requests/Sender';
import { useSender } from '@/common/requests/useSender';
import { useAnswer } from '@/common/useAnswer';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import type { ReferralStats } from '../records';

interface Totals {
  referralStats?: Maybe<ReferralStats>;
  hasReferrals: boolean;
}

/** Her address and the programme's amount go to the store, also when the screen has closed. */
export function getReferrals(sender: Sender, onTotals?: (totals: Totals) => void) {
  const { currentCustomerStore: customer } = rootStores;
  sender.query(
    SERVICE_TYPES.me.QUERY_ME_REFERRAL_INFOMATION,
    {},
    {
      everyTap: true,
      failureText: null,
      onAnswer({ me }) {
        if (!me) return;
        customer.referralUrl = me.referral_url;
        if (me.active_referral_program)
          customer.referralSenderAmount = me.active_referral_program.sender_amount;
        onTotals?.({ referralStats: me.referral_stats, hasReferrals: !!me.referrals?.length });
      },
    },
  );
}

/** Failures aren't shown: each block has something to draw without its answer. */
export function useReferralInformation() {
  const sender = useSender();
  const [totals, setTotals] = useState<Totals>({ hasReferrals: false });

  useEffect(() => {
    getReferrals(sender, setTotals);
    sender.query(
      SERVICE_TYPES.me.QUERY_ME_REFERRAL_BANNER,
      {},
      {
        everyTap: true,
        failureText: null,
        onAnswer({ me }) {
          if (me) rootStores.currentCustomerStore.referralBanner = me.referral_banner;
        },
      },
    );
  }, [sender]);
  const others = useAnswer(SERVICE_TYPES.me.QUERY_OTHER_CUSTOMERS_SUCCESS_REFERRALS, {});

  return { ...totals, successReferrals: others?.success_referrals };
}
