/*
 * Chooses what stands in place of an empty grid. The loader's status comes first, and the search's
 * offer counts only once there is an answer. As an observer, it moves on by itself when the status
 * changes.
 */
import { observer } from 'mobx-react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { PagedLoader } from '@/common/paging/PagedLoader';
import { EmptyProduct } from '@/common/products/list/EmptyProduct';
import { colors, radius } from '@/common/theme';
import { Awaited } from '@/common/ui/layers/Awaited';
import { Text } from '@/common/ui/text/Text';
import type { Search } from './Search';

interface Props extends Pick<Search, 'offer'> {
  /**
   * Nothing here reads askAgain. It is picked because the list is handed to Awaited as its answer.
   */
  list: Pick<PagedLoader<unknown>, 'status' | 'askAgain' | 'filtersRefresh'>;
}

/** What an empty grid shows: no answer yet, too many chips, or a keyword that matches nothing. */
export const NoResults = observer(({ offer, list }: Props) => {
  // The status has to be tested before the offer: while the first answer is awaited, a missing
  // offer would otherwise read as a keyword without matches.
  if (list.status === 'failing') return <Awaited answer={list} />;
  if (list.status === 'asking') {
    return list.filtersRefresh ? null : (
      <View style={styles.loading}>
        <ActivityIndicator size="large" color={colors.white} />
        <Text style={styles.loadingText}>正在加载</Text>
      </View>
    );
  }
  if (offer) return <EmptyProduct />;
  return (
    <View style={styles.nothing}>
      <Text style={styles.title}>没有找到相关的单品</Text>
      <Text style={styles.hint}>试试更换搜索的词语</Text>
    </View>
  );
});

/**
 * The loading box lets touches through to what lies beneath it. It starts at the same 160 as the
 * message that may follow it.
 */
const styles = StyleSheet.create({
  loading: {
    width: 98,
    height: 98,
    marginTop: 160,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderRadius: radius.large,
    backgroundColor: colors.dim,
    pointerEvents: 'none',
  },
  loadingText: { fontSize: 13, color: colors.white },
  nothing: { marginTop: 160, alignItems: 'center', gap: 8 },
  title: { fontSize: 15, color: colors.textSoft },
  hint: { fontSize: 13, color: colors.textFaint },
});
