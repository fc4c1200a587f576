import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { Maybe, Member } from '@/stores/records';

/** A tote as any opener of the return holds it. Only the Totes tab has the whole record. */
export interface GivenTote {
  id: Maybe<number>;
}

/** The tote that the return works on: a current tote, or as much of one as was given. */
export type ReturnedTote = Partial<CurrentTote> & Pick<CurrentTote, 'id'>;

export type ToteProduct = Member<CurrentTote, 'tote_products'>;
