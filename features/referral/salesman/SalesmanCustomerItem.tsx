/*
 * Draws one referred customer as a card: a summary row, and below it the history of events inside
 * FoldFoot. The whole record is spread into the history part, so both halves read the same state,
 * and 'inactive' takes the gold from the chip and swaps the event marker. Memoised, so a list that
 * draws again skips cards whose item is the same object.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { Text } from '@/common/ui/text/Text';
import { Chip } from '../parts/Chip';
import { FoldFoot } from '../parts/FoldFoot';
import { formatTime } from '../parts/formatTime';
import type { SalesmanCustomer } from '../records';

/**
 * Spread into the chip as its two colour props. For an inactive customer the spread value is
 * false, which adds no props, so the chip keeps its own colours.
 */
const GOLD = { color: '#9a7434', background: '#f8eedb' };

export const SalesmanCustomerItem = memo(({ item }: { item: SalesmanCustomer }) => {
  const { customer, expiration_text, state } = item;
  return (
    <View style={styles.card}>
      <View style={styles.summary}>
        <Avatar url={customer?.avatar} size={36} />
        <Text numberOfLines={1} style={styles.name}>
          {customer?.nickname}
        </Text>
        <Chip text={expiration_text} {...(state !== 'inactive' && GOLD)} />
        <Text style={styles.telephone}>{customer?.masked_telephone}</Text>
      </View>
      <FoldFoot>
        <SalesmanCustomerEvents {...item} />
      </FoldFoot>
    </View>
  );
});

/**
 * Draws a timeline from the events in the order given, without sorting. Each one but the last gets
 * a thread down to the next: with three events, places 0 and 1 have it and place 2 doesn't. A
 * record without events draws nothing.
 */
function SalesmanCustomerEvents({ events, state }: SalesmanCustomer) {
  const marker: number =
    state === 'inactive'
      ? require('@/assets/images/referral/event_inactive.svg')
      : require('@/assets/images/referral/event.svg');
  return events?.map((event, place) => (
    <View key={place} style={styles.event}>
      <View style={styles.rail}>
        <AppImage source={marker} style={styles.marker} />
        {place < events.length - 1 && <View style={styles.thread} />}
      </View>
      <View style={styles.texts}>
        <Text style={styles.detail}>{event.detail}</Text>
        <Text style={styles.time}>{formatTime(event.created_at)}</Text>
      </View>
    </View>
  ));
}

/**
 * The rail is as wide as the avatar (36) and both rows share the same side padding, so markers
 * stand centred under the picture.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 10, backgroundColor: colors.white },
  summary: { padding: space.medium, flexDirection: 'row', alignItems: 'center', gap: space.small },
  name: { flexShrink: 1, fontSize: fontSize.body, fontWeight: '600', color: colors.text },
  telephone: { flexShrink: 0, marginLeft: 'auto', fontSize: 13, color: colors.textSoft },
  event: { paddingHorizontal: space.medium, flexDirection: 'row', gap: space.small },
  rail: { width: 36, alignItems: 'center' },
  marker: { width: 18, height: 18 },
  thread: { flex: 1, width: 1, marginVertical: 2, backgroundColor: colors.line },
  texts: { flex: 1, paddingBottom: space.medium, gap: 2 },
  detail: { fontSize: 13, lineHeight: 18, color: colors.text },
  time: { fontSize: 11, color: colors.textFaint },
});
