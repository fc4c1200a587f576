/*
 * Builds the cart's sentences on slot offers, coupons and leaving items from plain values, without
 * touching the stores.
 */
import { multiplyYuan, readYuan } from '@/common/yuan';
import { chinaNow, readDate } from '@/platform/clocks';
import type { ToteCart } from '@/stores/orders/ToteCartStore';
import type { Maybe } from '@/stores/records';
import type { CartItem } from '../kit/CartProduct';
import { SLOT_NAMES, type SlotKind } from '../kit/slotPools';

export const COUPON_NAMES = { clothing: '加衣券', accessory: '加配饰券' } as const;

/**
 * Fifteen days in minutes, 21,600, to match the unit of the `diff` below.
 */
const EXPIRING_MINUTES = 15 * 1440;

export function getOfferText(
  kind: SlotKind,
  offer: Maybe<Partial<NonNullable<ToteCart['premium_service']>>>,
  bought: number,
): string {
  // No offer gives an empty text, which `CartItemList` takes as no line at all.
  if (!offer) return '';
  const slot = SLOT_NAMES[kind];
  const price = readYuan(offer[`${kind}_slot_price`]);
  // Once a slot is bought, the sum due replaces the offer: 3 slots at 9.9 make 29.7. Without a
  // readable price that part is dropped.
  if (bought) {
    const due = price === null ? '' : `下单需付${multiplyYuan(price, bought)}元，`;
    return `已加购${bought}个${slot}，${due}加购${slot}不支持退款`;
  }
  const most = offer[`max_purchase_${kind}_slot`] ?? 0;
  if (price === null) return `最多可加购${most}个${slot}`;
  // A missing usual price counts as equal to the current one, so the bracket with the former price
  // appears only when the two differ.
  const usual = readYuan(offer[`origin_${kind}_slot_price`]) ?? price;
  const before = usual === price ? '' : `（原价${usual}元/个）`;
  return `最多可加购${most}个${slot}，${slot}优惠价${price}元/个${before}`;
}

export function getCouponText(
  kind: SlotKind,
  used: Maybe<{ slot_count: Maybe<number> }>,
  coupons: readonly { expired_at: Maybe<string> }[],
): string {
  const name = COUPON_NAMES[kind];
  // A coupon in use hides the count of the others.
  if (used) return `已使用${name}，增加${used.slot_count ?? 0}个衣位`;
  const expiring = coupons.filter(({ expired_at }) => {
    const end = readDate(expired_at);
    // A coupon without a readable end date is not counted as expiring, only in the total.
    return end && end.diff(chinaNow(), 'minute') <= EXPIRING_MINUTES;
  });
  return expiring.length > 0
    ? `你有 ${expiring.length} 张${name}即将过期`
    : `你有 ${coupons.length} 张${name}可使用`;
}

/** The second line of a question that costs her these items. */
export const nameLeaving = (items: readonly CartItem[]) =>
  items.length > 0
    ? `\n${items.map(({ product }) => `「${product?.title ?? ''}」`).join('')}将移出衣箱`
    : '';
