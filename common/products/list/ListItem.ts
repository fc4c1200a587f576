import type { CardProduct, KnownProduct } from '@/stores/product/CardProduct';
import type { Asked } from '@/stores/records';
import type { Column } from '../../viewability/Column';

/** A record of a list. Its document must ask for these fields, though their values may be null. */
type Entry<Fields> = { __typename?: string } & Asked<Fields>;

export type CollectionEntry = Entry<{
  id: string;
  title: string;
  product_hybrid_photo_url: string;
  banner_photo_wide_banner_url: string;
  collection_type: string;
  link: string;
  website_render_actions: readonly string[];
}> & { banner_photo_url?: string | null };

export type LookEntry = Entry<{
  id: string;
  name: string;
  primary_product: Asked<{ title: string; look_main_photo_v2: string }>;
}>;

export type CustomerPhotoEntry = Entry<{
  id: number;
  photos: readonly Asked<{ mobile_url: string }>[];
  products: readonly Asked<{ product: KnownProduct & Pick<CardProduct, 'title' | 'brand'> }>[];
  customer: Asked<{ role: Asked<{ type: string }> }>;
}>;

export type BannerEntry = Entry<{ id: string; image_url: string; link: string }>;

/** Keeps a place in the grid free for a sticky header. */
export type HeaderPlace = { __typename?: undefined; id?: undefined };

/** What a product list draws. */
export type ListItem =
  CardProduct | CollectionEntry | LookEntry | CustomerPhotoEntry | BannerEntry | HeaderPlace;

export const isCollection = (item: ListItem): item is CollectionEntry =>
  item.__typename === 'BrowseCollection';
export const isLook = (item: ListItem): item is LookEntry => item.__typename === 'Look';
export const isCustomerPhoto = (item: ListItem): item is CustomerPhotoEntry =>
  item.__typename === 'CustomerPhotoV2';
export const isBanner = (item: ListItem): item is BannerEntry => item.__typename === 'Banner';

/** Where an item was shown, for analytics, viewability records and the closet. */
export interface ListReportData {
  /** Of the query behind the list. */
  variables?: object;
  column?: Column;
  /** From 0; absent for an item that is shown alone. */
  index?: number;
  /** The screen's route name. */
  router?: string;
}

export type GetListReportData = (index: number) => ListReportData | undefined;

/** What a screen can say about all the product cards of its list. */
export const CARD_OPTIONS = [
  // Prices instead of the closet button, the non-member tip and the slot badge.
  'isMall',
  'showDiscount',
  'addShoppingCarButton',
  'isViewableFeed',
  'isViewableImageAnimated',
  'isVisibleSeason',
  'isNewArrival',
  'hiddenCloset',
  'enableColorPhoto',
  // An activity list: a row with the rebate and the add button.
  'isMothActivity',
] as const;

export type CardOptions = { [Name in (typeof CARD_OPTIONS)[number]]?: boolean };

export interface CellSize {
  width: number;
  height: number;
}
