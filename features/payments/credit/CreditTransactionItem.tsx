/*
 * Draws one row of the credit account: what happened and when on the left, the signed amount on
 * the right.
 */
import { StyleSheet, View } from 'react-native';
import type { QUERY_ME_CREDIT_ACCOUNT } from '@/api/groups/me';
import { colors, fontSize, space } from '@/common/theme';
import { Line } from '@/common/ui/Line';
import { Text } from '@/common/ui/text/Text';
import { formatDate } from '@/platform/clocks';
import type { Answer, Member } from '@/stores/records';

/**
 * Derived from the query's answer, so a field that is dropped from the query fails here at compile
 * time.
 */
type Account = Member<Answer<typeof QUERY_ME_CREDIT_ACCOUNT, 'me'>, 'credit_account'>;

/**
 * `income` alone decides the sign and the colour, and the amount is printed behind the sign as it
 * comes: 20 reads +20 as income and -20 otherwise.
 */
export function CreditTransactionItem({ item }: { item: Member<Account, 'transactions'> }) {
  return (
    <View testID="credit-transaction" style={styles.row}>
      <Line at="bottom" />
      <View style={styles.words}>
        <Text style={styles.type}>{item.transaction_type}</Text>
        <Text style={styles.time}>{formatDate(item.created_at, 'YYYY-MM-DD  HH:mm')}</Text>
      </View>
      <Text style={[styles.amount, item.income && styles.income]}>
        {item.income ? '+' : '-'}
        {item.amount}
      </Text>
    </View>
  );
}

/**
 * The bottom padding leaves room for the hairline within the fixed height. `income` overrides the
 * colour of `amount` because it comes later in the style array.
 */
const styles = StyleSheet.create({
  row: {
    height: 68,
    marginHorizontal: space.medium,
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: StyleSheet.hairlineWidth,
  },
  words: { flex: 1, gap: 4 },
  type: { fontSize: fontSize.body, color: colors.text },
  time: { fontSize: fontSize.small, color: colors.textFaint },
  amount: { fontSize: fontSize.large, fontWeight: '600', color: colors.text },
  income: { color: colors.accent },
});
