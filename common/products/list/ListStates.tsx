/** What most paged lists show while they are empty, at their end, and while they reload. */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LoadingLayer } from '../../ui/layers/LoadingLayer';
import { Spinner } from '../../ui/motion/Spinner';
import { AllLoadedFooter } from './AllLoadedFooter';
import { EmptyProduct } from './EmptyProduct';

interface Props {
  list: { items: readonly unknown[]; isMore: boolean; filtersRefresh: boolean };
  style?: StyleProp<ViewStyle>;
}

export const ListEmpty = observer(({ list, style }: Props) => {
  if (!list.isMore || list.filtersRefresh) return <EmptyProduct style={style} />;
  return (
    <View style={[styles.waiting, style]}>
      <Spinner />
    </View>
  );
});

/** For a list whose spinner stops when the first page has failed. */
export const ListEmptyUnlessFailed = observer(
  ({ list }: { list: Props['list'] & { isLoading: boolean } }) =>
    list.isMore && !list.isLoading ? null : <ListEmpty list={list} />,
);

export const ListFooter = observer(({ list: { items, isMore, filtersRefresh }, style }: Props) =>
  items.length > 4 ? (
    <AllLoadedFooter isMore={isMore} filtersRefresh={filtersRefresh} style={style} />
  ) : null,
);

/** Lies over the screen and lets touches through. */
export const ReloadSpinner = observer(({ list }: Props) =>
  list.filtersRefresh ? <LoadingLayer style={styles.untouchable} /> : null,
);

const styles = StyleSheet.create({
  waiting: { alignItems: 'center', paddingVertical: 120 },
  untouchable: { pointerEvents: 'none' },
});
