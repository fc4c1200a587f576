/** Whether and how a product may go into her next tote. No screen has a rule of its own. */
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import type { CartItem, CartProduct, CartSlots, CartState, ProductSize } from './CartProduct';
import { getPool, kindByType, kindOf, SLOT_NAMES, slotsOf } from './slotPools';

export {
  getStatusWithAddToToteCartButton,
  initGiveAwaySelectedSize,
  initSelectedSize,
} from './sizeRules';

export const ADD_TO_TOTE_CART_STATUS = {
  OK: 1,
  DATA_ERROR: 2,
  /** It is in the cart in another size. */
  REPLACE_SAME_PRODUCT: 3,
  /** She has to give something up for it. */
  NEED_SWAP_DIFFERENT_PRODUCT: 4,
  /** It is in the cart in this very size. */
  REPETITIVE_UPDATE: 5,
  NEED_CHOOSE_SIZE: 6,
  ADD_SLOT_AND_PRODUCT: 7,
  /** The whole pool is smaller than the product: only bought slots help. */
  SHOW_ADD_SLOT_ALERT: 8,
} as const;

type AddStatus = (typeof ADD_TO_TOTE_CART_STATUS)[keyof typeof ADD_TO_TOTE_CART_STATUS];

export function canAddToToteCart(
  product: Maybe<CartProduct>,
  productSize: Maybe<ProductSize>,
  state: Maybe<CartState>,
  addSlot?: boolean,
): AddStatus {
  const STATUS = ADD_TO_TOTE_CART_STATUS;
  if (!product || !state?.toteCart) return STATUS.DATA_ERROR;
  if (!productSize) return STATUS.NEED_CHOOSE_SIZE;

  const held = inCurrentToteCart(product.id, state.toteCart);
  if (held) {
    const isSameSize = held.product_size?.size?.name === productSize.size?.name;
    return isSameSize ? STATUS.REPETITIVE_UPDATE : STATUS.REPLACE_SAME_PRODUCT;
  }
  if (addSlot) return STATUS.ADD_SLOT_AND_PRODUCT;

  const { items, used, max } = getPool(state, kindOf(product));
  const fits = inspectionToteCountCapacity(product, used, max);
  if (fits && !checkSwapThreshold(product, items)) return STATUS.OK;
  return needsAddSlotAlert(product)
    ? STATUS.SHOW_ADD_SLOT_ALERT
    : STATUS.NEED_SWAP_DIFFERENT_PRODUCT;
}

function needsAddSlotAlert(product: CartProduct) {
  const { toteCartStore } = rootStores;
  const { items, max } = getPool(toteCartStore, kindOf(product));
  return !!toteCartStore.toteCart?.premium_service && max < slotsOf(product) && items.length === 0;
}

export function inCurrentToteCart(
  productId: Maybe<string | number>,
  toteCart: Maybe<CartSlots>,
): CartItem | undefined {
  if (!productId) throw new Error('check variables with inCurrentToteCart function');
  return [...(toteCart?.clothing_items ?? []), ...(toteCart?.accessory_items ?? [])].find(
    ({ product }) => String(product?.id) === String(productId),
  );
}

/** The items that count towards the cap of the product's category group. */
export const getSameGroupItems = (
  { category_rule: rule }: Pick<CartProduct, 'category_rule'>,
  items: readonly CartItem[],
) =>
  items.filter(
    ({ product }) => rule && product?.category_rule && product.category_rule.slug === rule.slug,
  );

/** Whether these items already fill the cap. A rule without a threshold sets none. */
export function checkSwapThreshold(product: CartProduct, items: readonly CartItem[]): boolean {
  const cap = product.category_rule?.swap_ban_threshold ?? Number.POSITIVE_INFINITY;
  return getSameGroupItems(product, items).length >= cap;
}

export const inspectionToteCountCapacity = (product: CartProduct, used: number, max: number) =>
  slotsOf(product) + used <= max;

export const getToteSlot = (items?: Maybe<readonly CartItem[]>) =>
  (items ?? []).reduce((slots, { product }) => slots + slotsOf(product), 0);

export const canSelectedCartItemForSwap = (covered: number, needed: number) => covered < needed;

/** Whether the chosen items and the free slots make room enough. If not, a toast says why. */
export function canSwapWithProductInToteCart(
  products: readonly CartProduct[],
  chosen: readonly CartItem[],
  voidCount = 0,
): boolean {
  const needed = products.reduce((slots, product) => slots + slotsOf(product), 0);
  const shortfall = needed - getToteSlot(chosen) - voidCount;
  if (shortfall <= 0) return true;

  const { appStore, toteCartStore } = rootStores;
  const kind = kindByType(products[0]);
  const { max, purchasable } = getPool(toteCartStore, kind);
  const need = slotsOf(products[0]);
  appStore.showToastWithOpacity(
    max < need && purchasable > need
      ? `${SLOT_NAMES[kind]}不够，可选择加购${SLOT_NAMES[kind]}`
      : `请再选择${shortfall}个${SLOT_NAMES[kind]}进行替换`,
  );
  return false;
}

/** What the swap panel offers: the items of the product's own pool come first. */
export function getCartItemsAndVoidCount(product: CartProduct, state: CartState) {
  const kind = kindOf(product);
  const own = getPool(state, kind);
  const other = getPool(state, kind === 'clothing' ? 'accessory' : 'clothing');
  return { toteProducts: [...own.items, ...other.items], voidCount: own.free };
}

/** A first tote as a cart state: it is always full, whatever it holds. */
export function formatOnboardingTote(tote: {
  tote_products: Maybe<
    readonly (CartItem & { product: Maybe<{ category: Maybe<{ clothing: boolean | null }> }> })[]
  >;
}): CartState {
  const items = tote.tote_products ?? [];
  const clothing_items = items.filter(({ product }) => product?.category?.clothing);
  const accessory_items = items.filter(({ product }) => product?.category?.accessory);
  return {
    nowClothingCount: clothing_items.length,
    nowAccessoryCount: accessory_items.length,
    toteCart: {
      clothing_items,
      accessory_items,
      max_clothing_count: clothing_items.length,
      max_accessory_count: accessory_items.length,
    },
  };
}
