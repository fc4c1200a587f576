import type { Area } from '../core/Area';
import { type Paging, pageOf } from '../core/pageOf';
import { customerRecords } from './customers';
import type { Customer } from './sampleCustomers';
import { findProduct } from './sampleProducts';

const closetIdsOf = customerRecords(({ kind }) =>
  kind === 'registered' ? [] : ['103', '107', '113'],
);

export const closet: Area = {
  resolvers: {
    Customer: {
      closet: (customer: Customer, { filters }: { filters?: Paging | null }) =>
        pageOf(closetIdsOf(customer), filters ?? {}).map(findProduct),
    },
  },
};
