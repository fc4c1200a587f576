/*
 * Draws a heading row of fixed height: an accent bar, a title of one line and any extra children.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';

/** Heads a part of the personal closet. Its children follow the title. */
export function AccentHeading({ title, children }: PropsWithChildren<{ title?: string | null }>) {
  return (
    <View style={styles.row}>
      <View style={styles.bar} />
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

/**
 * Of the bar and the title only the title may shrink, so a long one is cut off instead of pushing
 * the children out of the row. A child with an automatic left margin moves to the right end.
 */
const styles = StyleSheet.create({
  row: {
    height: 24,
    paddingHorizontal: space.medium,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
  },
  bar: { width: 3, height: 14, borderRadius: radius.small, backgroundColor: colors.accent },
  title: { flexShrink: 1, fontSize: fontSize.large, fontWeight: '700', color: colors.text },
});
