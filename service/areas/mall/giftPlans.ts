import compact from 'lodash/compact';
import type { Product } from '../sampleProducts';
import { findProduct, inOtherColors } from '../sampleProducts';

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
    slug: 'gift_over_500',
    join_state: sum >= 500,
    incentives: [gift('601', '真丝衬衣', [findProduct('102'), ...inOtherColors('102', 2)])],
  },
  {
    id: '62',
    slug: 'gift_over_1500',
    join_state: sum >= 1500,
    incentives: [
      gift('602', '百褶半裙', [findProduct('104'), ...inOtherColors('104', 1)]),
      gift('603', '羊毛围巾', [findProduct('116')]),
      gift('604', '牛仔短外套', [findProduct('118')]),
    ],
  },
];
