import compact from 'lodash/compact';
import type { Role } from '@/common/ui/pictures/roleMarks';
import type { Maybe } from '@/stores/records';

interface Author {
  role?: Maybe<Role>;
  city?: Maybe<string>;
  /** In centimetres. */
  height_inches?: Maybe<number>;
  description?: Maybe<string>;
}

export const isNewLook = (author: Maybe<Author>) => author?.role?.type === 'platform_new_look';

/** The line under an author's name. A garment's page adds her dress size. */
export function getAuthorSubtitle(author: Maybe<Author>, dressSize?: string): string {
  if (isNewLook(author)) return author?.description ?? '';
  const height = author?.height_inches && `${author.height_inches}cm`;
  return compact([author?.city, height, dressSize]).join(' | ');
}
