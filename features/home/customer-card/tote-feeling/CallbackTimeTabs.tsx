/*
 * Draws one tab of equal width for each day and reports the tapped one through `onChange`; it
 * keeps no state, so the mark moves only when the parent passes another `active`.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { CallbackDay } from './callbackTimes';

interface Props {
  days: CallbackDay[];
  /**
   * Must be the very object out of `days`: the tabs compare with ===, so an equal copy would leave
   * them all unmarked.
   */
  active: CallbackDay;
  onChange(day: CallbackDay): void;
}

export function CallbackTimeTabs({ days, active, onChange }: Props) {
  return (
    <View role="tablist" style={styles.tabs}>
      {days.map((day) => (
        <Touchable
          key={day.name}
          role="tab"
          aria-selected={day === active}
          style={styles.tab}
          onPress={() => onChange(day)}
        >
          <Text style={[styles.label, day === active && styles.activeLabel]}>{day.name}</Text>
          {day === active && <View style={styles.underline} />}
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The underline is positioned absolutely, so it does not push the label up.
 */
const styles = StyleSheet.create({
  tabs: { height: 40, flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: fontSize.body, color: colors.textFaint },
  activeLabel: { color: colors.accent },
  underline: {
    position: 'absolute',
    bottom: 0,
    width: scaleSize(28),
    height: 2,
    backgroundColor: colors.accent,
  },
});
