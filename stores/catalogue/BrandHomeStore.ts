import { defineStore } from '../defineStore';
import type { Banner, Maybe } from '../records';
import { type BrandTile, builtInBrandTiles } from './builtInBrandTiles';

/** The banners of the brand pages. */
export class BrandHomeStore {
  /** Despite its name, the header of the brand tab for non-subscribers. */
  subscriberBanners: readonly Banner[] = [];
  /** The same header for subscribers. */
  productsListBanners: readonly Banner[] = [];
  banners = builtInBrandTiles;

  constructor() {
    defineStore<BrandHomeStore>(this, {
      keeps: 'all',
      saved: {
        key: 'brands',
        fields: {
          subscriberBanners: 'list',
          productsListBanners: 'list',
          banners: 'listUnlessInitial',
        },
      },
    });
  }

  updateProductsListBanners(
    isForNonSubscribers: boolean,
    banners?: Maybe<readonly Banner[]>,
  ): void {
    this[isForNonSubscribers ? 'subscriberBanners' : 'productsListBanners'] = banners ?? [];
  }

  updateBanners(banners?: Maybe<readonly BrandTile[]>): void {
    this.banners = banners ?? [];
  }
}
