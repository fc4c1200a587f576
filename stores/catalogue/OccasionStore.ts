import { defineStore } from '../defineStore';
import type { BannerGroup, Maybe } from '../records';
import { builtInOccasionTiles } from './builtInOccasionTiles';

/** The occasion tiles of the home tab. */
export class OccasionStore {
  banners = builtInOccasionTiles;

  constructor() {
    defineStore<OccasionStore>(this, {
      keeps: 'all',
      saved: { key: 'occasion', fields: { banners: 'listUnlessInitial' } },
    });
  }

  /** Takes a request's whole result. One without tiles hides the section, built-in tiles and all. */
  updateOccasion(result: { data?: Maybe<{ banner_group?: Maybe<Partial<BannerGroup>> }> }): void {
    this.banners = result.data?.banner_group?.banners ?? [];
  }
}
