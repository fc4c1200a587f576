import type { FastifyRequest } from 'fastify';
import { pageOf } from '../../core/pageOf';
import type { Product } from '../catalogue/sampleProducts';
import { signedIn } from '../customers/sessions';
import { filterProducts } from './filterProducts';
import type { ListArguments } from './ListArguments';
import { sortProducts } from './sortProducts';

/** The asked page of those among the products that pass the filters, in the asked order. */
export function listProducts(products: Product[], args: ListArguments, request: FastifyRequest) {
  const customer = signedIn(request);
  const found = filterProducts(products, args, customer);
  return pageOf(sortProducts(found, args, customer), args.filters ?? {});
}
