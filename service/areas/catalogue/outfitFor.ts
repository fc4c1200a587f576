/*
 * Suggests garments and accessories to wear with a given product, choosing the kind that completes
 * it and ranking the candidates. Only swappable products are suggested, and never the product
 * itself.
 */
import intersection from 'lodash/intersection';
import sortBy from 'lodash/sortBy';
import uniqBy from 'lodash/uniqBy';
import { chance } from '../../core/chance';
import type { ColorFamily } from '../../wardrobe/Design';
import { accessories, clothes, inSlots, type Product } from './sampleProducts';

const QUIET_COLORS: ColorFamily[] = ['black', 'gray', 'white', 'cream', 'brown', 'gold', 'silver'];

const isOnePiece = inSlots('连衣裙 套装 汉服 连身裤');
const isBottom = inSlots('半裙 短裤 七/九分裤 长裤 牛仔裤');
const isTop = inSlots('衬衣 T恤 背心 套头');
const isLayer = inSlots('西装外套 风衣 大衣 牛仔外套 开衫');

/** What can be worn with a garment, the best match first: right for the weather, and not loud. */
export function outfitFor(main: Product) {
  const { temperatures, colorFamily } = main.design;
  // False sorts first, so the order is: shares a temperature, has another colour family, is quiet
  // in colour. Chance settles ties, seeded with both ids.
  const matching = (candidates: Product[]) =>
    sortBy(
      candidates.filter((candidate) => candidate.swappable && candidate !== main),
      ({ design }) => intersection(design.temperatures, temperatures).length === 0,
      ({ design }) => design.colorFamily === colorFamily,
      ({ design }) => !QUIET_COLORS.includes(design.colorFamily),
      ({ id }) => chance(main.id, id),
    );
  // A one-piece gets a layer and a bottom gets a top; all else, layers included, gets a bottom.
  const completes = isOnePiece(main) ? isLayer : isBottom(main) ? isTop : isBottom;
  const inSeason = accessories.filter(({ season }) => !season || season === main.season);

  // uniqBy keeps the first of each category, which after the ranking is the best match.
  return {
    garments: matching(clothes.filter(completes)),
    accessories: uniqBy(matching(inSeason), ({ design }) => design.slotId),
  };
}
