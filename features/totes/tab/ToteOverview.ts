import { makeObservable, observable } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { LatestAnswer } from '@/common/requests/LatestAnswer';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { buyableProducts, type FromPrices, getFromPrices } from '../current/fromPrices';
import type { PastTote } from '../history/PastTote';
import type { Tips } from '../tips/ToteStateTips';

/** One is shown; the second tells that there are more. */
const PAST_TOTES_ASKED = 2;

/** What a member's tab shows around her current totes. */
export class ToteOverview {
  tips: Tips | null = null;
  fromPrices: FromPrices = {};
  pastTotes: readonly PastTote[] = [];
  private readonly latestPrices = new LatestAnswer();

  constructor() {
    const { ref } = observable;
    makeObservable(this, { tips: ref, fromPrices: ref, pastTotes: ref });
  }

  load = () => {
    const { QUERY_HISTORY_TOTES, QUERY_TOTE_STATE_TIPS } = SERVICE_TYPES.totes;
    const past = { per_page: PAST_TOTES_ASKED, page: 1, filter: 'history' } as const;
    return [
      ask(QUERY_TOTE_STATE_TIPS, {}).then((data) => {
        this.tips = data.tote_state_tips;
      }),
      ask(QUERY_HISTORY_TOTES, past).then((data) => {
        this.pastTotes = data.totes ?? [];
      }),
    ];
  };

  /** They are an extra: after a failure the garments stand without them. */
  async loadFromPrices(totes: readonly CurrentTote[]) {
    const products = buyableProducts(totes);
    const variables = {
      tote_product_ids: products.map(({ id }) => id ?? 0),
      disable_promo_code: false,
    };
    const { QUERY_MULTI_TOTE_TRANSACTION_PREVIEW: PREVIEW } = SERVICE_TYPES.totes;
    const asked = products.length > 0 ? ask(PREVIEW, variables).catch(() => null) : null;
    const data = await this.latestPrices.of(Promise.resolve(asked));
    const preview = data?.multi_tote_transaction_preview?.preview;
    if (!data) this.fromPrices = {};
    else if (preview) this.fromPrices = getFromPrices(products, preview);
  }
}
