/*
 * Supplies brand tiles in the shape of the server's banners, with packaged pictures in place of
 * addresses. The entries hold what differs, and one map at module load adds the shared size and a
 * null `extra`.
 */
import type { ImageRequireSource } from 'react-native';
import type { Banner } from '../records';

/**
 * Both sources share this type, so code that draws a tile must accept either form of `image_url`.
 */
export interface BrandTile
  extends Pick<Banner, 'id' | 'title' | 'link' | 'width' | 'height' | 'extra'> {
  /** An address where the tile is the server's, a packaged picture where it is built in. */
  image_url: Banner['image_url'] | ImageRequireSource;
}

/**
 * The number in `link` and in the picture's name differs from the tile's `id`: tile 44 leads to
 * brand 4. Each require needs a literal path, since the bundler resolves it at build time.
 */
export const builtInBrandTiles: readonly BrandTile[] = [
  {
    id: '44',
    link: '/brands/4',
    title: 'BCBGeneration',
    image_url: require('@/assets/images/brands/brand_4.webp'),
  },
  {
    id: '45',
    link: '/brands/23',
    title: 'SUMMER & SAGE',
    image_url: require('@/assets/images/brands/brand_23.webp'),
  },
  {
    id: '46',
    link: '/brands/111',
    title: 'URBAN REVIVO',
    image_url: require('@/assets/images/brands/brand_111.webp'),
  },
  {
    id: '47',
    link: '/brands/34',
    title: 'EVA OUXIU伊华欧秀',
    image_url: require('@/assets/images/brands/brand_34.webp'),
  },
  {
    id: '48',
    link: '/brands/13',
    title: 'LILY',
    image_url: require('@/assets/images/brands/brand_13.webp'),
  },
  {
    id: '49',
    link: '/brands/16',
    title: 'Mo&Co.摩安珂',
    image_url: require('@/assets/images/brands/brand_16.webp'),
  },
  {
    id: '50',
    link: '/brands/17',
    title: 'OCHIRLY欧时力',
    image_url: require('@/assets/images/brands/brand_17.webp'),
  },
  {
    id: '51',
    link: '/brands/69',
    title: 'DOTACOKO',
    image_url: require('@/assets/images/brands/brand_69.webp'),
  },
  {
    id: '52',
    link: '/brands/32',
    title: 'FIVE PLUS（5+）',
    image_url: require('@/assets/images/brands/brand_32.webp'),
  },
].map((tile) => ({ ...tile, width: 218, height: 164, extra: null }));
