/*
 * Draws a section's title with an optional note at the far end of the same row.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { look } from './look';

/** Above a part of the introduction. No screen places it at present. */
export function SectionHeader({ title, subtitle }: { title: string; subtitle?: string }) {
  // Without a subtitle, or with an empty one, the title is the row's one child and stays at the
  // left.
  return (
    <View style={[look.row, styles.header]}>
      <Text role="heading" style={[look.bold, styles.title]}>
        {title}
      </Text>
      {!!subtitle && <Text style={look.note}>{subtitle}</Text>}
    </View>
  );
}

/**
 * The thick top border is the band that parts a section from the one above.
 */
const styles = StyleSheet.create({
  header: {
    justifyContent: 'space-between',
    padding: space.medium,
    borderTopWidth: 12,
    borderColor: colors.wash,
  },
  title: { fontSize: fontSize.title },
});
