/*
 * Supplies the home tab with occasion tiles, starting from a constant list that is registered with
 * the store as a saved list. The array is readonly and held by reference, so a different set of
 * tiles has to be assigned to the field whole.
 */
import { defineStore } from './defineStore';
import type { Banner } from './records';

/** `link` ends in the occasion's id, and `extra` is its code. */
export type OccasionTile = Pick<Banner, 'title' | 'link' | 'image_url' | 'extra'>;

/**
 * The literals leave out `image_url`, and the map adds it as null to satisfy `OccasionTile`.
 */
const BUILT_IN_TILES: readonly OccasionTile[] = [
  { title: '精英职场', link: '/occasion/942', extra: 'jyzc' },
  { title: '优雅职场', link: '/occasion/943', extra: 'zcyy' },
  { title: '年轻职场', link: '/occasion/944', extra: 'nqzc' },
  { title: '都市浪漫', link: '/occasion/945', extra: 'dslm' },
  { title: '高贵优雅', link: '/occasion/946', extra: 'ggyy' },
  { title: '摩登中性', link: '/occasion/947', extra: 'mdzx' },
  { title: '都市简约', link: '/occasion/948', extra: 'dsjy' },
  { title: '休闲潮流', link: '/occasion/949', extra: 'xxcl' },
  { title: '小众设计', link: '/occasion/950', extra: 'xzss' },
  { title: '度假旅行', link: '/occasion/951', extra: 'djlx' },
].map((tile) => ({ ...tile, image_url: null }));

/** The occasion tiles of the home tab. */
export class OccasionStore {
  banners = BUILT_IN_TILES;

  constructor() {
    defineStore<OccasionStore>(this, { byReference: ['banners'], saved: { banners: 'list' } });
  }
}
