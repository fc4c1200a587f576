/*
 * Splits a tote into garments and accessories, moves one handbag to the front of the accessories
 * and joins the two groups in the order asked for.
 */
import type { Maybe } from '../records';

interface ToteItem {
  product?: Maybe<{ category?: Maybe<{ accessory?: Maybe<boolean>; name?: Maybe<string> }> }>;
}

/** The order in which a tote's contents are listed: garments, a handbag, the other accessories. */
export function sortToteProducts<Items extends Maybe<readonly ToteItem[]>>(
  items: Items,
  accessoriesFirst = false,
): Items | NonNullable<Items>[number][] {
  // Only the first item is looked at, and without its category the same list goes back.
  if (!items?.[0]?.product?.category) return items;

  // An item whose accessory flag is neither true nor false falls into neither group.
  const garments = items.filter(({ product }) => product?.category?.accessory === false);
  const accessories = items.filter(({ product }) => product?.category?.accessory === true);
  const handbag = accessories.findIndex(({ product }) => product?.category?.name === 'handbags');
  // At 0 it already leads, and -1 means there is none.
  if (handbag > 0) accessories.unshift(...accessories.splice(handbag, 1));

  return accessoriesFirst ? [...accessories, ...garments] : [...garments, ...accessories];
}
