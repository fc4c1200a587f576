/*
 * Turns what she is about to buy into the values that a new order needs. A draft comes either from
 * the product in the route or from the checked items of the cart, and its input holds size ids in
 * the first case and cart item ids in the second. `priceLines` tells the two apart by that, and
 * `describeDraft` joins the draft with the address and the preview's coupon.
 */
import compact from 'lodash/compact';
import { toShippingAddressInput } from '@/features/tote-cart/kit/addresses/shippingAddressFilter';
import { rootStores } from '@/stores';
import type { LocalShippingAddress } from '@/stores/customer/ShippingAddressRecord';
import { type MallOrderPreview, sizeIdsOf } from '@/stores/orders/MallStore';
import type { Maybe } from '@/stores/records';
import type { CheckoutParams } from '../routes';
import { nameLines, type OrderInput, toGoods } from './mallOrderFlow';
import type { OrderLine } from './OrderLine';

/** What a checkout is about to order. */
export interface OrderDraft {
  lines: readonly OrderLine[];
  /** Without those of a gift. */
  sizeIds: string[];
  input: Pick<OrderInput, 'cart_item_ids' | 'product_size_ids' | 'gift_operation_plan'>;
}

/** As its entry or her cart says now. */
export function readDraft({ product, product_size }: CheckoutParams): OrderDraft {
  // A product in the route wins over the cart. Without a size the id list is empty but still set,
  // so `priceLines` goes on treating it as a purchase at once.
  if (product) {
    const sizeIds = compact([product_size?.id]);
    return { lines: [{ product, product_size }], sizeIds, input: { product_size_ids: sizeIds } };
  }
  const { checkedItems, checkedGiftProduct: gift, giftPlanId } = rootStores.mallStore;
  const sizeIds = sizeIdsOf(checkedItems);
  const input = { cart_item_ids: compact(checkedItems.map(({ id }) => id)) };
  // A gift needs both its product and its plan. If either is missing, it stays out of the lines
  // and the input alike, so that what she sees matches what is ordered.
  if (!gift?.product || !giftPlanId) return { lines: checkedItems, sizeIds, input };
  const plan = { gift_operation_plan_id: giftPlanId, product_size_id: gift.product_size?.id };
  return {
    lines: [...checkedItems, { ...gift, is_gift: true }],
    sizeIds,
    input: { ...input, gift_operation_plan: plan },
  };
}

/** What she buys at once costs the total by now, whatever its page knew. */
export function priceLines({ lines, input }: OrderDraft, total: Maybe<number>) {
  // Cart lines keep their own prices, since the total covers them all. For a purchase at once, a
  // total of 299 turns a `member_price` of 320 into 299, and a null total leaves 320.
  if (!input.product_size_ids) return lines;
  return lines.map(({ product, ...line }) => {
    return { ...line, product: { ...product, member_price: total ?? product?.member_price } };
  });
}

export function describeDraft(
  { lines, input }: OrderDraft,
  address: LocalShippingAddress,
  preview: MallOrderPreview,
) {
  // The code is the one that the preview counted in, or null, so the order asks for the same
  // discount that she was shown.
  const code = preview.promo_code_discount?.promo_code?.code ?? null;
  const shipping_address = toShippingAddressInput(address);
  return {
    code,
    title: nameLines(lines),
    input: { shipping_address, ...input, promo_code: code },
    goods: toGoods(lines),
  };
}
