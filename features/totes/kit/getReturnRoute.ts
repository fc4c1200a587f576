import type { Maybe } from '@/stores/records';

interface RatedTote {
  tote_rating?: Maybe<object>;
  perfect_closets?: Maybe<readonly unknown[]>;
  skip_perfect_closet?: Maybe<boolean>;
}

/** The next step of a tote's return: she rates it, picks what she loved, then books. */
export function getReturnRoute(tote: RatedTote) {
  if (!tote.tote_rating) return 'RateTote';
  const hasPicked = tote.perfect_closets?.length || tote.skip_perfect_closet;
  return hasPicked ? 'ToteReturn' : 'SatisfiedProduct';
}
