/*
 * Shows who wrote a post, in two sizes: 32 by default for the title bar and 40 for the header of a
 * post within a list. The header reuses the title and adds a share button. Both therefore carry
 * the follow status, which reads the current customer from the store and decides for itself
 * whether to appear.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { BarButtonItem } from '@/common/ui/buttons/BarButtonItem';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { CustomerHomeLink } from '../../kit/CustomerHomeLink';
import { checkIsFollow } from '../../kit/follow/toggleFollowCustomer';
import { getAuthorSubtitle } from '../../kit/getAuthorSubtitle';
import { isCurrentCustomer } from '../../kit/isCurrentCustomer';
import type { Author } from '../ShownPost';
import { FRAME_MARGIN } from './photoFrame';

interface Props {
  customer: Author;
}

/** The author in the title bar. */
export function CustomerPhotoAuthorTitle({ customer, size = 32 }: Props & { size?: number }) {
  // May be empty, and then the nickname stands alone.
  const subtitle = getAuthorSubtitle(customer);

  // The follow status is a sibling of the link around avatar and name, not a child, so the two
  // touch areas don't nest.
  return (
    <View style={styles.row}>
      <CustomerHomeLink customer={customer} wrapperStyle={styles.row}>
        <Avatar url={customer.avatar} size={size} customer={customer} />
        <View style={styles.names}>
          <Text numberOfLines={1} style={styles.nickname}>
            {customer.nickname}
          </Text>
          {!!subtitle && (
            <Text numberOfLines={1} style={styles.subtitle}>
              {subtitle}
            </Text>
          )}
        </View>
      </CustomerHomeLink>
      <FollowStatusButton customer={customer} />
    </View>
  );
}

/** The author above a post further down the list. */
export function CustomerPhotoAuthorHeader({ customer, onShare }: Props & { onShare(): void }) {
  // The share button takes 15% of the width, and the title fills the rest through its flex.
  return (
    <View style={styles.header}>
      <CustomerPhotoAuthorTitle customer={customer} size={40} />
      <View style={styles.share}>
        <BarButtonItem buttonType="share" onPress={onShare} />
      </View>
    </View>
  );
}

/** Only shows whether she follows the author. A tap leads to the author's home, to follow there. */
const FollowStatusButton = observer(({ customer }: Props) => {
  // Read while rendering inside an observer, so the button appears or goes when the subscription
  // changes.
  const { isSubscriber } = rootStores.currentCustomerStore;
  // Nothing is shown to those who don't subscribe, on one's own post, or for an author without an
  // id. The last case does occur, since a post without a customer is given an empty author.
  if (!isSubscriber || !customer.id || isCurrentCustomer(customer)) return null;
  const isFollowed = checkIsFollow(customer.id);

  // The plus sign belongs to the unfollowed state, and a followed author gets grey text without
  // it.
  return (
    <CustomerHomeLink customer={customer} wrapperStyle={styles.status}>
      {!isFollowed && <Icon name="plus" size={12} color={colors.accent} />}
      <Text style={[styles.follow, isFollowed && styles.followed]}>
        {isFollowed ? '已关注' : '关注'}
      </Text>
    </CustomerHomeLink>
  );
});

/**
 * The names take the free width, so a long nickname is cut to one line instead of squeezing the
 * follow status. Two lines of 19 and 15 make 34, which fits the header's fixed height of 40.
 */
const styles = StyleSheet.create({
  header: { height: 40, marginLeft: FRAME_MARGIN, flexDirection: 'row' },
  share: { width: '15%', justifyContent: 'center' },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  names: { flex: 1 },
  nickname: { fontSize: fontSize.body, lineHeight: 19, fontWeight: '700', color: colors.text },
  subtitle: { fontSize: 11, lineHeight: 15, color: colors.textFaint },
  status: { height: 40, paddingLeft: 8, flexDirection: 'row', alignItems: 'center', gap: 2 },
  follow: { fontSize: 13, color: colors.accent },
  followed: { color: colors.textFaint },
});
