import type { Maybe } from '@/stores/records';

/** As she reads of them elsewhere, such as "米色风衣等2件". */
export const nameGoods = (count: number, first: Maybe<string>) =>
  `${first ?? '商品'}${count > 1 ? `等${count}件` : ''}`;
