import { reaction } from 'mobx';
import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { useEvent } from '@/common/events/useEvent';
import { loadCurrentTotes } from '@/common/loaders/loadCurrentTotes';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { Maybe } from '@/stores/records';
import { CurrentToteCard } from '../current/card/CurrentToteCard';
import { useToteActions } from '../current/useToteActions';
import { PastTotesSection } from '../history/PastTotesSection';
import { ToteEmpty } from '../parts/ToteEmpty';
import { hasErrors, ToteStateTips } from '../tips/ToteStateTips';
import { useToteOverview } from './useToteOverview';
import { WaitingTotes } from './WaitingTotes';

interface Props {
  onCurrentTotes(totes: readonly CurrentTote[]): void;
  takeRenewalQuiz(): Maybe<string>;
}

/** The tips, her current totes, and the latest past one. */
export const ToteOverviewView = observer(({ onCurrentTotes, ...context }: Props) => {
  const { totesStore } = rootStores;
  const { currentTotes, tips, pastTotes, fromPrices, loadTips, loadPastTotes } = useToteOverview();
  const actions = useToteActions({ ...context, currentTotes: currentTotes ?? [] });

  function loadOthers() {
    loadTips();
    loadPastTotes();
  }
  useEffect(() => {
    loadOthers();
    loadCurrentTotes();
  }, []);
  useEvent('totesChanged', loadOthers);
  useEvent('garmentRated', ({ toteId }) => {
    if (pastTotes[0]?.id === toteId) loadPastTotes();
  });

  const tellNewTotes = useLatest(onCurrentTotes);
  useEffect(
    () =>
      reaction(
        () => totesStore.current_totes,
        (totes) => totes && tellNewTotes.current(totes),
      ),
    [totesStore, tellNewTotes],
  );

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
