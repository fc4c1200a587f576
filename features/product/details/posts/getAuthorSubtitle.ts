/*
 * Makes an author's subtitle: the description for the role type 'platform_new_look', or else the
 * known details joined by ' | '.
 */
import compact from 'lodash/compact';
import { DRESS_SIZES } from '@/stores/style/clothingSizes';
import type { Known } from '../../kit/ShownProduct';
import type { ProductPost } from './useProductPosts';

export function getAuthorSubtitle(author: Known<ProductPost['customer']>) {
  if (author?.role?.type === 'platform_new_look') return author.description ?? '';
  const height = author?.height_inches;
  // A size that isn't in the list finds nothing, and compact then drops it, so no stray separator
  // is left.
  const size = DRESS_SIZES.find(({ type }) => type === author?.style?.dress_size);
  return compact([author?.city, height && `${height}cm`, size && `${size.name}码`]).join(' | ');
}
