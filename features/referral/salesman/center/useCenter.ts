/*
 * Loads what the salesman centre shows besides the stored record. An inactive salesman gets the
 * successful referrals, others get the banner; in both cases the record is asked for again,
 * together with the rule pages. The answers arrive independently, so each returned value may be
 * undefined for a while, or for good if its request fails.
 */
import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { useSender } from '@/common/requests/useSender';
import { rootStores } from '@/stores';
import type { Banner, Maybe } from '@/stores/records';
import { getReferrals } from '../../invite/useReferralInformation';
import type { SuccessReferral } from '../../records';
import type { RulePages } from './SalesmanLevelCard';

/** Asks once. Failures aren't shown: the centre draws from the record that she holds. */
export function useCenter() {
  const sender = useSender();
  const [rulePages, setRulePages] = useState<Maybe<RulePages>>();
  const [banner, setBanner] = useState<Banner>();
  const [successReferrals, setSuccessReferrals] = useState<Maybe<SuccessReferral[]>>();

  useEffect(() => {
    const { salesmanStore } = rootStores;
    // Decided once, from the record stored when the effect runs. Without a record the state is
    // undefined, which leads to the banner branch. A later change of state doesn't ask for the
    // other set.
    if (salesmanStore.salesman?.state === 'inactive') {
      sender.query(
        SERVICE_TYPES.me.QUERY_OTHER_CUSTOMERS_SUCCESS_REFERRALS,
        {},
        {
          everyTap: true,
          failureText: null,
          onAnswer: (data) => setSuccessReferrals(data.success_referrals),
        },
      );
      getReferrals(sender);
    } else {
      sender.query(
        SERVICE_TYPES.banner.QUERY_NEW_BANNER_GROUP,
        { display_position: 'salesman_center' },
        {
          everyTap: true,
          failureText: null,
          onAnswer: (data) => setBanner(data.banner_group?.banners?.[0]),
        },
      );
    }
    // Must be read before the question goes out. The answer is stored only if the store still
    // holds this very object, so an update made in between isn't overwritten with older data. The
    // rule pages are taken in either case.
    const recordBefore = salesmanStore.salesman;
    sender.query(
      SERVICE_TYPES.salesman.SALESMAN,
      {},
      {
        everyTap: true,
        failureText: null,
        onAnswer({ salesman, web_page_url }) {
          // She may have withdrawn her balance meanwhile.
          if (salesmanStore.salesman === recordBefore) salesmanStore.updateSalesman(salesman);
          setRulePages(web_page_url);
        },
      },
    );
  }, [sender]);

  return { rulePages, banner, successReferrals };
}
