import { DAQ_TYPE, type DaqType } from '@/stores/app/DAQ_TYPE';
import type { ViewableChange } from '@/stores/app/DaqStore';
import type { Maybe } from '@/stores/records';
import { Column } from './Column';

type Item = ViewableChange['item'];

/** The sections of the detail screen. Its list has them by these names. */
export type DetailSection =
  | 'CataloguePhotosPlaceholder'
  | 'CataloguePhotos'
  | 'ActivityBannerPlaceholder'
  | 'ActivityBanner'
  | 'Title'
  | 'Sizes'
  | 'FreeService'
  | 'SizesChart'
  | 'OtherProducts'
  | 'Look'
  | 'ServiceIntroduction'
  | 'AdvisorBanner'
  | 'Description'
  | 'CustomerPhotos'
  | 'CustomerPhotosFooter'
  | 'SimilarProducts';

/** An entry of the detail screen's list: a section, a customer's post, or a row of products. */
export interface DetailChange {
  item:
    | DetailSection
    | { key: 'CustomerPhoto' }
    | { key: 'SimilarProduct'; index: number; items: readonly Item[] };
  isViewable: boolean;
}

export interface DetailProduct {
  other_products_in_catalog_photos?: Maybe<readonly Item[]>;
  primary_looks?: Maybe<readonly Item[]>;
}

export const SIMILAR_COLUMNS = 2;

const toChange = (type: DaqType, item: Item, index: number | null, isViewable: boolean) => ({
  type,
  item,
  index,
  isViewable,
  key: String(item.id),
});

/** Turns the detail screen's changed sections and rows into the changes of the items in them. */
export function getProductDetailChanges(
  changes: readonly DetailChange[],
  product: Maybe<DetailProduct>,
): [Column, ViewableChange[]][] {
  const inSection = (name: DetailSection, items: Maybe<readonly Item[]>, type: DaqType) => {
    const section = changes.find(({ item }) => item === name);
    if (!section || !items) return [];
    return items.map((item, index) =>
      toChange(type, item, type === DAQ_TYPE.Look ? null : index, section.isViewable),
    );
  };

  const similar = changes.flatMap(({ item: row, isViewable }) => {
    if (typeof row === 'string' || row.key !== 'SimilarProduct') return [];
    const first = SIMILAR_COLUMNS * row.index;
    return row.items.map((item, place) =>
      toChange(DAQ_TYPE.Product, item, first + place, isViewable),
    );
  });

  const outfit = product?.other_products_in_catalog_photos;
  // The screen shows one look, on its own.
  const looks = product?.primary_looks?.slice(0, 1);
  return [
    [Column.Outfits, inSection('OtherProducts', outfit, DAQ_TYPE.Product)],
    [Column.ProductLookBook, inSection('Look', looks, DAQ_TYPE.Look)],
    [Column.SimilarProducts, similar],
  ];
}
