import takeRightWhile from 'lodash/takeRightWhile';
import type { KnownProduct } from '@/stores/product/CardProduct';
import type { Maybe } from '@/stores/records';
import type { CartState } from './CartProduct';

/** A tote has two pools of slots, and a product takes its slots from one of them. */
export type SlotKind = 'clothing' | 'accessory';

export const SLOT_NAMES = { clothing: '衣位', accessory: '配饰位' } as const;

/** For texts: some lists ask for a product's `type` but not for its category. */
export const kindByType = (product: Maybe<Pick<KnownProduct, 'type'>>): SlotKind =>
  product?.type === 'Accessory' ? 'accessory' : 'clothing';

export const kindOf = (product: Maybe<Pick<KnownProduct, 'category' | 'type'>>): SlotKind => {
  const isAccessory = product?.category?.accessory;
  // The swap's lists don't ask for it.
  return isAccessory == null ? kindByType(product) : isAccessory ? 'accessory' : 'clothing';
};

export const slotsOf = (product: Maybe<Pick<KnownProduct, 'tote_slot'>>) => product?.tote_slot ?? 0;

export function getPool(state: CartState, kind: SlotKind) {
  const cart = state.toteCart;
  const max = cart?.[`max_${kind}_count`] ?? 0;
  const used = kind === 'clothing' ? state.nowClothingCount : state.nowAccessoryCount;
  const bought = cart?.[`premium_${kind}_slot_count`] ?? 0;
  const offer = cart?.premium_service;
  return {
    items: cart?.[`${kind}_items`] ?? [],
    max,
    used,
    /** Below 0 when the pool has shrunk under its items. */
    free: max - used,
    bought,
    /** How many more slots she may buy. */
    purchasable: offer ? (offer[`max_purchase_${kind}_slot`] ?? 0) - bought : 0,
  };
}

/** The items that go when a pool loses so many slots: its last ones, until the others fit. */
export function listLeaving(state: CartState, kind: SlotKind, lostSlots: number) {
  const { items, free } = getPool(state, kind);
  let lacking = lostSlots - free;
  return takeRightWhile(items, ({ slot }) => {
    const leaves = lacking > 0;
    lacking -= slot ?? 0;
    return leaves;
  });
}
