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
import type { Flow } from '@/features/payments/kit/Flow';
import { findOrder } from '@/features/payments/kit/findOrder';
import { IS_MADE } from '@/features/payments/kit/Payment';
import { parsePaymentId } from '@/features/payments/kit/paymentIds';
import { payOrder } from '@/features/payments/kit/paymentService';
import type { Answer, Maybe } from '@/stores/records';
import { getSizeName, type OrderLine } from './OrderLine';

export type MallOrder = Answer<typeof QUERY_MALL_ORDER, 'order'>;
export type OrderInput = VariablesOf<typeof MUTATION_CREATE_MALL_ORDER>['input'];

interface What {
  code: Maybe<string>;
  /** For an order that is yet to be made. */
  input?: OrderInput;
  goods?: readonly string[];
}

export const toGoods = (lines: Maybe<readonly Maybe<OrderLine>[]>) =>
  (lines ?? [])
    .flatMap((line) => (line && !line.is_gift ? `${line.product?.id} ${getSizeName(line)}` : []))
    .sort();

async function getLatestOrders() {
  const { orders } = await ask(SERVICE_TYPES.orders.QUERY_MALL_ORDERS, {
    page: 1,
    per_page: 10,
    order_type: 'MallOrder',
    uncancelled: false,
  });
  if (!orders) throw NETWORK_MESSAGE;
  return orders;
}

/** Its goods have left her cart. */
function announceOrder() {
  mallOrdersChanged();
  emit('mallOrderCreated');
}

/** Makes a mall order and pays it, or one that exists. `before` are the ids that she had. */
export const mallOrderFlow: Flow<What, Maybe<string>[]> = {
  name: 'mallOrder',
  success: () => '支付成功',
  waiting: '订单已提交，可在“我的订单”中支付',
  look: async () => (await getLatestOrders()).map(({ id }) => id),

  async request({ order, what, type }) {
    if (order || !what.input) return payOrder(order?.id, what.code, type, true);
    const input = { ...what.input, payment_method_id: parsePaymentId(type) };
    const { CreateMallOrder: answer } = await mutate(
      SERVICE_TYPES.mall.MUTATION_CREATE_MALL_ORDER,
      { input },
    );
    const refusal = answer?.errors?.[0];
    if (refusal) emit('mallOrderRefused', { code: refusal.error_code });
    else announceOrder();
    return answer;
  },

  async find(attempt) {
    const { order, before, what } = attempt;
    if (order) return { isPaid: (await findOrder(attempt)).isPaid };
    // The answer that named it got lost.
    const made = (await getLatestOrders()).find(
      ({ id, line_items }) => !before?.includes(id) && isEqual(toGoods(line_items), what.goods),
    );
    if (!made) return null;
    announceOrder();
    if (made.mall_order_state !== 'unpaid') return { isPaid: true, madeId: made.id };
    return { isPaid: false, hasFailed: true, message: IS_MADE, madeId: made.id };
  },

  onPaid: mallOrdersChanged,
};
