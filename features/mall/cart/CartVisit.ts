import difference from 'lodash/difference';
import memoize from 'lodash/memoize';
import union from 'lodash/union';
import xor from 'lodash/xor';
import { comparer, makeObservable, observable, reaction } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { askUntilFound, type Search } from '@/common/requests/askUntilFound';
import { Poll } from '@/common/requests/Poll';
import { Sender } from '@/common/requests/Sender';
import { PricePreview, whenPriced } from '@/features/payments/kit/PricePreview';
import {
  loadMallCart,
  removeFromMallCart,
  replaceInMallCart,
} from '@/features/product/kit/mall/changeMallCart';
import { rootStores } from '@/stores';
import { type CartLine, isBuyable, sizeIdsOf } from '@/stores/orders/MallStore';
import type { Maybe } from '@/stores/records';

interface Screen {
  isInFront(): boolean;
  /** She wants to buy, and the price is that of her ticks. */
  onOrder(): void;
}

/** What the cart screen does to the lines in `mallStore`, and what they cost. */
export class CartVisit {
  isManage = false;
  /** How it stands with the lines. */
  status: Search<unknown>['status'] = 'asking';
  /** She has asked for the checkout, which waits for the price. */
  isOrdering = false;
  /** She swipes a line aside. */
  isListHeld = false;
  readonly pricing = new PricePreview(
    SERVICE_TYPES.mall.PREVIEW_MALL_ORDER,
    ({ preview_mall_order }) => preview_mall_order?.total_goods_price,
  );
  private readonly poll = new Poll();
  /** Different changes may be out together, but a double tap sends one. */
  private readonly senderOf = memoize((_change: string) => new Sender());
  /** What sends the removal of a line, by its id. */
  private readonly removals = observable.map<CartLine['id'], Sender>({}, { deep: false });

  constructor(private readonly screen: Screen) {
    makeObservable(this, {
      isManage: observable,
      status: observable,
      isOrdering: observable,
      isListHeld: observable,
    });
  }

  /** The ids of lines whose removal is on its way. */
  get leaving(): CartLine['id'][] {
    return [...this.removals].flatMap(([id, { isBusy }]) => (isBusy ? [id] : []));
  }

  /** Returns the function that closes it. */
  open = () => {
    this.load();
    const stopPricing = reaction(
      () => sizeIdsOf(rootStores.mallStore.checkedItems),
      (ids) => this.askForPrice(ids),
      // Also without a tick, the answer has her codes and gifts.
      { fireImmediately: true, equals: comparer.structural },
    );
    return () => {
      stopPricing();
      this.pricing.stop();
      this.poll.stop();
    };
  };

  /** Returns the function that lets it go. */
  holdList = () => {
    this.isListHeld = true;
    return () => {
      this.isListHeld = false;
    };
  };

  load = () => {
    this.status = 'asking';
    askUntilFound(this.poll, loadMallCart, ({ status }) => {
      this.status = status;
      // Whatever made it load, such as a refused gift, may tell on the price.
      if (status === 'found') this.pricing.refresh();
    });
  };

  /** For texts, codes and gifts: those of the last price, also of an earlier visit, until the next. */
  get preview() {
    return rootStores.mallStore.preview;
  }

  /** Whether the first answer has come, or won't soon. */
  get areOffersKnown() {
    return !!this.preview || this.pricing.status === 'failed';
  }

  /** What the bottom button would buy or delete. */
  get countedLines(): readonly CartLine[] {
    const { mallStore } = rootStores;
    return this.isManage ? mallStore.lines.filter(mallStore.isTicked) : mallStore.checkedItems;
  }

  get hasTickedAll() {
    return this.countedLines.length > 0 && this.countedLines.length === this.tickable.length;
  }

  toggle({ id }: CartLine) {
    const { mallStore } = rootStores;
    mallStore.tickedIds = xor(mallStore.tickedIds, [id]);
  }

  toggleAll() {
    const { mallStore } = rootStores;
    const change = this.hasTickedAll ? difference : union;
    mallStore.tickedIds = change(
      mallStore.tickedIds,
      this.tickable.map(({ id }) => id),
    );
  }

  /** What can't be bought is ticked in manage mode alone. */
  toggleManage() {
    const { mallStore } = rootStores;
    mallStore.tickedIds = mallStore.checkedItems.map(({ id }) => id);
    this.isManage = !this.isManage;
  }

  remove(lines: readonly CartLine[]) {
    const ids = lines.map(({ id }) => id);
    const sender = this.senderOf(ids.join());
    if (removeFromMallCart(sender, lines)) for (const id of ids) this.removals.set(id, sender);
  }

  replaceSize = (oldId: Maybe<string>, newId: Maybe<string>) => {
    replaceInMallCart(this.senderOf(`${oldId} ${newId}`), [oldId, newId]);
  };

  /** The bottom button. */
  async submit() {
    if (this.isManage) return this.remove(this.countedLines);
    this.isOrdering = true;
    await whenPriced(this.pricing);
    this.isOrdering = false;
    // She may have changed her mind, or have left, while she waited.
    const wants = !this.isManage && this.countedLines.length > 0;
    if (wants && this.screen.isInFront()) this.screen.onOrder();
  }

  private get tickable() {
    const { lines } = rootStores.mallStore;
    return this.isManage ? lines : lines.filter(isBuyable);
  }

  private askForPrice(product_size_ids: string[]) {
    this.pricing.ask(
      { product_size_ids, disable_promo_code: product_size_ids.length === 0 },
      ({ preview_mall_order }) => rootStores.mallStore.updatePreview(preview_mall_order),
    );
  }
}
