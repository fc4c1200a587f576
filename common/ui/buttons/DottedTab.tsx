import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { colors, fontSize } from '../../theme';
import { Text } from '../text/Text';
import { Touchable } from './Touchable';

interface Props {
  title?: string;
  isSelected: boolean;
  /** Not called for the title that is selected already. */
  onSelect(): void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A title in a row of tabs. The selected one is bold and has a dot under it. */
export function DottedTab({ title, isSelected, onSelect, style, textStyle }: Props) {
  return (
    <Touchable
      role="tab"
      aria-selected={isSelected}
      style={[styles.item, style]}
      onPress={() => isSelected || onSelect()}
    >
      <Text style={[styles.title, isSelected && styles.selectedTitle, textStyle]}>{title}</Text>
      <View style={[styles.dot, isSelected && styles.selectedDot]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: { width: 56, paddingTop: 10, alignItems: 'center' },
  title: { fontSize: fontSize.large, lineHeight: 22, color: colors.textFaint },
  selectedTitle: { fontWeight: '700', color: colors.text },
  dot: { width: 4, height: 4, borderRadius: 2 },
  selectedDot: { backgroundColor: colors.text },
});
