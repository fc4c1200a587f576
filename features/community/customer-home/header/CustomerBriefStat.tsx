/*
 * Shows three numbers side by side for one customer and keeps them fresh. `load` asks one of two
 * queries, puts the numbers in local state and, if the answer is about the signed-in customer,
 * copies them to the shared store as well. It runs on mounting and again on follow and like events
 * that may bear on this customer.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { useEvent } from '@/common/events/useEvent';
import { ask } from '@/common/requests/ask';
import { useLoad } from '@/common/requests/useLoad';
import { colors, fontSize } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { isCurrentCustomer } from '../../kit/isCurrentCustomer';
import { wholeDaysSince } from '../../wholeDaysSince';

/**
 * The order must match the array given to `setNumbers`, since a label finds its number by index.
 */
const LABELS = ['粉丝', '获赞', '使用天数'];

/** A customer's followers, likes and days with the service. Without an id they are her own. */
export function CustomerBriefStat({ customerId }: { customerId?: number }) {
  // Empty until the first answer, so the columns show '-'. A count of 0 is shown as 0, because
  // `??` replaces only null and undefined.
  const [numbers, setNumbers] = useState<Maybe<number>[]>([]);

  const load = useLoad(async () => {
    const { QUERY_CUSTOMER_BRIEF_STAT: hers, QUERY_ME_BRIEF_STAT: mine } =
      SERVICE_TYPES.customerHome;
    const stats = customerId
      ? (await ask(hers, { id: String(customerId) })).customer
      : (await ask(mine, {})).me;
    // Throwing here leaves the numbers on screen and those in the store as they were.
    if (!stats?.customer_follow_stats) throw 'No counts';
    const { followers_count, following_count } = stats.customer_follow_stats;
    const likes = stats.received_customer_photo_like_count;
    setNumbers([followers_count, likes, wholeDaysSince(stats.registered_at)]);
    // Her own home can be reached by id too, so the check is on the answer and not on a missing
    // `customerId`.
    if (!isCurrentCustomer(stats)) return;
    rootStores.currentCustomerStore.updateCustomerCountData(
      stats,
      followers_count,
      likes,
      following_count,
    );
  });

  // `void` makes the effect return nothing, as React would take a returned value for a cleanup.
  useEffect(() => void load(), [load]);
  // A follow changes the numbers of whom she follows, not her own.
  useEvent('followChanged', () => customerId && load());
  // With an id the author must bear that id, without one she must be the signed-in customer. Likes
  // on other people's posts cost no request.
  useEvent('postLiked', ({ author }) => {
    if (customerId ? author?.id === customerId : isCurrentCustomer(author)) load();
  });

  return (
    <View style={styles.row}>
      {LABELS.map((label, index) => (
        <View key={label} testID="home-number" style={styles.column}>
          {index > 0 && <View style={styles.rule} />}
          <Text style={styles.number}>{numbers[index] ?? '-'}</Text>
          <Text style={styles.label}>{label}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center' },
  rule: {
    position: 'absolute',
    left: 0,
    top: 12,
    width: 1,
    height: 16,
    backgroundColor: colors.line,
  },
  number: { fontSize: fontSize.large, lineHeight: 22, fontWeight: '700', color: colors.text },
  label: { fontSize: fontSize.small, lineHeight: 18, color: colors.textFaint },
});
