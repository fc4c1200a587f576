import compact from 'lodash/compact';
import type { Product } from '../catalogue/sampleProducts';
import { findProduct, inOtherColors } from '../catalogue/sampleProducts';

/** The products of a gift are its colours. */
function gift(id: string, title: string, products: (Product | undefined)[]) {
  return {
    incentive_item: { __typename: 'ProductSpu' as const, id, title, products: compact(products) },
  };
}

/** The plans that an order of this sum is offered. Of the second one's gifts the last is gone. */
export const giftPlansFor = (sum: number) => [
  {
    id: '61',
    slug: '满500元可领',
    join_state: sum >= 500,
    incentives: [gift('601', '真丝衬衣', [findProduct('102'), ...inOtherColors('102', 2)])],
  },
  {
    id: '62',
    slug: '满1500元可领',
    join_state: sum >= 1500,
    incentives: [
      gift('602', '百褶半裙', [findProduct('104'), ...inOtherColors('104', 1)]),
      gift('603', '羊毛围巾', [findProduct('116')]),
      gift('604', '牛仔短外套', [findProduct('118')]),
    ],
  },
];

export function getGiftHint(sum: number) {
  const next = [500, 1500].find((least) => sum < least);
  if (!next) return '已满足全部赠品条件，可任选1件';
  return `再买${next - sum}元，可领${sum < 500 ? '' : '更多'}赠品`;
}
