/*
 * Shows a customer's bonus credit, with the totals on top and the movements below. A single
 * request feeds both through the paged list: its answer supplies the items and, by way of
 * `onAnswer`, the local amounts for the header. The request function also passes the answer to the
 * customer store. Pulling the list down starts the request over.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_ME_PURCHASE_CREDIT } from '@/api/groups/me';
import { PagedFlatList } from '@/common/paging/PagedFlatList';
import { usePagedList } from '@/common/paging/usePagedList';
import { ask } from '@/common/requests/ask';
import { watchSession } from '@/common/requests/watchSession';
import { colors, fontSize } from '@/common/theme';
import { Line } from '@/common/ui/Line';
import { Awaited } from '@/common/ui/layers/Awaited';
import { scaleSize } from '@/common/ui/scaleSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import type { Answer, Member } from '@/stores/records';
import { formatWideTime } from '../parts/formatTime';
import { type BonusAmounts, BonusHeader } from './BonusHeader';

/**
 * Derived from the query's answer, so it follows the fields that the query asks for.
 */
type Movement = Member<Answer<typeof QUERY_ME_PURCHASE_CREDIT, 'me'>, 'time_cash_transactions'>;

/** The other screens learn her credit too, even if this one has closed by then. */
async function askCredit() {
  // Has to start before the request, so that a change of session during the wait is noticed and a
  // late answer stays out of the store.
  const isSameSession = watchSession();
  const { me } = await ask(SERVICE_TYPES.me.QUERY_ME_PURCHASE_CREDIT, {});
  if (me && isSameSession()) rootStores.currentCustomerStore.updatePurchaseCredit(me);
  // An undefined `me` becomes null, so the list meets a single form of missing record.
  return me ?? null;
}

export default observer(function BonusContainer() {
  // Unset until an answer arrives, and both the header and the empty state hang on it. Before
  // that, `Awaited` fills the empty list; afterwards, an empty list shows the header alone.
  const [amounts, setAmounts] = useState<BonusAmounts>();
  // One answer holds every movement that is shown, so `hasMore` is false and no next page is
  // expected.
  const list = usePagedList({
    request: askCredit,
    itemsOf: (me) => me.time_cash_transactions,
    hasMore: () => false,
    onAnswer: (me) =>
      setAmounts({
        available: me.available_purchase_credit?.amount,
        spent: me.spent_purchase_credit?.amount,
        expired: me.expired_purchase_credit?.amount,
      }),
  });

  return (
    <TitledScreen hasBottomLine={false}>
      <PagedFlatList
        data={list.items}
        keyExtractor={(item, index) => `${item.created_at}${index}`}
        renderItem={({ item }) => <BonusTransactionItem item={item} />}
        ListHeaderComponent={amounts && <BonusHeader {...amounts} />}
        ListEmptyComponent={amounts ? null : <Awaited answer={list} />}
        showsVerticalScrollIndicator={false}
        refreshing={list.refreshing}
        onRefresh={() => list.startOver('pull')}
      />
    </TitledScreen>
  );
});

/**
 * The sign comes from `income`, not from the amount: 20 shows as +20 or -20, and a missing amount
 * as 0 behind its sign.
 */
function BonusTransactionItem({ item }: { item: Movement }) {
  return (
    <View style={styles.row}>
      <Line at="bottom" />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.type}>
          {item.transaction_type}
        </Text>
        <Text style={styles.time}>{formatWideTime(item.created_at)}</Text>
      </View>
      <Text
        style={[styles.amount, !!item.income && styles.income]}
      >{`${item.income ? '+' : '-'}${item.amount ?? 0}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: scaleSize(63),
    marginHorizontal: 20,
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: StyleSheet.hairlineWidth,
  },
  texts: { flex: 1, gap: 4 },
  type: { fontSize: fontSize.body, color: colors.text },
  time: { fontSize: fontSize.small, color: colors.textFaint },
  amount: { fontSize: fontSize.large, fontWeight: '700', color: colors.textFaint },
  income: { color: colors.highlight },
});
