import type { CardPhoto, CardProduct } from '@/stores/product/CardProduct';

/** What makes sense only on a figure. */
const WORN_CATEGORIES = ['scarves', 'hats', 'glasses'];
// The image service's marks in an address.
const ON_FIGURE = 'OM';
const CLOSE_UP = '_CU';

interface AnimationPictures {
  kind: 'One' | 'Two' | 'Three';
  /** In playing order, from the still picture on. */
  addresses: string[];
}

/** Nothing when the product lacks a picture that its animation needs. */
export function pickAnimationPictures(
  pictures: readonly Pick<CardPhoto, 'giant_url'>[],
  category: CardProduct['category'],
): AnimationPictures | undefined {
  const all = pictures.map((picture) => picture.giant_url);
  const marked = (mark: string) => all.find((address) => address?.includes(mark));
  const isWorn = WORN_CATEGORIES.includes(category?.name ?? '');
  const addresses = isWorn ? [all[0], marked(ON_FIGURE)] : [all[0], marked(CLOSE_UP), all.at(-1)];

  if (all.length < addresses.length) return undefined;
  if (!addresses.every((address): address is string => !!address)) return undefined;
  if (isWorn) return { kind: 'Three', addresses };
  return { kind: category?.accessory ? 'Two' : 'One', addresses };
}
