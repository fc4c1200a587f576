/*
 * Lists a garment's extra parts as small labels, each with 含 before its title. They wrap in a row
 * unless `block` is set, which leaves out the row style so that the default column applies.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, radius } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';

interface Props {
  parts: Maybe<readonly { title?: Maybe<string> }[]>;
  partViewStyle?: StyleProp<ViewStyle>;
  /** One under another, instead of in a wrapping row. */
  block?: boolean;
}

/** What comes with a garment: a belt, a brooch. */
export function ProductPartsList({ parts, partViewStyle, block }: Props) {
  // Null and an empty list both give nothing, so no empty view takes up a gap in the parent.
  if (!parts?.length) return null;
  return (
    <View style={[styles.list, !block && styles.wrapping]}>
      {parts.map(({ title }, place) => (
        <View key={place} style={[styles.part, partViewStyle]}>
          <Text style={styles.title}>含{title}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { alignItems: 'flex-start', gap: 4 },
  wrapping: { flexDirection: 'row', flexWrap: 'wrap' },
  part: { paddingHorizontal: 6, borderRadius: radius.small, backgroundColor: colors.wash },
  title: { fontSize: 10, lineHeight: 18, color: colors.textSoft },
});
