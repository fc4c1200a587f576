/*
 * Pins down the rules for adding and swapping, the texts of the add button and the size that the
 * panel opens with. Most cases are table rows that build a small cart, call one rule and compare
 * its result. Part of the input travels through the shared stores and not through arguments: the
 * swap rules read the pools from toteCartStore and leave their toast in appStore. A case must
 * therefore fill or reset these before it calls the rule.
 */
import { rootStores } from '@/stores';
import type { CartProduct, CartSlots } from './CartProduct';
import { accessory, dress, garment, inCart, OFFER, size, storeCart } from './sampleCart';
import { getFirstChosenSize } from './sizeRules';
import {
  ADD_TO_TOTE_CART_STATUS,
  canAddToToteCart,
  canSwapWithProductInToteCart,
  formatOnboardingTote,
  getStatusWithAddToToteCartButton,
} from './ToteCartRules';

/**
 * A const keeps the literal type, so this one name serves as a table value and as a key of
 * ADD_TO_TOTE_CART_STATUS.
 */
const SWAP = 'NEED_SWAP_DIFFERENT_PRODUCT';
/**
 * Two dresses fill the group's cap: a third needs a swap, while one dress beside a garment without
 * a rule still leaves room.
 */
const twoDresses = [dress('1'), dress('2')];

// biome-ignore format: one line a case
test.each<[string, CartProduct, CartProduct[], keyof typeof ADD_TO_TOTE_CART_STATUS, Partial<CartSlots>?]>([
  ['it takes the last two slots', garment('9', 2), [garment('1', 2)], 'OK', {}],
  ['one of its two slots is missing', garment('9', 2), [garment('1', 3)], SWAP, OFFER],
  ['only the other pool is full', accessory('9'), [garment('1', 4)], 'OK', {}],
  ['its list tells only its type', { ...accessory('9'), category: null }, [garment('1', 4)], 'OK', {}],
  ['its group is at the cap', dress('9'), twoDresses, SWAP, {}],
  ['items without a rule never count', dress('9'), [dress('1'), garment('2')], 'OK', {}],
  ['its rule names no cap', dress('9', 1, null), twoDresses, 'OK', {}],
  ['the empty pool is too small', accessory('9', 2), [], 'SHOW_ADD_SLOT_ALERT', OFFER],
  ['the same without an offer', accessory('9', 2), [], SWAP, {}],
  ['the same with something to give up', accessory('9', 2), [accessory('1')], SWAP, OFFER],
  ['it is there in this size', garment('1'), [garment('1')], 'REPETITIVE_UPDATE', {}],
])('an add when %s', (_, product, held, status, fields) => {
  // The slot alert reads the cart in rootStores, not the state passed in, so OFFER takes effect
  // only because storeCart fills the store as well.
  const state = storeCart(held, fields);
  expect(canAddToToteCart(product, size('M'), state)).toBe(ADD_TO_TOTE_CART_STATUS[status]);
});

test('another size and a bought slot need no room; nothing goes without a cart or a size', () => {
  const full = storeCart([garment('1', 4)]);
  // Each name stands for the call at the same position in the list below.
  const { REPLACE_SAME_PRODUCT, ADD_SLOT_AND_PRODUCT, NEED_CHOOSE_SIZE, DATA_ERROR } =
    ADD_TO_TOTE_CART_STATUS;
  // The checks run in a fixed order. A held product is found before addSlot is looked at, so the
  // first call is a change from M to L although addSlot is true. The third stops at the missing
  // size before any room is counted.
  expect([
    canAddToToteCart(garment('1'), size('L'), full, true),
    canAddToToteCart(garment('9'), size('L'), full, true),
    canAddToToteCart(garment('9'), null, full),
    canAddToToteCart(garment('9'), size('L'), { ...full, toteCart: null }),
  ]).toEqual([REPLACE_SAME_PRODUCT, ADD_SLOT_AND_PRODUCT, NEED_CHOOSE_SIZE, DATA_ERROR]);
});

