import type { Maybe } from '@/stores/records';
import { DRESS_SIZES } from '@/stores/style/clothingSizes';

/** "M码", or nothing where the size is unknown. */
export function getDressSize(style: Maybe<{ dress_size?: Maybe<number> }>): string {
  const size = DRESS_SIZES.find(({ type }) => type === style?.dress_size);
  return size ? `${size.name}码` : '';
}
