import type { Maybe } from '@/stores/records';
import type { PlacedTote } from './OrderParams';

/**
 * She has ordered since her newest tote was `before`. An answer that lacked it says nothing of a later one,
 * unless that is her first.
 */
export const isNewTote = (newest: Maybe<PlacedTote>, before: Maybe<number>): boolean =>
  before == null ? !!newest?.is_first_tote : !!newest && newest.id !== before;
