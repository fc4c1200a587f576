/** What most paged lists show while they are empty, at their end, and while they reload. */
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { PagedLoader } from '../../paging/PagedLoader';
import { Awaited } from '../../ui/layers/Awaited';
import { LoadingLayer } from '../../ui/layers/LoadingLayer';
import { useIsAfter } from '../../useIsAfter';
import { AllLoadedFooter } from './AllLoadedFooter';
import { EmptyProduct } from './EmptyProduct';
import { WaitingProducts } from './WaitingProducts';

interface Props {
  list: Pick<PagedLoader<unknown>, 'items' | 'isMore' | 'filtersRefresh'>;
  style?: StyleProp<ViewStyle>;
}

interface EmptyProps extends Props {
  list: Props['list'] & Pick<PagedLoader<unknown>, 'isAnswered' | 'status' | 'askAgain'>;
  /** What she reads when there is no such list. */
  gone?: string;
  /** For a list of anything but products. */
  waiting?: ReactNode;
}

/** Only an answered list is called empty. */
export const ListEmpty = observer((props: EmptyProps) => {
  const { list, style, gone, waiting = <WaitingProducts /> } = props;
  if (list.isAnswered) return <EmptyProduct style={style} />;
  return (
    <Awaited
      answer={list}
      gone={gone}
      waiting={list.filtersRefresh ? null : waiting}
      style={style}
    />
  );
});

export const ListFooter = observer(({ list: { items, isMore, filtersRefresh }, style }: Props) =>
  items.length > 4 ? (
    <AllLoadedFooter isMore={isMore} filtersRefresh={filtersRefresh} style={style} />
  ) : null,
);

/** A reload is seldom so late that what stands there needs to be dimmed. */
const PATIENCE_MS = 500;

function ReloadLayer() {
  const isLate = useIsAfter(PATIENCE_MS);
  return <LoadingLayer style={[styles.untouchable, isLate && styles.veil]} />;
}

/** Lies over the screen and lets touches through. */
export const ReloadSpinner = observer(({ list }: Props) =>
  list.filtersRefresh ? <ReloadLayer /> : null,
);

const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  veil: { backgroundColor: 'rgba(255,255,255,0.6)' },
});
