/*
 * Draws one followed customer as a row: picture, name with role tag, a line about her and a follow
 * button, all inside a link to her home. The line comes from `describeInRow`, so what may be told
 * of each role is decided there and not here.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Avatar, RoleTag } from '@/common/ui/pictures/Avatar';
import { getRoleMark } from '@/common/ui/pictures/roleMarks';
import { scaleSize } from '@/common/ui/scaleSize';
import { SizeText } from '@/common/ui/text/SizeText';
import { Text } from '@/common/ui/text/Text';
import { CustomerHomeLink } from '../../kit/CustomerHomeLink';
import { FollowToggle } from '../../kit/follow/FollowToggle';
import { describeInRow } from '../header/briefInfo';
import type { FollowedCustomer } from '../homePages';

export function CustomerFollowItem({ customer }: { customer: FollowedCustomer }) {
  // A role with a mark leaves the name 120 instead of 170 before scaling, so that a long name is
  // cut short and the tag beside it keeps its room.
  const maxWidth = scaleSize(getRoleMark(customer.role) ? 120 : 170);

  return (
    <CustomerHomeLink customer={customer} wrapperStyle={styles.row}>
      <Avatar url={customer.avatar} size={54} />
      <View style={styles.texts}>
        <View style={styles.name}>
          <Text numberOfLines={1} style={[styles.nickname, { maxWidth }]}>
            {customer.nickname}
          </Text>
          <RoleTag role={customer.role} size={scaleSize(60, { maxLock: true })} />
        </View>
        <SizeText numberOfLines={1} style={styles.about}>
          {describeInRow(customer)}
        </SizeText>
      </View>
      <FollowToggle customerId={customer.id} look="button" disabled />
    </CustomerHomeLink>
  );
}

/**
 * The fixed height of 94 suits texts that are held to one line each. `texts` takes whatever width
 * the avatar and the button leave.
 */
const styles = StyleSheet.create({
  row: {
    height: 94,
    marginHorizontal: space.medium,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  texts: { flex: 1, gap: 6 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  nickname: { fontSize: fontSize.body, fontWeight: '700', color: colors.text },
  about: { fontSize: fontSize.small, color: colors.textFaint },
});
