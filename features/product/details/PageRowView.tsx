/*
 * Turns one entry of the list into its section. An entry is a plain name or an object with a key:
 * the names that need the posts or a loader are picked out first, the other names are looked up in
 * SECTIONS, and an object is a customer's photo or else a similar product.
 */
import { observer } from 'mobx-react';
import type { PageRow } from './getPageRows';
import { PostRowView, PostsFooter, PostsTitle } from './posts/CustomerPhotoStrip';
import type { ProductPosts } from './posts/useProductPosts';
import { SECTIONS } from './SECTIONS';
import { SimilarProductRow, SimilarProductsLoader } from './SimilarProductRow';
import type { PageProps } from './useProductPage';

interface Props extends PageProps {
  row: PageRow;
  posts: ProductPosts;
}

/** One entry of the page's list. It redraws only for what its own section reads. */
export const PageRowView = observer(({ row, posts, ...parts }: Props) => {
  if (row === 'CustomerPhotos') return <PostsTitle />;
  if (row === 'CustomerPhotosFooter') return <PostsFooter posts={posts} />;
  if (row === 'SimilarProducts') return <SimilarProductsLoader page={parts.page} />;
  // Called as a function, not mounted as a component, so what it reads itself is tracked by this
  // row's observer.
  if (typeof row === 'string') return SECTIONS[row](parts);
  if (row.key === 'CustomerPhoto') return <PostRowView {...parts} row={row} />;
  return <SimilarProductRow {...parts} row={row} />;
});
