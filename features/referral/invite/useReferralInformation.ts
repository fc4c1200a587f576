/*
 * Loads what the invitation screens need to know: the inviter, her banner and the successes of
 * other customers. The inviter's answer and the banner are copied into the customer store, each by
 * its own effect, so either may arrive first. The inviter and the successes are also returned to
 * the caller.
 */
import type { ResultOf } from 'gql.tada';
import { useEffect } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_ME_REFERRAL_BANNER, QUERY_ME_REFERRAL_INFOMATION } from '@/api/groups/me';
import { useAnswer } from '@/common/useAnswer';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { rootStores } from '@/stores';
import { storeAnswer } from '@/stores/storeAnswer';

const readInviter = ({ me }: ResultOf<typeof QUERY_ME_REFERRAL_INFOMATION>) => me;
const readBanner = ({ me }: ResultOf<typeof QUERY_ME_REFERRAL_BANNER>) => me;

/** Her address, the programme's amount and its banner go to the store. */
export function useReferralInformation() {
  // These values shadow the type imports of the same names, which serve the two readers above.
  const { QUERY_ME_REFERRAL_BANNER, QUERY_ME_REFERRAL_INFOMATION } = SERVICE_TYPES.me;
  const inviter = useNeededAnswer(QUERY_ME_REFERRAL_INFOMATION, readInviter).found;
  const banner = useNeededAnswer(QUERY_ME_REFERRAL_BANNER, readBanner).found;
  const others = useAnswer(SERVICE_TYPES.me.QUERY_OTHER_CUSTOMERS_SUCCESS_REFERRALS, {});

  // Writing to the store waits for an effect, since changing it during a render could disturb its
  // observers.
  useEffect(() => {
    if (!inviter) return;
    // Without an active programme, the amount is left out of the fields passed on, rather than
    // passed as empty.
    const program = inviter.active_referral_program;
    storeAnswer(rootStores.currentCustomerStore, inviter, {
      referralUrl: inviter.referral_url,
      ...(program && { referralSenderAmount: program.sender_amount }),
    });
  }, [inviter]);
  useEffect(() => {
    if (!banner) return;
    const { referral_banner: referralBanner } = banner;
    storeAnswer(rootStores.currentCustomerStore, banner, { referralBanner });
  }, [banner]);

  return { inviter, successReferrals: others?.success_referrals };
}
