/*
 * Draws the heading of a step, with a smaller description under it if there is one.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';

export function StepTitle({
  titleText,
  descriptText,
}: {
  titleText: string;
  /**
   * Undefined and an empty string both leave the line out, and the gap above it too.
   */
  descriptText?: string;
}) {
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.title}>
        {titleText}
      </Text>
      {!!descriptText && <Text style={styles.description}>{descriptText}</Text>}
    </View>
  );
}

/**
 * The block stretches across its parent even where that centres its children, so the text starts
 * at the left.
 */
const styles = StyleSheet.create({
  block: { alignSelf: 'stretch', marginTop: 12, marginBottom: 24, gap: 8 },
  title: { fontSize: 24, fontWeight: '700', color: colors.text },
  description: { fontSize: 13, lineHeight: 20, color: colors.textFaint },
});
