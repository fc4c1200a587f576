/*
 * Makes an author's subtitle: the description for the `platform_new_look` role, else whichever of
 * city and height exist, as in "上海 | 165cm".
 */
import compact from 'lodash/compact';
import type { Author } from '../ShownPost';

export const isNewLook = (author: Author | null | undefined) =>
  author?.role?.type === 'platform_new_look';

export function getAuthorSubtitle(author: Author): string {
  if (isNewLook(author)) return author.description ?? '';
  return compact([author.city, author.height_inches && `${author.height_inches}cm`]).join(' | ');
}
