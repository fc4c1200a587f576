/** The addresses under which the service draws its pictures, for the records that name them. */
import { ownAddress } from '../core/ownAddress';
import type { Design, View } from '../wardrobe/Design';
import type { Framing } from './drawCustomerPhoto';

export type PhotoSize = 'giant' | 'medium' | 'zoom' | 'thumb';
export type FeedIconKind = 'new' | 'hot' | 'star' | 'sale' | 'heart' | 'leaf';

export interface SceneOptions {
  /** The pieces that it shows, the most important first. */
  productIds: string[];
  width: number;
  height: number;
  title?: string;
  subtitle?: string;
  /** Any whole number: it picks the backdrop and its colours. */
  variant?: number;
  /** A cross in the top right corner, where the app listens for a tap. */
  closeMark?: boolean;
  /** A dark foot (on a strip, a dark left side), for white text that the app writes over it. */
  dusk?: boolean;
  /** On a strip, the left third stays clear for the price that the app writes there. */
  priceRoom?: boolean;
  /** A tab "活动规则" at the right edge, where the app listens for a tap. */
  rulesTab?: boolean;
}

const HATS_GLASSES_AND_SCARVES = [987, 988, 991];

/**
 * The app reads these names: "_CU" marks the close-up, "OM" the worn hat, scarf or glasses, and
 * "zoom_" in the place of "giant_" gives the large picture.
 */
export function productPhoto(product: { id: string; design: Design }, view: View, size: PhotoSize) {
  const isMarkedAsWorn = HATS_GLASSES_AND_SCARVES.includes(product.design.slotId);
  const mark = view === 'detail' ? '_CU' : view === 'figure' && isMarkedAsWorn ? '_OM' : '';
  return ownAddress(`/pictures/products/${product.id}/${size}_${view}${mark}.webp`);
}

/** Figures and pieces before a backdrop: banners, covers and posters of any shape. */
export function scene({ productIds, width, height, ...options }: SceneOptions) {
  const query = new URLSearchParams({ products: productIds.join('-') });
  for (const [name, value] of Object.entries(options)) {
    if (value) query.set(name, String(value));
  }
  return ownAddress(`/pictures/scenes/${Math.round(width)}/${Math.round(height)}?${query}`);
}

/** A customer out and about in these pieces. The variant picks her and the place. */
export const customerPhoto = (productIds: string[], variant: number, framing: Framing = 'tall') =>
  ownAddress(
    `/pictures/customers/${variant}/${productIds.join('-')}${framing === 'tall' ? '' : `_${framing}`}.webp`,
  );

/** A square mark. Consecutive variants never look alike; without one the name picks it. */
export const brandMark = (name: string, size: number, variant?: number) =>
  ownAddress(
    `/pictures/brands/${size}/${encodeURIComponent(name)}.svg` +
      (variant === undefined ? '' : `?variant=${variant}`),
  );

export const feedIcon = (kind: FeedIconKind) => ownAddress(`/pictures/icons/${kind}.webp`);

/** Stands where a picture was never uploaded; the app knows it by its name. */
export const defaultPicture = () => ownAddress('/pictures/default.webp');
