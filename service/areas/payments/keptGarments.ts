import type { Area } from '../../core/Area';
import { timeIn } from '../../core/dates';
import { seedFlag } from '../../core/World';
import { inSampleSize } from '../sampleProducts';
import { addOrder, orderSeeds } from './orders';
import { reckon } from './reckon';

/** The sample member has kept a garment of her last tote and not yet paid for it. */
const unpaidOrder = seedFlag('unpaidOrder', [false, true]);

orderSeeds.push((customer, world) => {
  if (customer.kind !== 'member' || !unpaidOrder.of(world)) return;
  const { product, product_size } = inSampleSize('104');
  const amount = product.member_price ?? 0;
  const line = { __typename: 'ProductLineItem', product, size: product_size?.size, amount };
  addOrder(customer, {
    subject: '购买衣箱商品',
    type: 'ToteTransaction',
    isOwed: true,
    bill: reckon({ subtotal: amount }),
    fields: {
      id: '5001',
      created_at: timeIn(-2),
      line_items: [line],
      tote: { id: 3006, state: 'complete', tote_products: [{ id: 30061, product }] },
    },
  });
});

export const keptGarments: Area = { flags: [unpaidOrder] };
