/*
 * Draws a list of text segments as one flowing paragraph, with the bold ones in a colour of their
 * own.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { colors } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import type { Segment } from './contractTexts';

export const GOLD = '#b98f4e';

interface Props {
  segments: readonly Segment[];
  boldColor?: string;
  /**
   * Applied after the paragraph's own style, so a caller can override it: the cancel warning sets
   * size 14 over 13.
   */
  style?: StyleProp<TextStyle>;
}

/** One paragraph of the contract's texts. */
export function Segments({ segments, boldColor = colors.text, style }: Props) {
  // A segment that isn't bold gets no style of its own and takes on the paragraph's.
  return (
    <Text style={[styles.paragraph, style]}>
      {segments.map(({ text, isBold }, place) => (
        <Text key={place} style={isBold && [styles.bold, { color: boldColor }]}>
          {text}
        </Text>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({
  paragraph: { fontSize: 13, lineHeight: 21, color: colors.textSoft },
  bold: { fontWeight: '700' },
});
