/*
 * Lays out a screen's title in a row with an optional note and whatever children the caller adds.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';

/**
 * A null or empty `note` draws nothing.
 */
type Props = PropsWithChildren<{ title: string; note?: string | null }>;

/** The large title under a bar that has none. The note and the children stand beside it. */
export function PageHeading({ title, note, children }: Props) {
  return (
    <View style={styles.row}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {!!note && <Text style={styles.note}>{note}</Text>}
      {children}
    </View>
  );
}

/**
 * Baseline alignment sets the small note level with the foot of the large title, and wrapping
 * moves what does not fit to a new line.
 */
const styles = StyleSheet.create({
  row: {
    marginHorizontal: 20,
    marginVertical: space.medium,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 10,
  },
  title: { fontSize: 24, fontWeight: '600', color: colors.text },
  note: { fontSize: fontSize.body, color: colors.textFaint },
});
