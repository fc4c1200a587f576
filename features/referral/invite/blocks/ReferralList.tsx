/*
 * Tabulates the invited friends who have a subscription date, with avatar and nickname, that date
 * and a progress text. Entries without a date are skipped while mapping, so an empty list, or one
 * without any dates, leaves just the column titles. The header and the rows are laid out
 * separately and line up because they share the first column's width.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { formatDate } from '@/platform/clocks';
import { ColumnTitles } from '../../parts/ColumnTitles';
import { stripeOf } from '../../parts/stripeOf';
import type { ReferralEntry } from '../../records';
import { ReferralCard } from './ReferralCard';

/** How far each friend who has bought has come. */
export function ReferralList({ referrals }: { referrals: readonly ReferralEntry[] }) {
  return (
    <ReferralCard title="邀请进度" note="好友下单衣箱7天后奖励金到账">
      <View style={styles.table}>
        <ColumnTitles titles={['好友昵称', '购卡时间', '邀请进度']} first={styles.firstTitle} />
        {referrals.map(
          (item, index) =>
            !!item.friend_subscription_started_on && (
              <ReferralItem key={index} item={item} index={index} />
            ),
        )}
      </View>
    </ReferralCard>
  );
}

/**
 * One row of the table. Its two text cells have flex 1, as have the titles after the first, so
 * they split the remaining width alike.
 */
function ReferralItem({ item, index }: { item: ReferralEntry; index: number }) {
  return (
    <View style={[styles.row, stripeOf(index)]}>
      <View style={styles.friend}>
        <Avatar url={item.avatar_url} size={scaleSize(40)} />
        <Text numberOfLines={1} style={styles.name}>
          {item.nickname}
        </Text>
      </View>
      <Text style={styles.cell}>
        {formatDate(item.friend_subscription_started_on, 'YYYY.MM.DD')}
      </Text>
      <Text numberOfLines={1} style={styles.cell}>
        {item.progress_text}
      </Text>
    </View>
  );
}

/**
 * Used for the first title and for the friend's cell; change both together or the columns drift
 * apart. If scaleSize left numbers as they are, padding 6, avatar 40 and gap 6 would leave 58 of
 * the 110 for the nickname, which therefore has to shrink below its maxWidth of 60.
 */
const FRIEND_WIDTH = scaleSize(110);

const styles = StyleSheet.create({
  table: { alignSelf: 'stretch', marginTop: space.small, marginHorizontal: space.small },
  firstTitle: { width: FRIEND_WIDTH },
  row: { height: 53, flexDirection: 'row', alignItems: 'center' },
  friend: {
    width: FRIEND_WIDTH,
    paddingLeft: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  name: { flexShrink: 1, maxWidth: scaleSize(60), fontSize: 13, color: colors.text },
  cell: { flex: 1, fontSize: fontSize.small, color: colors.textSoft, textAlign: 'center' },
});
