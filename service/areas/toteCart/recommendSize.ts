import clamp from 'lodash/clamp';
import maxBy from 'lodash/maxBy';
import { COUNT_BUST_SIZE } from '@/stores/style/COUNT_BUST_SIZE';
import { PANT_SIZES, TOP_SIZES_ABBR } from '@/stores/style/clothingSizes';
import type { Answer } from '../../core/Answer';
import { inSlots, type Product } from '../catalogue/sampleProducts';
import type { Customer } from '../customers/sampleCustomers';
import { GRADE } from '../product/measureSize';

const MEDIUM = 2;
const hangsFromWaist = inSlots('半裙 短裤 裤子');
const isCutLoose = inSlots('汉服');

/** Each as she tells it, and the most of it that a size fits. */
const GIRTHS = [
  ['胸围', 'bust_size_number', 'bust_max_tolerance'],
  ['腰围', 'waist_size', 'waist_max_tolerance'],
  ['臀围', 'hip_size_inches', 'hips_max_tolerance'],
] as const;

/** As she says or weighs. Whoever tells nothing is given M. */
function usualStepOf({ pant_size, top_size, weight }: Answer<'Style'>, product: Product): number {
  const ofTrousers = PANT_SIZES.findIndex(({ type }) => type === pant_size);
  if (hangsFromWaist(product) && ofTrousers >= 0) return ofTrousers;
  const ofTops = TOP_SIZES_ABBR.findIndex(({ type }) => type === top_size);
  if (ofTops >= 0) return ofTops;
  return weight ? clamp(Math.round((weight - 42) / 5), 0, TOP_SIZES_ABBR.length - 1) : MEDIUM;
}

/** Until she has measured her bust, her bra tells it, as it does in the size table. */
function girthsOf({ bra_size, cup_size, ...style }: Answer<'Style'>) {
  const bust_size_number = style.bust_size_number || COUNT_BUST_SIZE(bra_size, cup_size);
  return { ...style, bust_size_number };
}

/**
 * By the size table: the smallest size that holds her, counted from XS, and the part that asks for it.
 * Until she has told the first part, her usual size stands in for it.
 */
function findFit(customer: Customer | null, product: Product) {
  const style = girthsOf(customer?.style ?? {});
  const sizes = product.product_sizes;
  const usual = sizes.length > 1 ? usualStepOf(style, product) : 0;
  const parts = GIRTHS.filter(([, , most]) => sizes[0]?.[most]).map(([part, hers, most], place) => {
    const girth = style[hers];
    if (!girth) return { part, step: place > 0 ? 0 : usual };
    const held = sizes.findIndex((size) => girth <= (size[most] ?? 0));
    const tooWide = girth - (sizes.at(-1)?.[most] ?? 0);
    return { part, step: held >= 0 ? held : sizes.length - 1 + Math.ceil(tooWide / GRADE) };
  });
  return maxBy(parts, 'step') ?? { part: '', step: 0 };
}

/** None when even the largest is too small. */
export const recommendSize = (customer: Customer | null, product: Product) =>
  product.product_sizes[findFit(customer, product).step];

function describeFit(stepsTooLarge: number, part: string) {
  if (stepsTooLarge === 0) return `${part}合身`;
  if (stepsTooLarge > 0) return stepsTooLarge === 1 ? `${part}略宽松` : `${part}偏大，可能不合身`;
  return stepsTooLarge === -1 ? `${part}略紧` : `${part}偏小，可能穿不下`;
}

export function describeSizes(
  customer: Customer | null,
  product: Product,
): Answer<'RealtimeProductRecommendedSizeAndProductSizes'> {
  const { part, step: hers } = findFit(customer, product);
  const isClothing = product.type === 'Clothing';
  return {
    recommended_size: isClothing ? recommendSize(customer, product)?.size : null,
    recommended_message: isCutLoose(product) ? '汉服版型宽松，按平时的尺码选择即可' : null,
    product_sizes: product.product_sizes.map(({ id, size }, step) => ({
      id,
      size,
      realtime_fit_message: isClothing ? describeFit(step - hers, part) : null,
    })),
  };
}
