import { isStillToReturn } from '@/common/totes/toteItems';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { CardPhoto } from '@/stores/product/CardProduct';
import type { Asked, Maybe } from '@/stores/records';

export type KeptProduct = Asked<{
  id: string;
  title: string;
  full_price: number;
  charge_scope: string;
  category: Asked<{ name: string }>;
  brand: Asked<{ id: string; name: string }>;
  parts: readonly Asked<{ title: string }>[];
  catalogue_photos: readonly CardPhoto[];
}>;

/** A product in one of her totes, as far as buying it goes. */
export type KeptItem = Asked<{
  id: number;
  product: KeptProduct;
  product_item: Asked<{ state: string }>;
  product_size: Asked<{ size_abbreviation: string }>;
  transition_info: Asked<{ modified_price: number }>;
  tote_specific_price: number;
  overdue_total_amount: number;
}>;

export const isSameItem = (one: Pick<KeptItem, 'id'>, other: Pick<KeptItem, 'id'>) =>
  Number(one.id) === Number(other.id);

const withFirst = <Item>(items: readonly Item[], isFirst: (item: Item) => boolean) => [
  ...items.filter(isFirst),
  ...items.filter((item) => !isFirst(item)),
];

/**
 * What she can still buy, a row for each tote that is with her. What she came for leads, and what she
 * has selected stays also once it is paid.
 */
export function getBuyableRows(
  totes: Maybe<readonly CurrentTote[]>,
  first: KeptItem,
  selected: readonly KeptItem[],
) {
  type Item = Pick<KeptItem, 'id'>;
  const isFirst = (item: Item) => isSameItem(item, first);
  const isSelected = (item: Item) => selected.some((chosen) => isSameItem(chosen, item));
  const held = (totes ?? [])
    .filter((tote) =>
      ['delivered', 'scheduled_return'].includes(tote.progress_status?.status ?? ''),
    )
    .map((tote) => tote.tote_products ?? []);
  return withFirst(held, (items) => items.some(isFirst)).map((items) =>
    withFirst(items, isFirst).filter((item) => isStillToReturn(item) || isSelected(item)),
  );
}
