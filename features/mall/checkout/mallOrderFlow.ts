import type { VariablesOf } from 'gql.tada';
import isEqual from 'lodash/isEqual';
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import type { MUTATION_CREATE_MALL_ORDER } from '@/api/groups/mall';
import type { QUERY_MALL_ORDER } from '@/api/groups/orders';
import { emit } from '@/common/events/events';
import { mallOrderCreated, mallOrdersChanged } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import { mutate } from '@/common/requests/mutate';
import type { Flow, Found } from '@/features/payments/kit/Flow';
import { nameGoods } from '@/features/payments/kit/nameGoods';
import { parsePaymentId } from '@/features/payments/kit/paymentIds';
import type { ShippingAddressRecord } from '@/stores/customer/ShippingAddressRecord';
import type { Answer, Maybe, Some } from '@/stores/records';
import { getSizeName, type OrderLine } from './OrderLine';

export type MallOrder = Answer<typeof QUERY_MALL_ORDER, 'order'>;
export type OrderInput = VariablesOf<typeof MUTATION_CREATE_MALL_ORDER>['input'];

interface What {
  code: Maybe<string>;
  /** As she knows the goods. */
  title: string;
  /** From `toParcel`. */
  parcel: string;
  /** For an order that is yet to be made. */
  input?: OrderInput;
  /** From `toGoods`: by these `findNew` knows the order again. */
  goods?: readonly string[];
}

/** Garment and size of each line, in one order, so that two purchases compare. Without gifts. */
export const toGoods = (lines: Maybe<readonly Maybe<OrderLine>[]>) =>
  (lines ?? [])
    .flatMap((line) => (line && !line.is_gift ? `${line.product?.id} ${getSizeName(line)}` : []))
    .sort();

/** What she gets, and where. Who wants the same again pays the order that waits. */
export const toParcel = (
  lines: Maybe<readonly OrderLine[]>,
  address: Maybe<Some<ShippingAddressRecord>>,
) =>
  [
    ...(lines ?? []).map((line) => [line.product?.id, getSizeName(line), !!line.is_gift]).sort(),
    ...[address?.full_name, address?.telephone],
    ...[address?.state, address?.city, address?.district, address?.address_1],
  ].join();

export const nameLines = (lines: Maybe<readonly Maybe<OrderLine>[]>) =>
  nameGoods(lines?.length ?? 0, lines?.[0]?.product?.title);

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

function toStanding(state: Maybe<string>): Found['standing'] {
  if (state === 'canceled') return 'closed';
  return state && state !== 'unpaid' ? 'paid' : 'open';
}

/** Makes a mall order and pays it, or one that exists. `before` are the ids that she had. */
export const mallOrderFlow: Flow<What, Maybe<string>[]> = {
  name: 'mallOrder',
  success: ({ what }) => `${what.title}支付成功`,
  waiting: '订单已提交，可在“我的订单”中支付',
  hasCodes: true,
  // Its coupon is bound to it, so that another order would cost more.
  isSame: (ordered, wanted) => ordered.parcel === wanted.parcel,
  // It waits in her orders.
  isUnseen: () => true,
  look: async () => (await getLatestOrders()).map(({ id }) => id),

  async request({ what, type }) {
    if (!what.input) return null;
    const input = { ...what.input, payment_method_id: parsePaymentId(type) };
    const { CreateMallOrder: answer } = await mutate(
      SERVICE_TYPES.mall.MUTATION_CREATE_MALL_ORDER,
      { input },
    );
    const refusal = answer?.errors?.[0];
    if (refusal) emit('mallOrderRefused', { code: refusal.error_code });
    else mallOrderCreated(input.cart_item_ids);
    return answer;
  },

  async findNew({ before, what }) {
    const order = (await getLatestOrders()).find(
      ({ id, line_items }) => !before?.includes(id) && isEqual(toGoods(line_items), what.goods),
    );
    if (!order?.id) return { standing: 'unmade' };
    mallOrderCreated(what.input?.cart_item_ids);
    const made = { id: order.id, price: order.summary?.total_amount };
    return { standing: toStanding(order.mall_order_state), made };
  },

  async findOrder({ order: known }) {
    const { order } = await ask(SERVICE_TYPES.orders.QUERY_MALL_ORDER, { id: known?.id });
    return { standing: order ? toStanding(order.mall_order_state) : 'unmade' };
  },

  onPaid: mallOrdersChanged,
};
