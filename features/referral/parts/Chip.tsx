/*
 * Draws a small one-line label whose colours can each be left to a grey default. With a null or
 * empty text it renders nothing.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { radius } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';

interface Props {
  text: Maybe<string>;
  color?: Maybe<string>;
  background?: Maybe<string>;
  border?: Maybe<string>;
  style?: StyleProp<ViewStyle>;
}

/** A small label, grey unless told otherwise. Nothing without a text. */
export function Chip({ text, color, background, border, style }: Props) {
  if (!text) return null;
  // Defaults replace null and undefined, not an empty string. The border is transparent rather
  // than absent, so chips with and without a visible one have the same size.
  const look = { backgroundColor: background ?? '#efefef', borderColor: border ?? 'transparent' };
  return (
    <View style={[styles.chip, look, style]}>
      <Text numberOfLines={1} style={[styles.text, { color: color ?? '#808080' }]}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { paddingHorizontal: 4, borderWidth: 1, borderRadius: radius.small },
  text: { fontSize: 10, lineHeight: 15 },
});
