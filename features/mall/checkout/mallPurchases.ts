/** How a mall order is made, paid and found again. `Payment` drives both kinds. */

import type { VariablesOf } from 'gql.tada';
import isEqual from 'lodash/isEqual';
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import type { MUTATION_CREATE_MALL_ORDER } from '@/api/groups/mall';
import type { QUERY_MALL_ORDER } from '@/api/groups/orders';
import { emit } from '@/common/events/events';
import { mallOrdersChanged } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import { mutate } from '@/common/requests/mutate';
import { watchSession } from '@/common/requests/watchSession';
import type { PaymentType } from '@/features/payments/kit/PAYMENT_METHODS';
import { type Found, IS_MADE, type Purchase } from '@/features/payments/kit/Payment';
import { payOrder } from '@/features/payments/kit/paymentService';
import { rootStores } from '@/stores';
import type { Answer, Maybe } from '@/stores/records';
import { getSizeName, type OrderLine } from './OrderLine';

export type MallOrder = Answer<typeof QUERY_MALL_ORDER, 'order'>;
export type OrderInput = VariablesOf<typeof MUTATION_CREATE_MALL_ORDER>['input'];

async function loadOrder(id: Maybe<string>): Promise<MallOrder> {
  const { order } = await ask(SERVICE_TYPES.orders.QUERY_MALL_ORDER, { id });
  // An order that was made is never gone: this answer says nothing.
  if (!order) throw NETWORK_MESSAGE;
  return order;
}

async function findOrder(id: Maybe<string>): Promise<Found> {
  return { id, isPaid: !!(await loadOrder(id)).successful };
}

/** Pays an order that exists. */
export const toPurchase = ({ id, promo_code }: MallOrder, paymentType: PaymentType): Purchase => ({
  request: () => payOrder(id, promo_code?.code, paymentType, true),
  find: () => findOrder(id),
  onPaid: mallOrdersChanged,
});

const toGoods = (lines: Maybe<readonly Maybe<OrderLine>[]>) =>
  lines
    ?.flatMap((line) => (line && !line.is_gift ? `${line.product?.id} ${getSizeName(line)}` : []))
    .sort();

/** Makes an order of these lines, and starts its payment. */
export class NewMallOrder implements Purchase {
  /** She left a checkout before its order was made, and may be back for the same goods. */
  private static hasUnseen = () => false;

  readonly isListed = true;
  readonly onPaid = mallOrdersChanged;
  private readonly isSameSession = watchSession();

  constructor(
    private readonly input: OrderInput,
    private readonly lines: readonly OrderLine[],
    /** Returns whether she is still there to see it. */
    private readonly show: (order: MallOrder) => boolean,
  ) {}

  async request(found: Found) {
    const isMade = found ?? (NewMallOrder.hasUnseen() && (await this.find()));
    // Its address and price may be others than those that she has just confirmed.
    if (isMade) return { errors: [{ message: IS_MADE }] };

    const { CreateMallOrder: answer } = await mutate(
      SERVICE_TYPES.mall.MUTATION_CREATE_MALL_ORDER,
      { input: this.input },
    );
    const refusal = answer?.errors?.[0];
    if (refusal) emit('mallOrderRefused', { code: refusal.error_code });
    else if (answer?.order) this.take(answer.order);
    return answer;
  }

  /** Without an id, among her open orders: the answer that named it got lost. */
  async find(id?: Maybe<string>): Promise<Found> {
    if (id) return findOrder(id);
    const { orders } = await ask(SERVICE_TYPES.orders.QUERY_MALL_ORDERS, {
      page: 1,
      per_page: 10,
      order_type: 'MallOrder',
      uncancelled: false,
    });
    if (!orders) throw NETWORK_MESSAGE;
    const goods = toGoods(this.lines);
    const made = orders.find(
      (order) => order?.mall_order_state === 'unpaid' && isEqual(toGoods(order.line_items), goods),
    );
    if (!made) return null;
    this.take(await loadOrder(made.id));
    // No payment app has opened for it yet.
    return { id: made.id, isPaid: false, hasFailed: true, message: IS_MADE };
  }

  private take(order: MallOrder) {
    if (!this.isSameSession()) return;
    const isSeen = this.show(order);
    NewMallOrder.hasUnseen = isSeen ? () => false : this.isSameSession;
    emit('mallOrderCreated');
    mallOrdersChanged();
    if (!isSeen) rootStores.appStore.showToast('订单已提交，可在“我的订单”中支付');
  }
}
