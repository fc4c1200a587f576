/*
 * Creates mall orders and takes them through shipping and refund. `createMallOrder` collects the
 * items, checks them and finds the code and the gift, then leaves pricing and storing to
 * `addMallOrder`. Until an order ships, `mallStateOf` derives its state from payment and
 * cancellation; `ship` writes the state from then on. `refund` relies on the prices that were
 * written into the line items at creation.
 */
import { subtractYuan, sumYuan } from '@/common/yuan';
import { toMoment } from '@/platform/clocks';
import type { Answer } from '../../core/Answer';
import { hoursAgo, secondsFromNow, writeTime } from '../../core/dates';
import { worldOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { addOrder, hasLapsed, type Order, startPayment } from '../payments/orders';
import type { Bill } from '../payments/reckon';
import type { CartItem } from '../toteCart/Cart';
import { findItem, isInStock } from '../toteCart/stock';
import { outboundScans } from '../totes/labelScans';
import { SF_EXPRESS } from '../totes/makeTote';
import { giftPlansFor } from './giftPlans';
import { isOffSale, MALL_REFUSALS, mallCartOf } from './mallCart';
import { codesFor, reckonMallOrder } from './reckonMallOrder';

const MINUTES_TO_PAY = 30;

interface CreateInput {
  shipping_address?: Answer<'ShippingAddress'>;
  cart_item_ids?: string[];
  product_size_ids?: string[];
  promo_code?: string | null;
  payment_method_id?: number;
  gift_operation_plan?: { gift_operation_plan_id?: string; product_size_id?: string };
}

const toLine = ({ product, product_size }: CartItem) => ({
  __typename: 'ProductLineItem' as const,
  product,
  size: product_size?.size,
});

/** Each line bears its share of the discounts, and the last one what rounding has left. */
function priceLines(items: CartItem[], bill: Bill) {
  // Shipping is taken out first, because the lines share only what is paid for the goods.
  const paid = subtractYuan(bill.total, bill.shipping);
  const shares = items.map(
    ({ product }) => Math.round(((product.member_price ?? 0) * paid * 100) / bill.subtotal) / 100,
  );
  // Three equal lines with 100 yuan paid would each round to 33.33 and lose a cent. The last one
  // gets 100 less the other two, 33.34, so that the lines add up to the sum paid.
  shares[shares.length - 1] = subtractYuan(paid, ...shares.slice(0, -1));
  return items.map((item, place) => ({
    ...toLine(item),
    amount: item.product.member_price,
    modified_price: shares[place],
    is_gift: false,
  }));
}

export function addMallOrder(
  customer: Customer,
  items: CartItem[],
  { code, gift, fields }: { code?: Answer<'PromoCode'>; gift?: CartItem; fields: Answer<'Order'> },
) {
  const bill = reckonMallOrder(items, code);
  // The gift is kept out of `priceLines`: it costs nothing, and the rounding remainder has to fall
  // on a line that was paid for.
  const gifts = gift ? [{ ...toLine(gift), amount: 0, modified_price: 0, is_gift: true }] : [];
  // `fields` is spread last, so a caller can set a value of its own in place of the deadline or
  // the lines.
  return addOrder(customer, {
    subject: '商城订单',
    type: 'MallOrder',
    bill,
    fields: {
      expected_cancel_at: secondsFromNow(MINUTES_TO_PAY * 60),
      line_items: [...priceLines(items, bill), ...gifts],
      ...fields,
    },
  });
}

/**
 * Gives undefined when the plan is unknown, its sum isn't reached, or the size isn't among its
 * gifts or isn't in stock. The caller treats these cases alike.
 */
function findGift(customer: Customer, items: CartItem[], wish: CreateInput['gift_operation_plan']) {
  // The plan goes by the subtotal before discounts: two items of 260 yuan reach the plan for 500,
  // though the tier leaves only 468 to pay.
  const plan = giftPlansFor(reckonMallOrder(items).subtotal).find(
    ({ id, join_state }) => join_state && id === wish?.gift_operation_plan_id,
  );
  return plan?.incentives
    .flatMap(({ incentive_item }) => incentive_item.products)
    .flatMap((product) => product.product_sizes.map((product_size) => ({ product, product_size })))
    .find(
      ({ product_size }) =>
        product_size.id === wish?.product_size_id && isInStock(worldOf(customer), product_size),
    );
}

const refuse = (error_code: keyof typeof MALL_REFUSALS) => ({
  errors: [{ error_code, message: MALL_REFUSALS[error_code] }],
});

export function createMallOrder(customer: Customer, { input }: { input: CreateInput }) {
  const world = worldOf(customer);
  const cart = mallCartOf(customer);
  const { cart_item_ids: lineIds, product_size_ids: sizeIds = [], shipping_address } = input;
  // Line ids buy from the cart, while size ids buy directly and needn't be in it. If both are
  // sent, the line ids win.
  const items = lineIds
    ? cart.cart_items.filter(({ id }) => lineIds.includes(id))
    : sizeIds.flatMap((id) => findItem(world, id) ?? []);
  // Ids that match nothing have dropped out above, so a shorter list gives them away: two sizes of
  // which one is unknown leave one item, and the whole order is refused.
  if (items.length === 0 || items.length < (lineIds ?? sizeIds).length)
    return refuse('error_not_in_cart');
  if (items.some(({ product }) => isOffSale(world, product))) return refuse('error_not_for_sale');
  if (items.some(({ product_size }) => !isInStock(world, product_size)))
    return refuse('error_sold_out');
  if (!shipping_address?.address_1) return refuse('error_no_address');

  // Only the usable codes are searched, so a code below its minimum or held by another order is
  // refused just like an unknown one.
  const code = codesFor(customer, items)[0].find((held) => held.code === input.promo_code);
  if (input.promo_code && !code) return refuse('error_promo_code');
  const gift = findGift(customer, items, input.gift_operation_plan);
  if (input.gift_operation_plan && !gift) return refuse('product_item_gift_not_found');

  // Every refusal lies above this line, so a refused order leaves the cart as it was. A direct
  // purchase has no line ids and removes nothing.
  cart.cart_items = cart.cart_items.filter(({ id }) => !lineIds?.includes(id));
  const order = addMallOrder(customer, items, { code, gift, fields: { shipping_address } });
  return { errors: [], ...startPayment(order, input.payment_method_id) };
}

export function mallStateOf(order: Order) {
  if (order.terms.type !== 'MallOrder') return null;
  // A paid order has no stored state until `ship` sets one.
  if (order.successful) return order.mall_order_state ?? 'ready_for_ship';
  // A lapsed order reads as cancelled even though `isCancelled` isn't set.
  return order.isCancelled || hasLapsed(order) ? 'canceled' : 'unpaid';
}

/** By now its courier is on the way to her door, unless she has paid only since yesterday. */
const latestPickup = ({ paid_at }: Order) =>
  writeTime(Math.max(toMoment(hoursAgo(26)), toMoment(paid_at)));

export function ship(order: Order, sentAt = latestPickup(order), arrivedAt?: string) {
  order.mall_order_state = arrivedAt ? 'complete' : 'shipped';
  // Padding gives short ids a fixed length: 8001 becomes SF1400000008001.
  order.outbound_shipping_code = `SF14${order.id.padStart(11, '0')}`;
  order.outbound_express_company = SF_EXPRESS;
  order.outbound_label_scans = outboundScans(order.shipping_address, sentAt, arrivedAt);
}

/** Of its first line. */
export function refund(order: Order) {
  const lines = order.line_items as Answer<'ProductLineItem'>[];
  // `modified_price` already carries the line's share of the discounts, so she gets back what she
  // paid and not the member price.
  const items = lines.slice(0, 1).map(({ product, size, modified_price }) => ({
    product,
    size,
    paid_price: modified_price,
    state_text: '退款成功',
  }));
  const refund_price = sumYuan(...items.map(({ paid_price }) => paid_price));
  order.mall_refund = { items, no: `R20${order.id.padStart(10, '0')}`, refund_price };
}
