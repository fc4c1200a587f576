import type { StylingService } from '@/stores/catalogue/RecommendServiceStore';
import type { Maybe, Member } from '@/stores/records';

export type StylingProduct = Member<StylingService, 'recommend_styling_products'>;
export type Look = Member<StylingProduct, 'recommend_styling_product_units'>;
/** A garment as a piece of one look. */
export type KeepUnit = Member<Look, 'visual_keep_unit'>;

/** A recommended product, a look, and the closing page. */
export const ResultPageType = { SKU: 1, VKU: 2, FINISHED: 3 } as const;
const { SKU, VKU, FINISHED } = ResultPageType;

/** `index` is the place of the product, `number` that of a look among the product's looks. */
export type ResultPage =
  | { type: typeof SKU; index: number; data: StylingProduct }
  | { type: typeof VKU; index: number; data: Look; number: number }
  | { type: typeof FINISHED; index: number };

export interface PageChoice {
  id: string | null;
  type: typeof SKU | typeof VKU;
}

/** A product's own page, and how many looks follow it. */
export interface Stretch {
  start: number;
  count: number;
}

export const getResultPages = (products: readonly StylingProduct[]): ResultPage[] => [
  ...products.flatMap((data, index): ResultPage[] => [
    { type: SKU, index, data },
    ...(data.recommend_styling_product_units ?? []).map(
      (look, number): ResultPage => ({ type: VKU, index, data: look, number }),
    ),
  ]),
  { type: FINISHED, index: products.length },
];

/** One for each product, and a last one for the closing page. */
export function getStretches(pages: readonly ResultPage[]): Stretch[] {
  return pages.flatMap((page, start) => {
    if (page.type === VKU) return [];
    return {
      start,
      count: page.type === SKU ? (page.data.recommend_styling_product_units?.length ?? 0) : 0,
    };
  });
}

/** The first page, unless another is chosen and there. */
export function getInitialIndex(pages: readonly ResultPage[], choice: Maybe<PageChoice>) {
  const isChosen = (page: ResultPage) =>
    page.type !== FINISHED && page.type === choice?.type && page.data.id === choice.id;
  return Math.max(0, pages.findIndex(isChosen));
}

/** A swipe may end a fraction of a point short of its page. */
export const getRestingIndex = (offset: number, width: number) =>
  Math.max(0, Math.floor((offset + 1) / width));

/** Whether any page of the stretch lies within one page of this one. */
export const isStretchNear = ({ start, count }: Stretch, index: number) =>
  index >= start - 1 && index <= start + count + 1;
