/*
 * Gathers what the overview shows: current totes from the store, and tips, past totes and
 * from-prices that it asks the server for. The from-prices load by themselves whenever the current
 * totes change, while tips and past totes wait until the caller runs the returned loaders.
 */
import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { ask } from '@/common/requests/ask';
import { useLoad } from '@/common/requests/useLoad';
import { rootStores } from '@/stores';
import {
  buyableProducts,
  type FromPrices,
  getFromPrices,
  selectFromPrices,
} from '../current/fromPrices';
import type { PastTote } from '../history/PastTote';
import type { Tips } from '../tips/ToteStateTips';

/** One is shown; the second tells that there are more. */
const PAST_TOTES_ASKED = 2;

/** What a member's tab shows around her current totes; for an `observer`. */
export function useToteOverview() {
  const currentTotes = rootStores.totesStore.current_totes;
  /** Undefined until they are known. */
  const [tips, setTips] = useState<Tips | null>();
  const [pastTotes, setPastTotes] = useState<readonly PastTote[]>([]);
  const buyable = buyableProducts(currentTotes ?? []);
  const [fromPrices, setFromPrices] = useState<FromPrices>({});
  /** Whose from-prices have come, or won't soon. */
  const [pricedTotes, setPricedTotes] = useState<typeof currentTotes>();
  const { totes } = SERVICE_TYPES;

  const loadTips = useLoad(async () => {
    setTips((await ask(totes.QUERY_TOTE_STATE_TIPS, {})).tote_state_tips);
  });

  const loadPastTotes = useLoad(async () => {
    const page = { per_page: PAST_TOTES_ASKED, page: 1, filter: 'history' } as const;
    const answer = await ask(totes.QUERY_HISTORY_TOTES, page);
    // Throwing before the setter keeps the past totes that are already there; an answer without a
    // list doesn't empty them.
    if (!answer.totes) throw NETWORK_MESSAGE;
    setPastTotes(answer.totes);
  });

  const loadFromPrices = useLoad(async () => {
    // With nothing to buy no request is made, yet the effect below still marks these totes as
    // priced.
    if (buyable.length === 0) return;
    const tote_product_ids = buyable.map(({ id }) => id ?? 0);
    const answer = await ask(totes.QUERY_MULTI_TOTE_TRANSACTION_PREVIEW, {
      tote_product_ids,
      disable_promo_code: false,
    });
    const preview = answer.multi_tote_transaction_preview?.preview;
    // Without a preview the earlier prices stay in state.
    if (preview) setFromPrices(getFromPrices(buyable, preview));
  });
  // The `then` remembers the totes that this run began with. If totes A are replaced by B before
  // A's prices arrive, `pricedTotes` becomes A, still differs from B, and the third argument of
  // `selectFromPrices` stays true until B's own run is done. The comparison is by identity, so a
  // reloaded list counts as unpriced even with equal contents.
  useEffect(
    () => void loadFromPrices().then(() => setPricedTotes(currentTotes)),
    [currentTotes, loadFromPrices],
  );

  return {
    currentTotes,
    tips,
    pastTotes,
    fromPrices: selectFromPrices(buyable, fromPrices, pricedTotes !== currentTotes),
    loadTips,
    loadPastTotes,
  };
}
