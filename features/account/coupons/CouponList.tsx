/*
 * Scrolls wallet entries that the caller draws through `renderEntry`, with a shared view for an
 * empty list.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { colors, space } from '@/common/theme';
import { CouponEmptyView } from '@/features/payments/kit/coupons/CouponEmptyView';
import { toEntryKey, type WalletEntry } from './WalletEntry';

interface Props {
  entries: readonly WalletEntry[];
  renderEntry(entry: WalletEntry): ReactElement;
}

export function CouponList({ entries, renderEntry }: Props) {
  return (
    <FlatList
      data={entries}
      keyExtractor={toEntryKey}
      renderItem={({ item }) => renderEntry(item)}
      ListEmptyComponent={<CouponEmptyView />}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * `flexGrow` stretches short content to the height of the list, which gives the empty view the
 * whole area.
 */
const styles = StyleSheet.create({
  list: { backgroundColor: colors.wash },
  content: { flexGrow: 1, paddingBottom: space.medium },
});
