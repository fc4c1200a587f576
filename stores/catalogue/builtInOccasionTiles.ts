import type { ImageRequireSource } from 'react-native';
import type { Banner } from '../records';

/** `link` ends in the occasion's id, and `extra` is its code. */
export interface OccasionTile extends Pick<Banner, 'title' | 'link' | 'extra'> {
  /** An address where the tile is the server's, a packaged picture where it is built in. */
  image_url: Banner['image_url'] | ImageRequireSource;
}

/** Shown until the server has answered once. The pictures, 80 by 140 points, hold the titles. */
export const builtInOccasionTiles: readonly OccasionTile[] = [
  {
    title: '精英职场',
    link: '/occasion/942',
    extra: 'jyzc',
    image_url: require('@/assets/images/occasions/executive.webp'),
  },
  {
    title: '优雅职场',
    link: '/occasion/943',
    extra: 'zcyy',
    image_url: require('@/assets/images/occasions/elegant_office.webp'),
  },
  {
    title: '年轻职场',
    link: '/occasion/944',
    extra: 'nqzc',
    image_url: require('@/assets/images/occasions/young_office.webp'),
  },
  {
    title: '都市浪漫',
    link: '/occasion/945',
    extra: 'dslm',
    image_url: require('@/assets/images/occasions/romantic.webp'),
  },
  {
    title: '高贵优雅',
    link: '/occasion/946',
    extra: 'ggyy',
    image_url: require('@/assets/images/occasions/evening.webp'),
  },
  {
    title: '摩登中性',
    link: '/occasion/947',
    extra: 'mdzx',
    image_url: require('@/assets/images/occasions/androgynous.webp'),
  },
  {
    title: '都市简约',
    link: '/occasion/948',
    extra: 'dsjy',
    image_url: require('@/assets/images/occasions/minimal.webp'),
  },
  {
    title: '休闲潮流',
    link: '/occasion/949',
    extra: 'xxcl',
    image_url: require('@/assets/images/occasions/casual.webp'),
  },
  {
    title: '小众设计',
    link: '/occasion/950',
    extra: 'xzss',
    image_url: require('@/assets/images/occasions/designer.webp'),
  },
  {
    title: '度假旅行',
    link: '/occasion/951',
    extra: 'djlx',
    image_url: require('@/assets/images/occasions/holiday.webp'),
  },
];
