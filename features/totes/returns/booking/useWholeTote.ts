import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { queryInBackground } from '@/common/requests/queryInBackground';
import { rootStores } from '@/stores';
import type { GivenTote, ReturnedTote } from '../ReturnedTote';

/**
 * The home's cards know too little of a tote for its return, so it is looked up among her current
 * ones. Undefined until then; where that fails, the given record has to do.
 */
export function useWholeTote(givenTote: GivenTote): ReturnedTote | undefined {
  const [given] = useState(givenTote as ReturnedTote);
  const [tote, setTote] = useState(given.fc_address ? given : undefined);

  useEffect(() => {
    if (given.fc_address) return;
    queryInBackground(
      SERVICE_TYPES.totes.QUERY_TOTES,
      { filter: 'current' },
      ({ totes }) => {
        rootStores.totesStore.updateCurrentTotes(totes);
        setTote(totes?.find(({ id }) => id === given.id) ?? given);
      },
      () => setTote(given),
    );
  }, [given]);
  return tote;
}
