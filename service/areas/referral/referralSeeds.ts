import { seedFlag } from '../../core/World';
import { worldOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';

/** How many entries each of the member's lists has. */
export const referralLists = seedFlag<'few' | number>('referralLists', ['few', 0, 19, 20, 45]);
/** The member's level as a salesman. */
export const salesmanSeed = seedFlag('salesman', [
  'gold',
  'platinum',
  'diamond',
  'inactive',
  'none',
]);
export const ownSalesCode = seedFlag('ownSalesCode', [true, false]);
/** "needsFriend": refused until a friend of hers has bought a plan. */
export const salesmanApplication = seedFlag('salesmanApplication', ['accepted', 'needsFriend']);

export const startsAsSalesman = (customer: Customer) =>
  customer.kind === 'member' && salesmanSeed.of(worldOf(customer)) !== 'none';

/** The length of one of her sample lists. Only the member has any. */
export function sampleCount(customer: Customer, few: number) {
  const length = customer.kind === 'member' ? referralLists.of(worldOf(customer)) : 0;
  return length === 'few' ? few : length;
}
