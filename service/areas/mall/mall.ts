/*
 * Lets a signed-in customer read and change her mall cart. Each mutation passes its input to a
 * function that either alters the cart or returns a refusal code, and `change` turns that outcome
 * into the answer. Products taken off sale by the action show up as `disabled`.
 */
import type { Area } from '../../core/Area';
import type { Product } from '../catalogue/sampleProducts';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn } from '../customers/sessions';
import {
  addLine,
  isOffSale,
  MALL_REFUSALS,
  type MallRefusal,
  mallCartOf,
  mallCartSeed,
  offSaleOf,
  removeLines,
  replaceLine,
} from './mallCart';

interface Input {
  product_size_id?: string;
  product_size_ids?: string[];
  old_product_size_ids?: string[];
  new_product_size_ids?: string[];
}

const change = (make: (customer: Customer, input: Input) => MallRefusal) =>
  forSignedIn((customer, { input }: { input: Input }) => {
    // The change has to run before the cart is read, so that the answer shows its result. A
    // refusal such as 'error_sold_out' becomes one entry in `errors`, and nothing is thrown.
    const error_code = make(customer, input);
    return {
      errors: error_code ? [{ error_code, message: MALL_REFUSALS[error_code] }] : [],
      mall_cart: mallCartOf(customer),
    };
  });

export const mall: Area = {
  flags: [mallCartSeed],

  resolvers: {
    Query: { mall_cart: forSignedIn(mallCartOf) },
    Product: { disabled: (product: Product, _args, { world }) => isOffSale(world, product) },
    Mutation: {
      AddToMallCart: change((customer, input) => addLine(customer, input.product_size_id)),
      ReplaceForMallCart: change((customer, { old_product_size_ids, new_product_size_ids }) =>
        replaceLine(customer, old_product_size_ids?.[0], new_product_size_ids?.[0]),
      ),
      RemoveFromMallCart: change((customer, input) =>
        removeLines(customer, input.product_size_ids ?? []),
      ),
    },
  },

  actions: {
    takeOffSale: (world, { productId }) => offSaleOf(world).add(String(productId)),
  },
};
