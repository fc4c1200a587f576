import type { ResultOf } from 'gql.tada';
import { type ReactNode, useCallback } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_TOTES } from '@/api/groups/totes';
import { Awaited } from '@/common/ui/layers/Awaited';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { rootStores } from '@/stores';
import type { GivenTote, ReturnedTote } from '../ReturnedTote';

interface Props {
  given: GivenTote;
  children(tote: ReturnedTote): ReactNode;
}

/** The home's cards know too little of a tote for its return, so it is looked up. */
export function WholeTote({ given, children }: Props) {
  const tote = given as ReturnedTote;
  return tote.fc_address ? children(tote) : <LookedUpTote given={given}>{children}</LookedUpTote>;
}

function LookedUpTote({ given: { id }, children }: Props) {
  const read = useCallback(
    ({ totes }: ResultOf<typeof QUERY_TOTES>) => {
      // The form reads the free items of her newest tote there.
      rootStores.totesStore.updateCurrentTotes(totes);
      return totes?.find((tote) => tote.id === id);
    },
    [id],
  );
  const answer = useNeededAnswer(SERVICE_TYPES.totes.QUERY_TOTES, read, { filter: 'current' });
  return answer.found ? (
    children(answer.found)
  ) : (
    <Awaited answer={answer} gone="这个衣箱已不在你手上" />
  );
}
