/*
 * Makes sure that a return screen gets a tote record with enough detail before its children
 * render. A given record that already has `fc_address` goes straight to the children; any other is
 * looked up by id among the current totes. That answer also refreshes the shared totes store,
 * because the form inside reads from there and not from the record alone.
 */
import type { ResultOf } from 'gql.tada';
import range from 'lodash/range';
import { Fragment, type ReactNode, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_TOTES } from '@/api/groups/totes';
import { space } from '@/common/theme';
import { Awaited } from '@/common/ui/layers/Awaited';
import { GreyShape } from '@/common/ui/layers/GreyShape';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { rootStores } from '@/stores';
import type { GivenTote, ReturnedTote } from '../ReturnedTote';

interface Props {
  given: GivenTote;
  children(tote: ReturnedTote): ReactNode;
}

/** The home's cards know too little of a tote for its return, so it is looked up. */
export function WholeTote({ given, children }: Props) {
  // The cast only satisfies the types; whether the record is complete is decided by `fc_address`
  // on the next line.
  const tote = given as ReturnedTote;
  return tote.fc_address ? children(tote) : <LookedUpTote given={given}>{children}</LookedUpTote>;
}

function LookedUpTote({ given: { id }, children }: Props) {
  // Memoized on `id`, so the reader keeps its identity between renders and changes only with the
  // tote. The store is filled before the tote is returned, so the children find it up to date on
  // their first render.
  const read = useCallback(
    ({ totes }: ResultOf<typeof QUERY_TOTES>) => {
      // The form reads the free items of her newest tote there.
      if (totes) rootStores.totesStore.updateCurrentTotes(totes);
      return totes?.find((tote) => tote.id === id);
    },
    [id],
  );
  const answer = useNeededAnswer(SERVICE_TYPES.totes.QUERY_TOTES, read, { filter: 'current' });
  return answer.found ? (
    children(answer.found)
  ) : (
    <Awaited answer={answer} gone="这个衣箱已不在你手上" waiting={<WaitingForm />} />
  );
}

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
