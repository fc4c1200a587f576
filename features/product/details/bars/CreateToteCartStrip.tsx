/*
 * Shows one line of text and a button that leads to the route picked by getFirstToteRoute. The
 * same route decides both the wording and the target of the tap, so the two can't disagree.
 */
import { StyleSheet, View } from 'react-native';
import { getFirstToteRoute } from '@/common/links/getFirstToteRoute';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import type { Maybe } from '@/stores/records';

interface Props {
  subscription: Maybe<{ tote_entry_state?: Maybe<string> }>;
  /**
   * Narrowed to the one method used here, so a caller can hand in a small object.
   */
  navigation: Pick<AppNavigation, 'navigate'>;
}

/** Over the bar of a member who has no tote cart yet: the way to one. */
export function CreateToteCartStrip({ subscription, navigation }: Props) {
  // There is nothing to derive a route from without a subscription, so the strip then takes up no
  // room.
  if (!subscription) return null;
  const route = getFirstToteRoute(subscription);
  // 'ConfirmName' alone gets the wording about completing her details; other results get the one
  // about opening the tote. That includes an empty route, for which the strip is still drawn but a
  // tap goes nowhere.
  const [text, title] =
    route === 'ConfirmName'
      ? ['补充资料后即可加入衣箱', '去补充 ']
      : ['开启衣箱后即可加入衣箱', '立即开启 '];

  return (
    <View style={styles.strip}>
      <Text style={styles.text}>{text}</Text>
      <Touchable
        style={styles.button}
        onPress={() => route && navigation.navigate(route)}
        {...touchSlop(12)}
      >
        <Text style={styles.title}>{title}</Text>
        <Icon name="arrow-forward" size={14} color={colors.accent} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.medium,
    backgroundColor: '#fdf3ec',
  },
  text: { fontSize: 13, color: colors.textSoft },
  button: { flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: 13, fontWeight: '700', color: colors.accent },
});
