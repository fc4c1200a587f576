/*
 * Shows the signed-in customer's name and four counts on a picture card that is a single touch
 * target leading to her home. The values are read from the current customer's store while
 * rendering, so the card follows changes there. `Count` turns them into short texts.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { getCustomerName } from '@/common/validators';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { abbreviateCount } from '../counts';

/** Her own counts, and the way to her home. */
export const CustomerPhotoCenterCard = observer(({ navigation }: { navigation: AppNavigation }) => {
  // Renames the store without copying its fields: they are read during this render, which is what
  // lets `observer` track them.
  const { currentCustomerStore: customer } = rootStores;

  // `customer_photo` may be missing; its two counts are then undefined and show as 0. The pill at
  // the lower right has no handler of its own, so a tap on it is a tap on the card.
  return (
    <Touchable onPress={() => navigation.navigate('CurrentCustomerHome')}>
      <AppImage
        source={require('@/assets/images/community/center_card.svg')}
        resizeMode="stretch"
        description=""
        style={styles.card}
      >
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {getCustomerName(customer.nickname, customer.telephone)}
          </Text>
          <Count count={customer.following_count} label="关注" />
        </View>
        <View style={styles.line}>
          <View style={styles.counts}>
            <Count count={customer.customer_photo?.customer_photo_count} label="晒单" />
            <Count count={customer.followers_count} label="粉丝" />
            <Count count={customer.customer_photo?.liked_count} label="获赞" />
          </View>
          <View style={styles.pill}>
            <Text style={styles.pillText}>查看动态</Text>
            <Icon name="arrow-forward" size={12} color={colors.accent} />
          </View>
        </View>
      </AppImage>
    </Touchable>
  );
});

/**
 * Takes a plain number that its parent has already read, and so needs no `observer`. A missing
 * count shows as 0, 999 stays as it is, and 56789 becomes "5.7w".
 */
function Count({ count, label }: { count: Maybe<number>; label: string }) {
  // The number is nested in the label's text, so both sit on one line while the number keeps its
  // larger, bolder style.
  return (
    <Text style={styles.label}>
      <Text style={styles.count}>{abbreviateCount(count)}</Text> {label}
    </Text>
  );
}

/**
 * A long name shrinks and is cut to one line, which leaves room for the count beside it. The
 * pill's radius of 11 is half its height of 22, so its ends are fully round.
 */
const styles = StyleSheet.create({
  card: {
    width: scaleSize(343),
    height: scaleSize(81, { max: 120 }),
    paddingHorizontal: 16,
    justifyContent: 'space-evenly',
    borderRadius: radius.medium,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { flexShrink: 1, maxWidth: 250, fontSize: 15, fontWeight: '700', color: colors.text },
  counts: { flexDirection: 'row', gap: 16 },
  count: { fontSize: fontSize.body, fontWeight: '700', color: colors.text },
  label: { fontSize: fontSize.small, color: colors.textSoft },
  pill: {
    height: 22,
    paddingLeft: 10,
    paddingRight: 5,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 11,
    backgroundColor: colors.white,
  },
  pillText: { fontSize: 11, color: colors.accent },
});
