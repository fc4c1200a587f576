import type { ResultOf } from 'gql.tada';
import { useLayoutEffect } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { SALESMAN } from '@/api/groups/salesman';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { rootStores } from '@/stores';

/** The rules' addresses come with the record, also for somebody who is no salesman. */
function readRecord(answer: ResultOf<typeof SALESMAN>) {
  const { web_page_url: rulePages } = answer;
  return rulePages && { answer, rulePages };
}

/** Keeps her stored record up to date while the centre is open. */
export function useSalesman() {
  const answer = useNeededAnswer(SERVICE_TYPES.salesman.SALESMAN, readRecord);
  const { found } = answer;
  // Before it is drawn: without a stored record she would read that she is none.
  useLayoutEffect(() => {
    if (!found) return;
    rootStores.salesmanStore.updateSalesman(found.answer);
  }, [found]);
  return answer;
}
