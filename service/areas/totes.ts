import type { Answer } from '../core/Answer';
import type { Area } from '../core/Area';
import { timeIn } from '../core/dates';
import { type Paging, pageOf } from '../core/pageOf';
import { customerRecords } from './customers';
import { inSampleSize } from './sampleProducts';
import { forSignedIn } from './sessions';

const deliveredTote = (): Answer<'Tote'> => ({
  id: 3007,
  state: 'delivered',
  current_tote: true,
  rateable: true,
  customer_nth_tote: 6,
  locked_at: timeIn(-6),
  shipped_at: timeIn(-5),
  delivered_at: timeIn(-3),
  tote_products: ['101', '102', '113'].map((id, index) => ({
    id: 30071 + index,
    ...inSampleSize(id),
  })),
});

const currentTotesOf = customerRecords(({ kind }) => (kind === 'member' ? [deliveredTote()] : []));

export const totes: Area = {
  resolvers: {
    Query: {
      // Past totes aren't kept, so only these filters find any.
      totes: forSignedIn(
        (customer, { filter = 'current', ...paging }: Paging & { filter?: string }) =>
          ['current', 'delivered'].includes(filter) ? pageOf(currentTotesOf(customer), paging) : [],
      ),
    },
  },
};
