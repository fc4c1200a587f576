import compact from 'lodash/compact';
import union from 'lodash/union';
import without from 'lodash/without';
import type { Area } from '../../core/Area';
import { seedFlag, type World } from '../../core/World';
import { findProduct, largeCatalogue, type Product, products } from '../catalogue/sampleProducts';
import { customerRecords } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn } from '../customers/sessions';
import type { ListArguments } from '../listing/ListArguments';
import { listProducts } from '../listing/listProducts';
import { oneOfEachState } from './oneOfEachState';

export const SAMPLE_CLOSET_IDS = ['103', '107', '113'];

const productsWith = (ids: string[]) => compact(ids.map(findProduct));

const closetSize = seedFlag('closet', [null, 0, 5, 60, 1000]);

function sampleWishes(world: World) {
  const size = closetSize.of(world);
  if (size === null) return productsWith(SAMPLE_CLOSET_IDS);
  return union(oneOfEachState, size > products.length ? largeCatalogue() : products).slice(0, size);
}

const wishesOf = customerRecords(({ kind }, world) => ({
  products: kind === 'registered' ? [] : sampleWishes(world),
}));

/** The latest wish first. */
export const closetOf = (customer: Customer | null) =>
  customer ? wishesOf(customer).products : [];

export function addWish(customer: Customer, product: Product) {
  wishesOf(customer).products = union([product], closetOf(customer));
}

export function removeWish(customer: Customer, product: Product) {
  wishesOf(customer).products = without(closetOf(customer), product);
}

const changeCloset = (change: (held: Product[], named: Product[]) => Product[]) =>
  forSignedIn((customer, { input }: { input: { product_ids?: string[] | null } }) => {
    const named = productsWith(input.product_ids ?? []);
    wishesOf(customer).products = change(closetOf(customer), named);
    return { products: named };
  });

export const closet: Area = {
  flags: [closetSize],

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
