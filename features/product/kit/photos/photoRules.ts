import compact from 'lodash/compact';
import minBy from 'lodash/minBy';
import type { CataloguePhoto, DetailPhoto, Sticker } from '@/common/products/ProductDetail';
import type { Maybe } from '@/stores/records';

/** Lists don't ask for the large picture, but its address follows from the giant one's. */
export const getPagerUrl = ({ zoom_url, giant_url, medium_url }: CataloguePhoto) =>
  zoom_url || giant_url?.replace('giant_', 'zoom_') || medium_url;

/** The tip stands by the topmost point, on the side that has more room. */
export function placeTip(stickers: readonly Sticker[]) {
  const sticker = minBy(stickers, ({ anchor_y }) => anchor_y ?? 0);
  if (!sticker) return null;
  return { sticker, side: (sticker.anchor_x ?? 0) > 0.5 ? 'left' : 'right' } as const;
}

/** The catalogue photos are group 0 of the viewer's pages, and the detail photos group 1. */
export type PhotoGroup = 0 | 1;

export const getViewerPage = (group: PhotoGroup, position: number, photoCount: number) =>
  position + group * photoCount;

export function getViewerPlace(page: number, photoCount: number) {
  const group: PhotoGroup = page < photoCount ? 0 : 1;
  return { group, position: page - group * photoCount };
}

type DetailTexts = Pick<
  DetailPhoto,
  | 'product_part_name'
  | 'product_detail_photo_features'
  | 'product_detail_photo_categories'
  | 'product_detail_photo_attrs'
>;

/** What a detail photo shows, the most telling first. */
export const getDetailTexts = (photo: DetailTexts) =>
  compact(
    [
      ...(photo.product_detail_photo_features ?? []),
      ...(photo.product_detail_photo_categories ?? []),
      ...(photo.product_detail_photo_attrs ?? []),
    ].map(({ content }) => content),
  );

export const describeDetailPhoto = (photo: Maybe<DetailTexts>) =>
  photo ? compact([photo.product_part_name, ...getDetailTexts(photo)]).join('  |  ') : '';
