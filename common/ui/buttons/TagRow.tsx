/*
 * Shows a list of texts as rounded tags, tinted when highlighted. Missing entries are dropped
 * first, and without any text left it draws nothing.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Maybe } from '@/stores/records';
import { colors, fontSize } from '../../theme';
import { Text } from '../text/Text';

interface Props {
  texts: Maybe<readonly Maybe<string>[]>;
  isHighlighted?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Grey tags to read, in rows that wrap. */
export function TagRow({ texts, isHighlighted, style }: Props) {
  // Empty strings go as well as nulls: `['a', '', null]` leaves one tag. A missing list gives
  // undefined.
  const shown = texts?.filter(Boolean);
  if (!shown?.length) return null;
  // The place serves as key because the same text may occur twice; the tags hold no state that
  // could end up on the wrong one.
  return (
    <View style={[styles.row, style]}>
      {shown.map((text, place) => (
        <View key={place} style={[styles.tag, isHighlighted && styles.tinted]}>
          <Text style={[styles.text, isHighlighted && styles.red]}>{text}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: colors.wash,
  },
  tinted: { backgroundColor: colors.tint },
  // Else a text without Chinese characters stands higher than its neighbours.
  text: { fontSize: fontSize.small, lineHeight: 18, color: colors.textSoft },
  red: { color: colors.accent },
});
