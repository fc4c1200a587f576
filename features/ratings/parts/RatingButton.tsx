/*
 * Draws a pill with a title that can be ticked, for questions with one answer or several. It keeps
 * no state: the caller passes `isSelected` and changes it in `onPress`.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { look } from './look';

interface Props {
  title: Maybe<string>;
  isSelected: boolean;
  /** One of several that she may choose, or the only one. */
  role?: 'checkbox' | 'radio';
  /**
   * Comes last in the style list, so it overrides the pill's own look, the selected colours
   * included.
   */
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

/**
 * The role only changes what is announced. Unticking the other pills of a radio group is left to
 * the caller.
 */
export function RatingButton({ title, isSelected, role = 'checkbox', style, onPress }: Props) {
  return (
    <Touchable
      role={role}
      aria-checked={isSelected}
      style={[styles.pill, isSelected && styles.selected, style]}
      onPress={onPress}
    >
      <Text style={[styles.title, isSelected && look.red]}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: '#e2e2e2',
  },
  selected: { borderColor: colors.accent, backgroundColor: colors.tint },
  title: { fontSize: fontSize.small, color: colors.textSoft },
});
