/*
 * Draws a pill that acts as one radio button in a group. It holds no choice itself: the parent
 * says whether it is selected and hears of taps through `onPress`.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';

interface Props {
  title: string;
  isSelected: boolean;
  /** Not called while it is chosen, unless `takesEveryTap`. */
  onPress(): void;
  /**
   * Lets a tap on the chosen option through as well, for a parent that has something to do even
   * when the answer stays the same.
   */
  takesEveryTap?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One of a row of answers, of which she chooses one. */
export function OptionButton(props: Props) {
  // Tapping the selected pill does nothing by default, so the parent is not told of a change that
  // is none. An unselected pill reports its tap with or without `takesEveryTap`.
  const { title, isSelected, onPress, takesEveryTap, disabled, style } = props;
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      disabled={disabled}
      {...touchSlop(5)}
      style={[styles.pill, isSelected && styles.chosen, style]}
      onPress={() => (takesEveryTap || !isSelected) && onPress()}
    >
      <Text numberOfLines={1} style={[styles.title, isSelected && styles.chosenTitle]}>
        {title}
      </Text>
    </Touchable>
  );
}

/**
 * The radius is far more than half the height, which makes the ends fully round.
 */
const styles = StyleSheet.create({
  pill: {
    width: scaleSize(90),
    height: scaleSize(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#dcdcdc',
    borderRadius: 100,
  },
  chosen: { borderColor: colors.accent, backgroundColor: colors.tint },
  title: { fontSize: fontSize.small, color: colors.textSoft },
  chosenTitle: { color: colors.accent },
});
