import compact from 'lodash/compact';
import union from 'lodash/union';
import without from 'lodash/without';
import type { Area } from '../core/Area';
import { customerRecords } from './customers';
import type { ListArguments } from './listing/ListArguments';
import { listProducts } from './listing/listProducts';
import type { Customer } from './sampleCustomers';
import { findProduct, type Product } from './sampleProducts';
import { forSignedIn } from './sessions';

export const SAMPLE_CLOSET_IDS = ['103', '107', '113'];

const productsWith = (ids: string[]) => compact(ids.map(findProduct));

const wishesOf = customerRecords(({ kind }) => ({
  products: productsWith(kind === 'registered' ? [] : SAMPLE_CLOSET_IDS),
}));

/** The latest wish first. */
export const closetOf = (customer: Customer | null) =>
  customer ? wishesOf(customer).products : [];

const changeCloset = (change: (held: Product[], named: Product[]) => Product[]) =>
  forSignedIn((customer, { input }: { input: { product_ids?: string[] | null } }) => {
    const named = productsWith(input.product_ids ?? []);
    wishesOf(customer).products = change(closetOf(customer), named);
    return { products: named };
  });

export const closet: Area = {
  resolvers: {
    Customer: {
      closet: (customer: Customer, args: ListArguments, request) =>
        listProducts(closetOf(customer), args, request),
    },
    Mutation: {
      AddToCloset: changeCloset((held, named) => union(named, held)),
      RemoveFromCloset: changeCloset((held, named) => without(held, ...named)),
    },
  },
};
