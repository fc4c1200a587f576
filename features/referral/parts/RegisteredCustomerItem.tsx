import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { UnsuccessfulReferral } from '../records';
import { Chip } from './Chip';
import { ColumnTitles } from './ColumnTitles';
import { formatTime } from './formatTime';
import { stripeOf } from './stripeOf';

/** Unless a reason is given. */
export const REGISTERED_ROW_HEIGHT = 64;

export const RegisteredCustomerTitles = () => (
  <ColumnTitles titles={['用户昵称', '注册时间']} first={styles.firstTitle} />
);

/** Somebody who has signed up through her, and not bought yet. */
export const RegisteredCustomerItem = memo(
  ({ item, index }: { item: Partial<UnsuccessfulReferral>; index: number }) => {
    const { customer, disabled, disabled_reason } = item;
    const tags = disabled ? [] : (customer?.label_tags ?? []);
    return (
      <View style={[styles.row, stripeOf(index)]}>
        <Avatar url={customer?.avatar} size={40} style={styles.avatar} />
        <View style={styles.middle}>
          <View style={styles.line}>
            <Text
              numberOfLines={1}
              style={[styles.name, { maxWidth: scaleSize(disabled ? 95 : 145) }]}
            >
              {customer?.nickname}
            </Text>
            {!!disabled && <Chip text="已失效" />}
          </View>
          {tags.length > 0 && (
            <View style={styles.line}>
              {tags.map((tag, place) => (
                <Chip
                  key={place}
                  text={tag.label_text}
                  color={tag.label_text_color}
                  background={tag.label_background_color}
                  border={tag.label_border_color}
                />
              ))}
            </View>
          )}
          {!!disabled_reason && <Text style={styles.reason}>{disabled_reason}</Text>}
        </View>
        <Text numberOfLines={1} style={styles.time}>
          {formatTime(customer?.registered_at)}
        </Text>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  firstTitle: { width: '60%' },
  row: {
    minHeight: REGISTERED_ROW_HEIGHT,
    paddingVertical: space.small,
    flexDirection: 'row',
    alignItems: 'center',
  },
  avatar: { marginLeft: space.medium },
  middle: { flex: 1, marginLeft: 10, gap: 4, overflow: 'hidden' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, fontSize: fontSize.body, color: colors.text },
  reason: { fontSize: 11, color: colors.textFaint },
  time: { width: '40%', fontSize: fontSize.small, color: colors.textSoft, textAlign: 'center' },
});
