import isEqual from 'lodash/isEqual';
import { SERVICE_TYPES } from '@/api';
import { totesChanged } from '@/common/events/facts';
import { getOrders } from '@/common/loaders/getOrders';
import { ask } from '@/common/requests/ask';
import { mutate } from '@/common/requests/mutate';
import { isPurchased } from '@/common/totes/toteItems';
import type { Maybe } from '@/stores/records';
import { findItemOrder } from '../checkout/findItemOrder';
import { updateBalance } from '../kit/accountQueries';
import { PAYMENT_METHODS, type PaymentType } from '../kit/PAYMENT_METHODS';
import type { Found, FoundOrder, OrderAnswer, Purchase } from '../kit/Payment';
import { getPaymentId, getPreferredPaymentId } from '../kit/paymentIds';
import { payOrder } from '../kit/paymentService';
import type { KeptItem } from './KeptItem';
import { reportPurchase } from './reportPurchase';

export interface Basket {
  /** What she started from. */
  first: KeptItem;
  itemIds: string[];
  code: Maybe<string>;
  price: Maybe<number>;
  type: PaymentType;
}

/** The latest order, and what it is for. Null while another is being made. */
let latest: { id: string; itemIds: string[] } | null = null;

/** Buys tote items: by contract, where she has one and the price allows it. */
export class GarmentPurchase implements Purchase {
  /** What she should read once it is paid. */
  tip: Awaited<ReturnType<typeof findItemOrder>>['tip'] = null;
  private hasFailed = false;

  constructor(
    private readonly basket: Basket,
    /** It takes the place of one that failed, without a tap of hers. */
    private readonly isAutomatic = false,
  ) {}

  /** To be tried once more when the service has given this one up: never while it may yet be paid. */
  get next(): GarmentPurchase | null {
    return this.hasFailed && !this.isAutomatic ? new GarmentPurchase(this.basket, true) : null;
  }

  async request(found: Found): Promise<Maybe<OrderAnswer>> {
    // What was asked before concerned an earlier order.
    this.hasFailed = false;
    const { itemIds, code, type, price } = this.basket;
    if (found && !found.hasFailed && this.isOrderedAs(found.id)) {
      const answer = await payOrder(found.id, code, type, true);
      // It may have lapsed, so her next try makes another.
      if (answer?.errors?.length) latest = null;
      return answer;
    }

    latest = null;
    const override = this.isAutomatic ? PAYMENT_METHODS.id.WECHAT_NATIVE_PAYMENT_ID : null;
    const input = {
      tote_product_ids: itemIds,
      payment_method_id: getPaymentId(type, getPreferredPaymentId(), override, price),
      ...(code ? { promo_code: code } : {}),
    };
    const data = await mutate(SERVICE_TYPES.totes.MUTATION_MULTI_TOTE_TRANSACTION, { input });
    const answer = data.CreateMultiToteTransaction;
    const id = answer?.order?.id;
    // It refuses without a word.
    if (!id) return { errors: [''] };
    latest = { id, itemIds };
    reportPurchase('submit_order', this.basket, id);
    return answer;
  }

  async find(id: Maybe<string>): Promise<Found> {
    if (!this.isOrderedAs(id)) return this.findInTotes();
    const order = await findItemOrder(id);
    this.hasFailed = order.hasFailed;
    this.tip = order.tip;
    return order;
  }

  onPaid({ id }: FoundOrder) {
    getOrders();
    updateBalance();
    reportPurchase('pay_order', this.basket, id);
    totesChanged();
  }

  private isOrderedAs(id: Maybe<string>) {
    return latest?.id === id && isEqual(latest?.itemIds, this.basket.itemIds);
  }

  /** The answer that named the order got lost. Her totes show it as soon as it is paid, not before. */
  private async findInTotes(): Promise<Found> {
    const { totes } = await ask(SERVICE_TYPES.totes.QUERY_TOTES, { filter: 'current' });
    // An answer without them proves nothing.
    if (!totes) throw new Error('The service names no totes.');
    const bought = totes
      .flatMap((tote) => tote.tote_products ?? [])
      .filter((item) => this.basket.itemIds.includes(String(item.id)) && isPurchased(item));
    return bought.length > 0 ? { id: bought[0]?.order?.id, isPaid: true } : null;
  }
}
