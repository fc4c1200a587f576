/*
 * Holds the header banners and the tiles of the brand pages. The headers start empty, but the
 * tiles start with a built-in set, so there is something to show before another list is assigned.
 */
import { defineStore } from './defineStore';
import type { Banner } from './records';

export type BrandTile = Pick<
  Banner,
  'id' | 'title' | 'image_url' | 'link' | 'width' | 'height' | 'extra'
>;

/**
 * The `map` adds what these tiles share, a null image and a size of 218 by 164, to complete the
 * `BrandTile` type.
 */
const BUILT_IN_TILES: readonly BrandTile[] = [
  { id: '44', link: '/brands/4', title: 'BCBGeneration' },
  { id: '45', link: '/brands/23', title: 'SUMMER & SAGE' },
  { id: '46', link: '/brands/111', title: 'URBAN REVIVO' },
  { id: '47', link: '/brands/34', title: 'EVA OUXIU伊华欧秀' },
  { id: '48', link: '/brands/13', title: 'LILY' },
  { id: '49', link: '/brands/16', title: 'Mo&Co.摩安珂' },
  { id: '50', link: '/brands/17', title: 'OCHIRLY欧时力' },
  { id: '51', link: '/brands/69', title: 'DOTACOKO' },
  { id: '52', link: '/brands/32', title: 'FIVE PLUS（5+）' },
].map((tile) => ({ ...tile, image_url: null, width: 218, height: 164, extra: null }));

/** The banners of the brand pages. */
export class BrandHomeStore {
  /** Despite its name, the header of the brand tab for non-subscribers. */
  subscriberBanners: readonly Banner[] = [];
  /** The same header for subscribers. */
  productsListBanners: readonly Banner[] = [];
  banners = BUILT_IN_TILES;

  /**
   * Field initialisers run before this body, so `defineStore` finds the lists in place.
   */
  constructor() {
    defineStore<BrandHomeStore>(this, {
      byReference: ['subscriberBanners', 'productsListBanners', 'banners'],
      saved: { subscriberBanners: 'list', productsListBanners: 'list', banners: 'list' },
    });
  }
}
