import type { Some } from '@/stores/records';
import type { Column } from '../../viewability/Column';

type List<Item> = readonly (Item | null)[];

/** Every document asks for other fields of a record, so all but the id may be missing. */
type Entry<Fields, Id = string> = { __typename?: string; id: Id | null } & Some<Fields>;

export type CardPhoto = Some<{ giant_url: string }>;

export type CardProduct = Entry<{
  type: string;
  title: string;
  brand: Some<{ id: string; name: string }>;
  catalogue_photos: List<CardPhoto>;
  catalogue_color_photos: List<CardPhoto>;
  category: Some<{ name: string; accessory: boolean }>;
  tote_slot: number;
  swappable: boolean;
  disabled: boolean;
  state: string;
  season_sample: string;
  activated_at: string;
  member_price: number;
  full_price: number;
  forecast_price: number;
  rebate_text: string;
  feed: Some<{ items: List<Some<{ icon_url: string; title: string }>> }>;
}>;

export type CollectionEntry = Entry<{
  title: string;
  product_hybrid_photo_url: string;
  banner_photo_url: string;
  banner_photo_wide_banner_url: string;
  collection_type: string;
  link: string;
  website_render_actions: readonly string[];
}>;

export type LookEntry = Entry<{
  name: string;
  primary_product: Some<{ title: string; look_main_photo_v2: string }>;
}>;

export type CustomerPhotoEntry = Entry<
  {
    photos: readonly Some<{ mobile_url: string }>[];
    products: readonly Some<{ product: Omit<CardProduct, 'catalogue_photos'> }>[];
    customer: Some<{ role: Some<{ type: string }> }>;
  },
  number
>;

export type BannerEntry = Entry<{ image_url: string; link: string }>;

/** What a product list draws. A place for a sticky header has no `__typename`. */
export type ListItem = { __typename?: string; id?: string | number | null };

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
