/*
 * Answers `mall_cart` for signed-in customers: a member's cart has one line, made from '105' in
 * its sample size, and a customer of another kind gets an empty list.
 */
import type { Answer } from '../core/Answer';
import type { Area } from '../core/Area';
import { customerRecords } from './customers';
import { inSampleSize } from './sampleProducts';
import { forSignedIn } from './sessions';

const cartOf = customerRecords(
  ({ kind }): Answer<'MallCart'> => ({
    cart_items: (kind === 'member' ? ['105'] : []).map(inSampleSize).map((item) => ({
      ...item,
      id: item.product_size?.id,
      origin_price: item.product.member_price,
    })),
  }),
);

export const mall: Area = {
  resolvers: { Query: { mall_cart: forSignedIn(cartOf) } },
};
