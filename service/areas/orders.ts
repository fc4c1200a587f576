import type { Answer } from '../core/Answer';
import type { Area } from '../core/Area';
import { timeIn } from '../core/dates';
import { type Paging, pageOf } from '../core/pageOf';
import { records, seedFlag } from '../core/World';
import { customersOf } from './customers';
import { inSampleSize } from './sampleProducts';
import { forSignedIn } from './sessions';

type Order = Answer<'Order'> & { customerId: string; type: 'ToteTransaction' | 'MallOrder' };

interface OrderFilter extends Paging {
  order_type?: Order['type'];
  needs_payment?: boolean | null;
}

/** The sample member has kept a garment of her last tote and not yet paid for it. */
const unpaidOrder = seedFlag('unpaidOrder', [false, true]);

function keptGarmentOrder(customerId: string): Order {
  const { product, product_size } = inSampleSize('104');
  const amount = product.member_price;
  const line: Answer<'ProductLineItem'> = {
    __typename: 'ProductLineItem',
    product,
    size: product_size?.size,
    amount,
    is_gift: false,
  };
  return {
    id: '5001',
    customerId,
    type: 'ToteTransaction',
    successful: false,
    created_at: timeIn(-2),
    summary: { subtotal: amount, total_amount: amount, purchase_credit: 0 },
    line_items: [line],
    tote: { id: 3006, state: 'complete', tote_products: [{ id: 30061, product }] },
  };
}

const ordersOf = records((world) =>
  customersOf(world)
    .filter(({ kind }) => kind === 'member' && unpaidOrder.of(world))
    .map(({ id }) => keptGarmentOrder(id)),
);

export const orders: Area = {
  flags: [unpaidOrder],

  resolvers: {
    Query: {
      orders: forSignedIn(
        (customer, { order_type, needs_payment, ...paging }: OrderFilter, world) => {
          const matching = ordersOf(world)
            .filter((order) => order.customerId === customer.id)
            .filter((order) => !order_type || order.type === order_type)
            .filter((order) => needs_payment == null || needs_payment === !order.successful);
          return pageOf(matching, paging);
        },
      ),
    },
  },
};
