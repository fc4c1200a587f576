import chunk from 'lodash/chunk';
import type { SimilarProduct } from './ProductPage';
import type { ProductPost } from './posts/useProductPosts';

const FIRST_SECTIONS = ['CataloguePhotosPlaceholder', 'ActivityBanner', 'Title'] as const;

const RENTAL_SECTIONS = [
  'CataloguePhotos',
  'ActivityBanner',
  'Title',
  'Sizes',
  'FreeService',
  'SizesChart',
  'OtherProducts',
  'Look',
  'ServiceIntroduction',
  'AdvisorBanner',
  'Description',
] as const;

const MALL_SECTIONS = [
  'CataloguePhotos',
  'ActivityBanner',
  'Title',
  'Sizes',
  'SizesChart',
  'Description',
] as const;

export type SectionKey =
  | (typeof FIRST_SECTIONS)[number]
  | (typeof RENTAL_SECTIONS)[number]
  | 'CustomerPhotos'
  | 'CustomerPhotosFooter'
  | 'SimilarProducts';

export interface PostRow {
  key: 'CustomerPhoto';
  index: number;
  post: ProductPost;
  isLast: boolean;
}

export interface SimilarRow {
  key: 'SimilarProduct';
  index: number;
  items: readonly SimilarProduct[];
}

export type PageRow = SectionKey | PostRow | SimilarRow;

interface Content {
  isMall: boolean;
  /** A rental page opens with its first sections alone, so that it is there at once. */
  isOpening: boolean;
  posts: readonly ProductPost[];
  similarProducts: readonly SimilarProduct[];
}

export const SIMILAR_COLUMNS = 2;

/** Each post is a row of the page's own list, which thus tells when one is in view. */
function toPostRows(posts: Content['posts']): PageRow[] {
  if (posts.length === 0) return [];
  const rows = posts.map(
    (post, index): PostRow => ({
      key: 'CustomerPhoto',
      index,
      post,
      isLast: index === posts.length - 1,
    }),
  );
  return ['CustomerPhotos', ...rows, 'CustomerPhotosFooter'];
}

export function getPageRows({ isMall, isOpening, posts, similarProducts }: Content): PageRow[] {
  if (isMall) return [...MALL_SECTIONS, ...toPostRows(posts)];
  if (isOpening) return [...FIRST_SECTIONS];
  const similarRows = chunk(similarProducts, SIMILAR_COLUMNS).map(
    (items, index): SimilarRow => ({ key: 'SimilarProduct', index, items }),
  );
  return [...RENTAL_SECTIONS, ...toPostRows(posts), 'SimilarProducts', ...similarRows];
}

/** The pager stays the same one when the full list comes. */
export function getRowKey(row: PageRow) {
  if (typeof row !== 'string') return `${row.key} ${row.index}`;
  return row === 'CataloguePhotosPlaceholder' ? 'CataloguePhotos' : row;
}

export const hasEndLine = (similarProducts: Content['similarProducts']) =>
  similarProducts.length > 2 * SIMILAR_COLUMNS;
