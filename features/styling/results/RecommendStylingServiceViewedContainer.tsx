/*
 * Shows the viewed results once the service has answered and the store holds a run, and otherwise
 * a titled screen with the state of the answer.
 */
import { observer } from 'mobx-react';
import { Awaited } from '@/common/ui/layers/Awaited';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { rootStores } from '@/stores';
import { useStylingService } from '../useStylingService';
import { ViewedResults } from './viewed/ViewedResults';

/** The results that she has watched. */
export default observer(function RecommendStylingServiceViewedContainer() {
  const answer = useStylingService();
  const run = rootStores.recommendServiceStore.recommendStylingService;
  if (answer.found && run) return <ViewedResults run={run} />;
  // An answer may be found while the store has no run; that case is passed on as missing.
  return (
    <TitledScreen hasBottomLine={false}>
      <Awaited answer={answer.found ? { ...answer, status: 'missing' } : answer} />
    </TitledScreen>
  );
});