test('a first tote counts as full', () => {
  // The replaced category makes both items clothing, even the accessory. The maximum is the number
  // of items, here 2, so a further garment finds no room.
  const state = formatOnboardingTote({
    tote_products: [garment('1'), accessory('2')].map((product) => ({
      ...inCart(product),
      product: { ...product, category: { accessory: false, clothing: true } },
    })),
  });
  expect(canAddToToteCart(garment('9'), size('M'), state)).toBe(ADD_TO_TOTE_CART_STATUS[SWAP]);
});

// The shortfall is the slots needed less those given up and those free: 2 - 1 - 1 = 0 passes
// without a toast, and 3 - 1 - 0 = 2 asks for two more. Both accessory rows lack 1, but one bought
// slot turns the hint to buy into a request to choose.
test.each<[CartProduct, number, Partial<CartSlots>, string | null]>([
  [garment('9', 2), 1, {}, null],
  [garment('9', 3), 0, OFFER, '请再选择2个衣位进行替换'],
  [accessory('9', 2), 0, OFFER, '配饰位不够，可选择加购配饰位'],
  [
    accessory('9', 2),
    0,
    { ...OFFER, premium_accessory_slot_count: 1 },
    '请再选择1个配饰位进行替换',
  ],
])('giving up one slot, case %#', (product, free, fields, toast) => {
  // The return value isn't needed, as the rule takes the pool's limits from the store.
  storeCart([], fields);
  // A toast from the row before would otherwise fail a row that expects none.
  rootStores.appStore.toastMessage = null;
  expect(canSwapWithProductInToteCart([product], [inCart(garment('1'))], free)).toBe(!toast);
  expect(rootStores.appStore).toMatchObject({ toastMessage: toast && { text: toast } });
});

/**
 * Both sizes are in stock here; rows that need a sold-out or empty list override product_sizes.
 */
const stocked = { ...garment('1'), product_sizes: [size('M'), size('L')] };

// biome-ignore format: one line a case
test.each<[title: string, disabled: boolean, product: CartProduct, chosen: string, isHeld: boolean]>([
  ['加入衣箱', false, garment('1'), '', false],
  ['加入L码', false, stocked, 'L', false],
  ['换入L码', false, stocked, 'L', true],
  ['M码已在衣箱', true, stocked, '', true],
  ['M码无货', true, { ...stocked, product_sizes: [size('M', false), size('L')] }, 'M', true],
  ['加入衣箱', false, accessory('1'), 'M', false],
  ['已在衣箱', true, accessory('1'), 'M', true],
  ['暂无库存', true, { ...stocked, product_sizes: [] }, 'M', true],
  ['该商品已下架', true, { ...stocked, disabled: true }, 'L', false],
  ['即将上新', true, { ...stocked, disabled: true, state: 'future_active' }, 'L', false],
])('the add button reads %s', (buttonTitle, disabled, product, chosen, isHeld) => {
  const held = isHeld ? inCart(product) : null;
  // No chosen size goes in as null; with a held item the button then names the held size, M.
  const status = getStatusWithAddToToteCartButton(chosen ? size(chosen) : null, held, product);
  expect(status).toEqual({ buttonTitle, disabled });
});

test.each<[string, CartProduct, string | null, string | undefined]>([
  ['the recommended size', stocked, 'L', 'L'],
  ['none when that is out', { ...stocked, product_sizes: [size('L', false)] }, 'L', undefined],
  ['none for a garment without advice', stocked, null, undefined],
  ["an accessory's first size", { ...stocked, type: 'Accessory' }, null, 'M'],
])('the size panel opens with %s', (_, product, recommended, expected) => {
  // The recommendation goes in as the inner size record, while the result is checked by the id of
  // the product size.
  expect(getFirstChosenSize(product, null, recommended ? size(recommended).size : null)?.id).toBe(
    expected,
  );
});
