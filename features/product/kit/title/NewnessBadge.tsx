/*
 * Shows a newness text handed in by its parent, with a question mark beside it, and opens the
 * explanation of the grades in the shared panel on a press. It formats nothing itself, so the
 * parent decides whether there is a text to show.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { rootStores } from '@/stores';
import { GradingPanel } from './GradingPanel';

export function NewnessBadge({ text }: { text: string }) {
  return (
    <Touchable
      style={styles.badge}
      onPress={() => rootStores.panelStore.show(<GradingPanel />)}
      {...touchSlop(10)}
    >
      <Text style={styles.text}>{text}</Text>
      <Icon name="question-circle" size={13} color={colors.textFaint} />
    </Touchable>
  );
}

/**
 * The radius is half of the height, which makes the ends round: 12 for 24. Change the two
 * together.
 */
const styles = StyleSheet.create({
  badge: {
    height: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: '#f3f3f3',
  },
  text: { fontSize: 11, color: colors.textSoft },
});
