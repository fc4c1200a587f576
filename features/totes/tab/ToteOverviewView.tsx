import { observer } from 'mobx-react';
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { APP_EVENTS } from '@/common/APP_EVENTS';
import { useLoad } from '@/common/requests/useLoad';
import { useDeviceEvent } from '@/common/useDeviceEvent';
import { useLatest } from '@/platform/useLatest';
import type { Maybe } from '@/stores/records';
import { CurrentToteCard } from '../current/card/CurrentToteCard';
import { useToteActions } from '../current/useToteActions';
import { PastTotesSection } from '../history/PastTotesSection';
import { ToteEmpty } from '../parts/ToteEmpty';
import { hasErrors, ToteStateTips } from '../tips/ToteStateTips';
import { ToteOverview } from './ToteOverview';
import { WaitingTotes } from './WaitingTotes';

interface Props {
  ref: Ref<{ load(): Promise<void> }>;
  onCurrentTotes: ConstructorParameters<typeof ToteOverview>[0];
  onRefresh(): void;
  takeRenewalQuiz(): Maybe<string>;
}

/** The tips, her current totes, and the latest past one. */
export const ToteOverviewView = observer(({ ref, onCurrentTotes, ...context }: Props) => {
  const tellCurrentTotes = useLatest(onCurrentTotes);
  const [overview] = useState(() => new ToteOverview((totes) => tellCurrentTotes.current(totes)));
  const { tips, currentTotes, fromPrices, pastTotes } = overview;
  const actions = useToteActions({ ...context, currentTotes: currentTotes ?? [] });

  const load = useLoad(overview.load);

  useImperativeHandle(ref, () => ({ load }), [load]);
  useEffect(() => void load(), [load]);
  useDeviceEvent<{ tote_id: number }>(APP_EVENTS.onRefreshToteRating, ({ tote_id }) => {
    if (pastTotes[0]?.id === tote_id) overview.loadPastTotes();
  });

  return (
    <>
      <ToteStateTips tips={tips} returnPreTote={actions.returnPreTote} />
      {!currentTotes && <WaitingTotes />}
      {currentTotes?.length === 0 && !hasErrors(tips) && <ToteEmpty />}
      {currentTotes?.map((tote, place) => (
        <CurrentToteCard
          key={tote.id ?? `at ${place}`}
          tote={tote}
          actions={actions}
          fromPrices={fromPrices}
        />
      ))}
      <PastTotesSection totes={pastTotes} />
    </>
  );
});
