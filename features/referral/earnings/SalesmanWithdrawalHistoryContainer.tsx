/*
 * Lists her past withdrawals page by page, each with its state, amount and time. The list hook is
 * given the request and a function that picks the withdrawals out of the answer, and SalesmanList
 * draws the result. Tapping an entry passes the whole item to the detail screen, which shows it
 * without asking the server again.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Line } from '@/common/ui/Line';
import { Icon } from '@/common/ui/pictures/Icon';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { fenText } from '@/common/yuan';
import { Chip } from '../parts/Chip';
import { formatTime } from '../parts/formatTime';
import { SalesmanList } from '../parts/SalesmanList';
import { useListOf20 } from '../parts/useListOf20';
import { WarningSign } from '../parts/WarningSign';
import type { Withdrawal } from '../records';

export default function SalesmanWithdrawalHistoryContainer() {
  const list = useListOf20(
    (paging) => ask(SERVICE_TYPES.salesman.SALESMAN_WITHDRAWS, paging),
    (data) => data.salesman_withdraws,
  );

  return (
    <TitledScreen title="提现记录">
      <SalesmanList list={list} renderItem={({ item }) => <WithdrawalItem item={item} />} />
    </TitledScreen>
  );
}

/**
 * Memoised on the item, so an entry is not drawn again just because its list is. It takes navigate
 * from the hook and not from a prop, which keeps the item its only prop.
 */
const WithdrawalItem = memo(({ item }: { item: Withdrawal }) => {
  const { navigate } = useNavigation();
  // Failure is tested first and gets a warning instead of a chip, plus the reason if there is one.
  // Of the rest, "pending" reads 等待处理 and every other state, a missing one included, reads 提现成功; a
  // new state would need its own branch.
  const hasFailed = item.state === 'failed';
  return (
    <Touchable style={styles.row} onPress={() => navigate('SalesmanWithdrawalDetail', { item })}>
      <Line at="bottom" />
      <View style={styles.line}>
        <Text style={styles.title}>提现</Text>
        {hasFailed ? (
          <>
            <WarningSign />
            <Text style={styles.warning}>提现失败</Text>
          </>
        ) : (
          <Chip text={item.state === 'pending' ? '等待处理' : '提现成功'} />
        )}
        <Text style={styles.amount}>{fenText(item.amount)}</Text>
      </View>
      <View style={styles.line}>
        <Text style={[styles.faint, styles.time]}>{formatTime(item.created_at)}</Text>
        <Text style={styles.faint}>详情</Text>
        <Icon name="chevron-right" size={9} color={colors.textFaint} />
      </View>
      {hasFailed && !!item.failed_reason && (
        <View style={styles.reason}>
          <Text style={styles.warning}>{item.failed_reason}</Text>
        </View>
      )}
    </Touchable>
  );
});

/**
 * The row's paddingBottom takes precedence over paddingVertical at that edge and adds a hairline
 * for the Line at the bottom.
 */
const styles = StyleSheet.create({
  row: {
    marginHorizontal: 20,
    paddingVertical: space.medium,
    gap: space.small,
    paddingBottom: space.medium + StyleSheet.hairlineWidth,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { marginRight: 4, fontSize: 15, color: colors.text },
  amount: { marginLeft: 'auto', fontSize: fontSize.large, fontWeight: '700', color: colors.text },
  faint: { fontSize: fontSize.small, color: colors.textFaint },
  time: { flex: 1 },
  warning: { fontSize: fontSize.small, color: colors.accent },
  reason: { padding: 10, borderRadius: radius.medium, backgroundColor: colors.tint },
});
