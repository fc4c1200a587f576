import type { ResultOf } from 'gql.tada';
import range from 'lodash/range';
import { observer } from 'mobx-react';
import { Fragment, type ReactNode, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_TOTES } from '@/api/groups/totes';
import { GONE_TOTE } from '@/common/loaders/isDoneInTote';
import { space } from '@/common/theme';
import { Awaited } from '@/common/ui/layers/Awaited';
import { GreyShape } from '@/common/ui/layers/GreyShape';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { useReturn } from '@/common/useReturn';
import { rootStores } from '@/stores';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { Maybe } from '@/stores/records';

interface Props {
  id: Maybe<number>;
  /** For a screen that draws its own bar once it has its tote. */
  title?: string;
  children(tote: CurrentTote): ReactNode;
}

/**
 * For a screen about a tote that she has, or that is on its way. It draws what is known, and asks how
 * the tote stands now: she may have done something with it on another phone.
 */
export const WholeTote = observer(function WholeTote({ id, title, children }: Props) {
  const { totesStore } = rootStores;
  const isMeant = useCallback((tote: CurrentTote) => tote.id === id, [id]);
  const read = useCallback(
    ({ totes }: ResultOf<typeof QUERY_TOTES>) => {
      if (totes) totesStore.updateCurrentTotes(totes);
      return totes?.find(isMeant);
    },
    [totesStore, isMeant],
  );
  const answer = useNeededAnswer(SERVICE_TYPES.totes.QUERY_TOTES, read, { filter: 'current' });
  useReturn(answer.askAgain);
  const tote = totesStore.current_totes?.find(isMeant);
  if (tote) return children(tote);

  // It was there, and has gone back since.
  const search = answer.found ? { ...answer, status: 'missing' as const } : answer;
  const waiting = <Awaited answer={search} gone={GONE_TOTE} waiting={<WaitingForm />} />;
  return title ? <TitledScreen title={title}>{waiting}</TitledScreen> : waiting;
});

const WaitingForm = () => (
  <View role="progressbar" aria-label="加载中" style={styles.form}>
    {range(3).map((part) => (
      <Fragment key={part}>
        <GreyShape style={styles.title} />
        <GreyShape style={styles.part} />
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  form: { gap: space.medium, padding: space.medium },
  title: { width: 120, height: 20 },
  part: { height: 120 },
});
