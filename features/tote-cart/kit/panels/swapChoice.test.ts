/*
 * Checks the swap choice as a series of taps on one fixed tote, and the offer of extra slots
 * against different cart limits. A row of the first table gives the product, the free slots and
 * the tapped ids, then the ids left chosen, the ids left enabled and the button title.
 */
import type { CartItem, CartProduct, CartSlots } from '../CartProduct';
import { accessory, dress, garment, inCart, OFFER, storeCart } from '../sampleCart';
import { canBuySlotsFor, getSwapButtonTitle, listSwapItems, toggleSwapItem } from './swapChoice';

// Dresses are "d" and "e", other garments "g" and "h", the accessory "a".
const items = [garment('g'), dress('d'), dress('e'), garment('h'), accessory('a')].map(inCart);
const idsOf = (listed: readonly CartItem[]) => listed.map(({ product }) => product?.id).join('');

// biome-ignore format: one line a case
test.each<[string, CartProduct, free: number, taps: string, chosen: string, enabled: string, title: string]>([
  ['one slot is covered by the first pick', garment('9'), 0, 'gh', 'g', 'gdeh', '替换这件'],
  ['a free slot counts from the first pick on', garment('9', 2), 1, 'gh', 'g', 'gdeh', '替换这件(2/2)'],
  ['an accessory takes only accessories', accessory('9'), 0, '', '', 'a', '替换这件'],
  ['at the cap only the group is open', dress('9'), 0, 'd', 'd', 'de', '替换这件'],
  ['the rest opens when more slots are needed', dress('9', 2), 0, 'd', 'd', 'degh', '替换这件(1/2)'],
  ['and completes the choice', dress('9', 2), 0, 'dg', 'dg', 'degh', '替换这件(2/2)'],
  ['the rest is dropped with the dress', dress('9', 2), 0, 'dgd', '', 'de', '替换这件'],
])('%s', (_, product, voidCount, taps, ...expected) => {
  const swap = { product, items, voidCount };
  // Replays the taps from an empty choice, as the panel does. For 'dgd' and a dress of 2 slots, d
  // is chosen, g joins it, and the second d takes d out. That puts the tote back at its cap, so g
  // is dropped too and nothing is left.
  const chosen = [...taps]
    .flatMap((id) => items.filter((item) => item.product?.id === id))
    .reduce<readonly CartItem[]>((before, item) => toggleSwapItem(swap, before, item), []);
  // Keeps the display order, so 'degh' also proves that the product's own group comes first,
  // although g leads the tote.
  const enabled = listSwapItems(swap, chosen).flatMap(({ item, disabled }) => (disabled ? [] : item));
  expect([idsOf(chosen), idsOf(enabled), getSwapButtonTitle(swap, chosen)]).toEqual(expected);
});

test.each<[string, CartProduct, Partial<CartSlots>, boolean]>([
  ['enough are for sale', garment('9', 3), OFFER, true],
  ['too few are left', garment('9', 3), { ...OFFER, premium_clothing_slot_count: 1 }, false],
  ['none are sold', garment('9'), { max_clothing_count: 5 }, false],
  ['the cap is in the way', dress('9'), OFFER, false],
])('slots are offered, or not, when %s', (_, product, fields, expected) => {
  // The two dresses already in the cart put a third one at its cap, so the last row fails with the
  // same OFFER that lets a garment in.
  expect(canBuySlotsFor(product, storeCart([dress('d', 2), dress('e', 2)], fields))).toBe(expected);
});
