import difference from 'lodash/difference';
import type { CartItem, CartProduct, CartState } from '../CartProduct';
import { getPool, kindOf, slotsOf } from '../slotPools';
import {
  canSelectedCartItemForSwap,
  checkSwapThreshold,
  getSameGroupItems,
  getToteSlot,
} from '../ToteCartRules';

/** A product that doesn't fit, and what she may give up for it. */
interface Swap {
  product: CartProduct;
  items: readonly CartItem[];
  voidCount: number;
}

const isStillCapped = ({ product, items }: Swap, chosen: readonly CartItem[]) =>
  checkSwapThreshold(product, difference(items, chosen));

/** The product's own group comes first, and at its cap she has to start there. */
export function listSwapItems(swap: Swap, chosen: readonly CartItem[]) {
  const { product, items, voidCount } = swap;
  const group = getSameGroupItems(product, items);
  const givenUp = getSameGroupItems(product, chosen);
  const freed = givenUp.reduce((slots, { slot }) => slots + (slot ?? 0), voidCount);
  const needsOthers = freed < slotsOf(product) || givenUp.length > 1;
  const isGroupOnly = isStillCapped(swap, []) && (isStillCapped(swap, chosen) || !needsOthers);

  return [...group, ...difference(items, group)].map((item) => ({
    item,
    disabled: isGroupOnly ? !group.includes(item) : kindOf(item.product) !== kindOf(product),
  }));
}

const countCovered = ({ voidCount }: Swap, chosen: readonly CartItem[]) =>
  chosen.length > 0 ? getToteSlot(chosen) + voidCount : 0;

/** The choice after a tap. It takes no more items than the product needs. */
export function toggleSwapItem(swap: Swap, chosen: readonly CartItem[], item: CartItem) {
  const isChosen = chosen.includes(item);
  const hasRoom = canSelectedCartItemForSwap(countCovered(swap, chosen), slotsOf(swap.product));
  if (!isChosen && !hasRoom) return chosen;
  const next = isChosen ? difference(chosen, [item]) : [...chosen, item];
  return isStillCapped(swap, next) ? getSameGroupItems(swap.product, next) : next;
}

export function getSwapButtonTitle(swap: Swap, chosen: readonly CartItem[]) {
  const needed = slotsOf(swap.product);
  if (needed <= 1 || chosen.length === 0) return '替换这件';
  return `替换这件(${Math.min(countCovered(swap, chosen), needed)}/${needed})`;
}

/** Whether bought slots would let the product in without a swap. */
export function canBuySlotsFor(product: CartProduct, state: CartState): boolean {
  const { items, free, purchasable } = getPool(state, kindOf(product));
  if (purchasable === 0 || checkSwapThreshold(product, items)) return false;
  return free + purchasable >= slotsOf(product);
}
