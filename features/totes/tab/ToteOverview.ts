import { makeObservable, observable } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { buyableProducts, type FromPrices, getFromPrices } from '../current/fromPrices';
import type { PastTote } from '../history/PastTote';
import type { Tips } from '../tips/ToteStateTips';

/** One is shown; the second tells that there are more. */
const PAST_TOTES_ASKED = 2;

/** A call during a load sends nothing, and ends with that load. */
function oneAtATime(load: () => Promise<boolean>) {
  let running: Promise<boolean> | null = null;
  return () => {
    running ??= load().finally(() => {
      running = null;
    });
    return running;
  };
}

/** The sections keep what they have. */
const orNothing = () => null;

/** What a member's tab shows around her current totes. Each load tells whether it was answered. */
export class ToteOverview {
  tips: Tips | null = null;
  fromPrices: FromPrices = {};
  pastTotes: readonly PastTote[] = [];

  constructor() {
    const { ref } = observable;
    makeObservable(this, { tips: ref, fromPrices: ref, pastTotes: ref });
  }

  load = () => Promise.all([this.loadTips(), this.loadPastTotes()]);

  loadPastTotes = oneAtATime(async () => {
    const variables = { per_page: PAST_TOTES_ASKED, page: 1, filter: 'history' } as const;
    const data = await ask(SERVICE_TYPES.totes.QUERY_HISTORY_TOTES, variables).catch(orNothing);
    if (data) this.pastTotes = data.totes ?? [];
    return !!data;
  });

  private loadTips = oneAtATime(async () => {
    const data = await ask(SERVICE_TYPES.totes.QUERY_TOTE_STATE_TIPS, {}).catch(orNothing);
    if (data) this.tips = data.tote_state_tips;
    return !!data;
  });

  async loadFromPrices(totes: readonly CurrentTote[] | null) {
    const products = buyableProducts(totes ?? []);
    const variables = {
      tote_product_ids: products.map(({ id }) => id ?? 0),
      disable_promo_code: false,
    };
    const { QUERY_MULTI_TOTE_TRANSACTION_PREVIEW: PREVIEW } = SERVICE_TYPES.totes;
    const data = products.length > 0 ? await ask(PREVIEW, variables).catch(orNothing) : null;
    const preview = data?.multi_tote_transaction_preview?.preview;
    if (!data) this.fromPrices = {};
    else if (preview) this.fromPrices = getFromPrices(products, preview);
  }
}
