import union from 'lodash/union';
import { seedFlag } from '../../core/World';
import { type Product, products } from '../catalogue/sampleProducts';
import { customerRecords } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { oneOfEachState } from './oneOfEachState';

export const perfectScoreCount = seedFlag('perfectScores', [8, 0, 25]);

const scoresOf = customerRecords(({ kind }, world) => {
  const count = kind === 'registered' ? 0 : perfectScoreCount.of(world);
  return { products: union(oneOfEachState, products.slice(30)).slice(0, count) };
});

/** What she wore and gave full marks, the latest first. */
export const perfectScoresOf = (customer: Customer | null) =>
  customer ? scoresOf(customer).products : [];

export function addPerfectScores(customer: Customer, added: Product[]) {
  scoresOf(customer).products = union(added, perfectScoresOf(customer));
}
