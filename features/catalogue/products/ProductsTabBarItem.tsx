/*
 * Draws one tab title with a dot beneath it. It keeps no state: the owner says whether it is
 * selected and hears of presses.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Text } from '@/common/ui/Text';

interface Props {
  title?: string;
  isSelected: boolean;
  /** Not called for the title that is selected already. */
  onSelect(): void;
}

export function ProductsTabBarItem({ title, isSelected, onSelect }: Props) {
  return (
    <Pressable
      role="tab"
      aria-selected={isSelected}
      style={styles.item}
      onPress={() => isSelected || onSelect()}
    >
      <Text style={[styles.title, isSelected && styles.selectedTitle]}>{title}</Text>
      <View style={[styles.dot, isSelected && styles.selectedDot]} />
    </Pressable>
  );
}

/**
 * The dot takes its 4 by 4 even while it has no colour, and the width is fixed at 56, so neither
 * the dot nor the bold title shifts anything when the selection changes.
 */
const styles = StyleSheet.create({
  item: { width: 56, paddingTop: 10, alignItems: 'center' },
  title: { fontSize: fontSize.large, lineHeight: 22, color: colors.textFaint },
  selectedTitle: { fontWeight: '700', color: colors.text },
  dot: { width: 4, height: 4, borderRadius: 2 },
  selectedDot: { backgroundColor: colors.text },
});
