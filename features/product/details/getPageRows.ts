import chunk from 'lodash/chunk';
import { type DetailSection, SIMILAR_COLUMNS } from '@/common/viewability/getProductDetailChanges';
import type { SimilarProduct } from './ProductPage';
import type { ProductPost } from './posts/useProductPosts';

/** None of them asks for anything, which would hold up the first frame. */
const FIRST_SECTIONS: DetailSection[] = [
  'CataloguePhotosPlaceholder',
  'ActivityBannerPlaceholder',
  'Title',
];

const RENTAL_SECTIONS: DetailSection[] = [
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
];

const MALL_SECTIONS: DetailSection[] = [
  'CataloguePhotos',
  'ActivityBanner',
  'Title',
  'Sizes',
  'SizesChart',
  'Description',
];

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

export type PageRow = DetailSection | PostRow | SimilarRow;

interface Content {
  isMall: boolean;
  /** A rental page opens with its first sections alone, so that it is there at once. */
  isOpening: boolean;
  posts: readonly ProductPost[];
  similarProducts: readonly SimilarProduct[];
}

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
export const getRowKey = (row: PageRow) =>
  typeof row === 'string' ? row.replace('Placeholder', '') : `${row.key} ${row.index}`;

export const hasEndLine = (similarProducts: Content['similarProducts']) =>
  similarProducts.length > 2 * SIMILAR_COLUMNS;
