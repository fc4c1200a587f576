/*
 * Draws a one-line field whose text and opening action both come from `useWheel`. The same props
 * go to the hook and to the field, and the choice itself is not kept here.
 */
import { StyleSheet, View } from 'react-native';
import { useWheel, type WheelProps } from '@/common/picker/useWheel';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';

/**
 * Shared with the nickname input, so that typed and picked fields line up.
 */
export const FIELD_HEIGHT = 41;
export const PLACEHOLDER_COLOR = '#b8b8b8';

export interface PickerSelectorProps extends WheelProps {
  placeholder?: string | null;
  /** Stands at the right end, in place of the caret. */
  unit?: string | null;
  /**
   * Matters only without a unit, since a unit takes the caret's place anyway.
   */
  hidesCaret?: boolean;
  /**
   * Blocks the tap and also removes the caret, while a unit stays.
   */
  disable?: boolean;
}

/** A line that shows what she chose on the wheel, and opens it. */
export function PickerSelector(props: PickerSelectorProps) {
  const { placeholder, unit, hidesCaret, disable } = props;
  // An empty `text` means that nothing is chosen, and then the placeholder is shown in its paler
  // colour.
  const { text, open } = useWheel(props);
  return (
    <Touchable disabled={disable} style={styles.row} onPress={open}>
      <Text numberOfLines={1} style={[styles.value, !text && styles.placeholder]}>
        {text || placeholder}
      </Text>
      {unit ? (
        <Text style={styles.unit}>{unit}</Text>
      ) : (
        !hidesCaret && !disable && <View style={styles.caret} />
      )}
    </Touchable>
  );
}

/**
 * The caret is a view without size. Its side borders are transparent and its top one is coloured,
 * which leaves a triangle 10 wide and 5 high that points down.
 */
const styles = StyleSheet.create({
  row: {
    height: FIELD_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  value: { flex: 1, fontSize: fontSize.body, color: colors.text },
  placeholder: { color: PLACEHOLDER_COLOR },
  unit: { fontSize: fontSize.small, color: colors.textFaint },
  caret: {
    borderWidth: 5,
    borderBottomWidth: 0,
    borderColor: 'transparent',
    borderTopColor: colors.textFaint,
  },
});
