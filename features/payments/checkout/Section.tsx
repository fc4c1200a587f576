/*
 * Holds the building blocks that give purchase pages one look: a white section, small notes, and
 * shared page styles. They only lay out what they are given.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';

/** A white block of a purchase, with a grey gap below it. */
export function Section({ children, style }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  // The caller's style comes last, so it can override the padding or the gap.
  return <View style={[styles.section, style]}>{children}</View>;
}

/**
 * The lines are joined into a single text, one per row, so they need no keys and an empty list
 * leaves just the title.
 */
export function Notes({ title, lines }: { title: string; lines: string[] }) {
  return (
    <View style={styles.notes}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.lines}>{lines.join('\n')}</Text>
    </View>
  );
}

export const sectionStyles = StyleSheet.create({
  page: { backgroundColor: colors.wash },
  items: { gap: space.medium, paddingVertical: space.medium },
});

const styles = StyleSheet.create({
  section: {
    marginBottom: space.small,
    paddingHorizontal: space.medium,
    paddingVertical: 4,
    backgroundColor: colors.white,
  },
  notes: { gap: 6, padding: space.medium, paddingTop: space.small },
  title: { fontSize: 13, fontWeight: '600', color: colors.textSoft },
  lines: { fontSize: fontSize.small, lineHeight: 20, color: colors.textFaint },
});
