import { isStillToReturn } from '@/common/totes/toteItems';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { Maybe } from '@/stores/records';

type Text = Maybe<string>;

interface KeptProduct {
  id?: Text;
  title?: Text;
  full_price?: Maybe<number>;
  charge_scope?: Text;
  category?: Maybe<{ name?: Text }>;
  brand?: Maybe<{ id?: Text; name?: Text }>;
  parts?: Maybe<readonly { title?: Text }[]>;
  catalogue_photos?: Maybe<readonly { medium_url?: Text; giant_url?: Text }[]>;
}

/** A product in one of her totes, as far as buying it goes. */
export interface KeptItem {
  id: Maybe<number>;
  product?: Maybe<KeptProduct>;
  product_item?: Maybe<{ state?: Text }>;
  product_size?: Maybe<{ size_abbreviation?: Text }>;
  transition_info?: Maybe<{ modified_price?: Maybe<number> }>;
  tote_specific_price?: Maybe<number>;
  overdue_total_amount?: Maybe<number>;
}

export const isSameItem = (one: KeptItem, other: KeptItem) => Number(one.id) === Number(other.id);

const withFirst = <Item>(items: readonly Item[], isFirst: (item: Item) => boolean) => [
  ...items.filter(isFirst),
  ...items.filter((item) => !isFirst(item)),
];

/** What she can still buy, a row for each tote that is with her. What she came for leads. */
export function getBuyableRows(totes: Maybe<readonly CurrentTote[]>, first: KeptItem) {
  const isFirst = (item: KeptItem) => isSameItem(item, first);
  const held = (totes ?? [])
    .filter((tote) =>
      ['delivered', 'scheduled_return'].includes(tote.progress_status?.status ?? ''),
    )
    .map((tote) => tote.tote_products ?? []);
  return withFirst(held, (items) => items.some(isFirst)).map((items) =>
    withFirst(items, isFirst).filter(isStillToReturn),
  );
}
