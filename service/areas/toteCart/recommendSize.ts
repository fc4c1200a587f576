import { PANT_SIZES, TOP_SIZES_ABBR } from '@/stores/style/clothingSizes';
import type { Answer } from '../../core/Answer';
import { inSlots, type Product } from '../catalogue/sampleProducts';
import type { Customer } from '../customers/sampleCustomers';

const MEDIUM = 2;
const hangsFromWaist = inSlots('半裙 短裤 裤子');
const isCutLoose = inSlots('汉服');

/** The size that she says she wears, or -1. */
function usualStepOf(style: Answer<'Style'>, product: Product): number {
  return hangsFromWaist(product)
    ? PANT_SIZES.findIndex(({ type }) => type === style.pant_size)
    : TOP_SIZES_ABBR.findIndex(({ type }) => type === style.top_size);
}

/** Counted from XS. Sizes lie 4 cm or 5 kg apart; whoever tells nothing is given M. */
function sizeStepOf(customer: Customer | null, product: Product): number {
  const style = customer?.style ?? {};
  const { waist_size, bust_size_number, weight } = style;
  const [girth, smallest] = hangsFromWaist(product) ? [waist_size, 60] : [bust_size_number, 78];
  if (girth) return Math.max(0, Math.round((girth - smallest) / 4));
  const usual = usualStepOf(style, product);
  if (usual >= 0) return usual;
  return weight ? Math.max(0, Math.round((weight - 44) / 5)) : MEDIUM;
}

/** None when even the largest is too small. */
export function recommendSize(customer: Customer | null, product: Product) {
  const sizes = product.product_sizes;
  return sizes.length === 1 ? sizes[0] : sizes[sizeStepOf(customer, product)];
}

function describeFit(stepsTooLarge: number, part: string) {
  if (stepsTooLarge === 0) return `${part}合身`;
  if (stepsTooLarge > 0) return stepsTooLarge === 1 ? `${part}略宽松` : `${part}偏大，可能不合身`;
  return stepsTooLarge === -1 ? `${part}略紧` : `${part}偏小，可能穿不下`;
}

export function describeSizes(
  customer: Customer | null,
  product: Product,
): Answer<'RealtimeProductRecommendedSizeAndProductSizes'> {
  const sizes = product.product_sizes;
  const hers = sizes.length === 1 ? 0 : sizeStepOf(customer, product);
  const part = hangsFromWaist(product) ? '腰围' : '胸围';
  const isClothing = product.type === 'Clothing';
  return {
    recommended_size: isClothing ? recommendSize(customer, product)?.size : null,
    recommended_message: isCutLoose(product) ? '汉服版型宽松，按平时的尺码选择即可' : null,
    product_sizes: sizes.map(({ id, size }, step) => ({
      id,
      size,
      realtime_fit_message: isClothing ? describeFit(step - hers, part) : null,
    })),
  };
}
