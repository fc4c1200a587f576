/*
 * Loads the price preview and the credit balance once, when the component mounts, and hands both
 * to it as state. The two queries run side by side and settle separately, so either value can
 * arrive first and a failure of one leaves the other alone.
 */
import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_EXTRA_TOTE_PREVIEW } from '@/api/groups/totesAdditional';
import { queryInBackground } from '@/common/requests/queryInBackground';
import type { Answer } from '@/stores/records';

type Preview = Answer<typeof QUERY_EXTRA_TOTE_PREVIEW, 'additional_tote_fee_preview'>;

export type AdditionalOffer = ReturnType<typeof useAdditionalOffer>;

/** The price and her reward credit. Each is undefined while it loads, and empty after a failure. */
export function useAdditionalOffer() {
  const [preview, setPreview] = useState<Preview | null>();
  // Has no null state, unlike the preview: a failed query, a missing customer and a missing credit
  // account each end as 0. A caller can tell loading from loaded, but not why the balance is 0.
  const [balance, setBalance] = useState<number>();

  useEffect(() => {
    const { QUERY_EXTRA_TOTE_PREVIEW, QUERY_CREDITACCOUNT_BALANCE } = SERVICE_TYPES.totesAdditional;
    // The failure callback has to set null, or the preview would stay undefined and look as if it
    // were still loading.
    queryInBackground(
      QUERY_EXTRA_TOTE_PREVIEW,
      {},
      (data) => setPreview(data.additional_tote_fee_preview),
      () => setPreview(null),
    );
    queryInBackground(
      QUERY_CREDITACCOUNT_BALANCE,
      {},
      ({ me }) => setBalance(me?.credit_account?.balance ?? 0),
      () => setBalance(0),
    );
  }, []);
  return { preview, balance };
}
