/*
 * Draws one selectable pill, used for both reasons and sub-reasons. It keeps no state: the caller
 * says whether it is selected and changes that in onPress.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';

interface Props {
  text: string;
  isSelected: boolean;
  onPress(): void;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

export function ReasonToggleButton({ text, isSelected, onPress, style, titleStyle }: Props) {
  // Order matters in both style lists: the caller's style may override the base, as when the
  // reason rows set height 44 over 32, but the selected colours come last and win.
  return (
    <Touchable
      role="checkbox"
      aria-checked={isSelected}
      style={[styles.pill, style, isSelected && styles.selected]}
      onPress={onPress}
    >
      <Text style={[styles.title, titleStyle, isSelected && styles.selectedTitle]}>{text}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 22,
    borderColor: '#ddd',
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors.accent },
  title: { fontSize: fontSize.body, color: colors.text },
  selectedTitle: { color: colors.accent },
});
