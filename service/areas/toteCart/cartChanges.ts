/** Each change answers the reason for its refusal, or nothing when it was made. */
import { walletOf } from '../account/coupons';
import { type Cart, KINDS, type Kind, kindOf, slotsOf } from './Cart';
import type { CartErrorCode } from './cartErrors';
import { breaksDressRule, findItem, isInStock } from './stock';

export type Refusal = CartErrorCode | undefined;

export function addItem(cart: Cart, sizeId: unknown, mayBuySlots = false): Refusal {
  const item = findItem(cart.world, sizeId);
  if (!item || !isInStock(cart.world, item.product_size)) return 'error_item_unswappable';
  if (cart.items.some(({ product }) => product === item.product)) return 'error_item_in_cart';
  if (breaksDressRule([...cart.items, item])) return 'error_tote_category_rule_valid_fail';

  const kind = kindOf(item.product);
  const lacking = slotsOf(item) - cart.freeOf(kind);
  const refusal = lacking > 0 && (mayBuySlots ? buySlots(cart, kind, lacking) : 'error_no_slot');
  if (refusal) return refusal;
  cart.items = [...cart.items, item];
}

export function removeItem(cart: Cart, sizeId: unknown): Refusal {
  const rest = cart.items.filter(({ product_size }) => product_size?.id !== sizeId);
  if (rest.length === cart.items.length) return 'error_item_not_in_cart';
  cart.items = rest;
}

/** All or nothing. */
export function replaceItems(cart: Cart, oldIds: string[], newIds: string[]): Refusal {
  const before = cart.items;
  const refusal = [
    ...oldIds.map((id) => removeItem(cart, id)),
    ...newIds.map((id) => addItem(cart, id)),
  ].find(Boolean);
  if (refusal) cart.items = before;
  else cart.hasReplaced = true;
  return refusal;
}

export function buySlots(cart: Cart, kind: Kind, count = 1): Refusal {
  if (!cart.canBuy(kind, count)) return 'error_slot_limit';
  cart.bought[kind] += count;
}

export function returnSlot(cart: Cart, kind: Kind): Refusal {
  if (cart.bought[kind] === 0 || cart.freeOf(kind) < 1) return 'error_no_bought_slot';
  cart.bought[kind] -= 1;
}

/** The coupon stays in her wallet until the order takes it. */
export function applyCoupon(cart: Cart, id: unknown): Refusal {
  const coupon = walletOf(cart.customer).coupons.find((held) => held.customer_coupon_id === id);
  if (coupon?.status !== 'Valid') return 'error_coupon';
  const kind = coupon.type === 'AccessoryCoupon' ? 'accessory' : 'clothing';
  cart.coupons[kind] = coupon;
}

export function removeCoupon(cart: Cart, id: unknown): Refusal {
  const kind = KINDS.find((of) => cart.coupons[of]?.customer_coupon_id === id);
  if (!kind) return 'error_coupon';
  cart.coupons[kind] = undefined;
  cart.trim(kind);
}

export function switchFreeSelection(cart: Cart, to: 'on' | 'off'): Refusal {
  if (cart.freeSelection === 'none') return 'error_no_free_service';
  cart.freeSelection = to;
  if (to === 'off') cart.trim('clothing');
}

export function takeTrial(cart: Cart): Refusal {
  if (cart.trial !== 'open' || cart.freeSelection !== 'none') return 'error_trial_taken';
  cart.trial = 'taken';
  cart.freeSelection = 'on';
}
