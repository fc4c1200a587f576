import { reaction } from 'mobx';
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { useEvent } from '@/common/events/useEvent';
import { loadCurrentTotes } from '@/common/loaders/loadCurrentTotes';
import { LatestAnswer } from '@/common/requests/LatestAnswer';
import { Awaited } from '@/common/ui/layers/Awaited';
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

/** As long as any screen tries before it tells of a failure. */
const PATIENCE_MS = 3000;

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
  const [isLate, setIsLate] = useState(false);
  const [latestWait] = useState(() => new LatestAnswer());
  // Tips that came after her totes would push them down.
  const isKnown = !!currentTotes && (tips !== undefined || isLate);
  const status = isKnown ? 'found' : isLate ? 'failing' : 'asking';

  function load() {
    // After an order she waits anew.
    if (!totesStore.current_totes) setIsLate(false);
    const patience = new Promise((resolve) => setTimeout(resolve, PATIENCE_MS));
    // The load ends with its first round, and goes on asking by itself.
    latestWait.of(Promise.all([loadCurrentTotes(), patience])).then(() => setIsLate(true));
  }
  function loadAll() {
    loadOthers();
    load();
  }
  useEffect(loadAll, []);
  useEvent('totesChanged', loadAll);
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

  const previous = currentTotes?.[1];
  if (status === 'asking') return <WaitingTotes />;
  return (
    <>
      <ToteStateTips
        tips={tips}
        returnPreTote={() => previous && actions.returnPreTote(previous)}
      />
      {status === 'failing' && <Awaited answer={{ status, askAgain: load }} />}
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
