import type { GiftProduct, GiftSize } from '@/stores/orders/MallStore';
import { PRODUCT_COLORS } from '@/stores/product/PRODUCT_COLORS';
import type { Maybe } from '@/stores/records';

/** The products of a gift are its colours. */
interface Gift {
  id?: Maybe<string>;
  title?: Maybe<string>;
  products?: Maybe<readonly GiftProduct[]>;
}

/** Of a gift plan. The first one holds the gift that is meant. */
export type Incentives = readonly { incentive_item?: Maybe<Gift | { __typename?: string }> }[];

export function getGift(incentives: Maybe<Incentives>): Gift {
  const item = incentives?.[0]?.incentive_item;
  return item && 'products' in item ? item : {};
}

export function getColorName({ colors }: GiftProduct) {
  const color = colors?.[0]?.toLowerCase() ?? '';
  return PRODUCT_COLORS[color] ?? color;
}

/** The chosen size in another colour. None if that colour lacks it. */
export const findSameSize = (product: GiftProduct, size: Maybe<GiftSize>) =>
  product.product_sizes?.find((own) => size && own.size_abbreviation === size.size_abbreviation);

export function getClaimButton({ products }: Gift, hasEarnedIt: Maybe<boolean>) {
  if (!products?.some(({ swappable }) => swappable)) return { title: '已领完', disabled: true };
  return hasEarnedIt
    ? { title: '领这件', disabled: false }
    : { title: '未达到领取要求', disabled: true };
}
