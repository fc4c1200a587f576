/*
 * Two small controls for the rows of the cart and the gift cards: a checkbox and a chip with an
 * arrow. Neither keeps state; the caller passes what to show and what a press does. Both share one
 * grey look.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, radius } from '@/common/theme';
import { ChoiceMark } from '@/common/ui/buttons/ChoiceMark';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';

/**
 * isGrey changes the look and doesn't block a press, so the caller's onPress must handle that
 * case: a cart line ignores it, a gift shows a toast.
 */
interface Control {
  label: string;
  isGrey?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

/** A round tick in a touch area as high as its row. */
export function TickArea({ label, isChecked, isGrey, ...props }: Control & { isChecked: boolean }) {
  // Grey wins over ticked, for the mark and for what a screen reader says.
  const isShown = isChecked && !isGrey;
  return (
    <Touchable
      role="checkbox"
      aria-label={label}
      aria-checked={isShown}
      activeOpacity={1}
      style={[styles.area, props.style]}
      onPress={props.onPress}
    >
      <ChoiceMark isChosen={isShown} style={[styles.mark, isGrey && styles.grey]} />
    </Touchable>
  );
}

interface ChipProps extends Control {
  /** What its neighbours leave it. */
  reach: Parameters<typeof touchSlop>[0];
}

/** Shows a size, and opens the panel that changes it. */
export function SpecChip({ label, isGrey, style, reach, onPress }: ChipProps) {
  // The chip is just 22 high, so the slop widens its touch area beyond what is drawn.
  return (
    <Touchable
      {...touchSlop(reach)}
      style={[styles.chip, isGrey && styles.grey, style]}
      onPress={onPress}
    >
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      <Icon name="arrow-down" size={14} color={colors.textFaint} />
    </Touchable>
  );
}

/**
 * The stretch makes the tick's area as high as its row; its 48 is a default that a caller's style
 * overrides.
 */
const styles = StyleSheet.create({
  area: { width: 48, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  mark: { width: 18, height: 18 },
  grey: { backgroundColor: '#f0f0f0' },
  chip: {
    alignSelf: 'flex-start',
    height: 22,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 5,
    paddingRight: 1,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#ccc',
    borderRadius: radius.small,
  },
  label: { flexShrink: 1, fontSize: 11, color: colors.textSoft },
});
