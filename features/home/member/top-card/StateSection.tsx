/*
 * Draws the state of the membership: a heading with a badge, a tip below it and, for some tips, a
 * link to the screen that deals with the matter. All of it is read from one value in the customer
 * store while rendering, so a new answer redraws it. The state picks the badge and the tip's type
 * picks the link, each through its own table, and a value that a table lacks draws nothing.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { rootStores } from '@/stores';

/**
 * Text colour and background image are kept as a pair, so that a badge can't mix the two looks.
 */
const GOLD = { color: '#704d0d', ground: require('@/assets/images/home/badge_gold.svg') };
const SILVER = {
  color: colors.textFaint,
  ground: require('@/assets/images/home/badge_silver.svg'),
};

const BADGES = new Map([
  ['active', { text: '活跃中', ...GOLD }],
  ['disabled', { text: '已过期', ...SILVER }],
  ['on_hold', { text: '暂停中', ...SILVER }],
]);

/**
 * The const assertion keeps each route a literal type. Widened to string, the routes could no
 * longer be checked against those that navigate accepts.
 */
const LINKS = new Map(
  Object.entries({
    additional_tote: { text: '加购衣箱', route: 'ToteAdditional' },
    need_recharge_account: { text: '去查看', route: 'CreditAccount' },
    needs_payment_charge: { text: '去查看', route: 'PaymentPending' },
    renew_subscription: { text: '会员续费', route: 'JoinMember' },
  } as const),
);

export const StateSection = observer(({ navigation }: { navigation: AppNavigation }) => {
  const { subscriptionState } = rootStores.currentCustomerStore;
  // Before the answer the heading stands over an empty line, in whose place the tip mostly comes.
  const { state_for_me = null, state_tips: tips } = subscriptionState ?? {};
  // A single space is truthy, so the line is drawn and holds its height until the answer comes.
  // After that, an empty or absent description removes the line.
  const tip = subscriptionState ? tips?.description : ' ';
  // A tip without a type is looked up as an empty string, which is no key here, so it has no link.
  // With renew_subscription the link reads 会员续费 and opens JoinMember.
  const link = LINKS.get(tips?.type ?? '');

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={styles.title}>会员状态</Text>
          <StateBadge state={state_for_me} />
        </View>
        {!!tip && <Text style={styles.note}>{tip}</Text>}
      </View>
      {link && (
        <Touchable
          {...touchSlop(14)}
          style={styles.line}
          onPress={() => navigation.navigate(link.route)}
        >
          <Text style={styles.note}>{link.text}</Text>
          <Icon name="arrow-forward" size={14} color={colors.textFaint} />
        </Touchable>
      )}
    </View>
  );
});

function StateBadge({ state }: { state: string | null }) {
  const badge = BADGES.get(state ?? '');
  // Covers a null state, as before the answer, and a state that has no badge: the heading then
  // stands alone.
  if (!badge) return null;

  return (
    <AppImage source={badge.ground} description="" style={styles.badge}>
      <Text style={[styles.badgeText, { color: badge.color }]}>{badge.text}</Text>
    </AppImage>
  );
}

/**
 * The texts take all the free width, which keeps the link at the right edge and wraps a long tip
 * before it reaches the link. The badge has a fixed size, so its text has to stay short.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: 20, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: fontSize.large, fontWeight: '700', color: colors.text },
  note: { fontSize: fontSize.small, color: colors.textFaint },
  badge: { width: 49, height: 16, marginLeft: 8, alignItems: 'center', justifyContent: 'center' },
  badgeText: { fontSize: 10, fontWeight: '700' },
});
