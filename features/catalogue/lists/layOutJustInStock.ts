import type { HeaderPlace } from '@/common/products/list/ListItem';
import { Column } from '@/common/viewability/Column';
import type { RentalProduct } from '@/stores/product/CardProduct';
import type { Maybe } from '@/stores/records';

export const SECTION_COLUMNS = {
  customer_product: Column.JustInStockCustomerProducts,
  hot_rental: Column.JustInStockRental,
};

export type SectionKind = keyof typeof SECTION_COLUMNS;

interface StockEntry {
  kind: SectionKind;
  product: RentalProduct;
}

/** A cell of the grid: a product, the heading of a section, or a gap that fills a row. */
interface Place {
  item: RentalProduct | HeaderPlace;
  kind: SectionKind;
  isHeading?: boolean;
  /** Of a product, in its section. */
  index?: number;
}

export const isStockEntry = <Entry extends { kind: string | null; product: RentalProduct | null }>(
  entry: Maybe<Entry>,
): entry is Entry & StockEntry => !!entry?.product && (entry.kind ?? '') in SECTION_COLUMNS;

/** Both sections stand in one grid, so that it draws only what is near the screen. */
export function layOutJustInStock(entries: readonly StockEntry[], columns: number): Place[] {
  const fillRow = (places: Place[], kind: SectionKind) => {
    while (places.length % columns) places.push({ item: {}, kind });
    return places;
  };

  return (['customer_product', 'hot_rental'] as const).flatMap((kind) => {
    const products = entries
      .filter((entry) => entry.kind === kind)
      .map(({ product }, index) => ({ item: product, kind, index }));
    if (kind === 'hot_rental' && products.length === 0) return [];
    return [...fillRow([{ item: {}, kind, isHeading: true }], kind), ...fillRow(products, kind)];
  });
}
