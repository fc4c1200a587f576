/*
 * Draws the header row of a table, whose first column may have a width of its own while the others
 * share the rest evenly.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { colors } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';

interface Props {
  titles: readonly string[];
  /** The first column's width; without it all are alike. */
  first?: StyleProp<TextStyle>;
}

/**
 * The titles after the first serve as keys and must differ from one another. A given first style
 * replaces the flex of the even columns.
 */
export function ColumnTitles({ titles: [lead, ...others], first = styles.even }: Props) {
  return (
    <View style={styles.row}>
      <Text style={[styles.title, first]}>{lead}</Text>
      {others.map((title) => (
        <Text key={title} style={[styles.title, styles.even]}>
          {title}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 44, flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: 13, color: colors.textFaint, textAlign: 'center' },
  even: { flex: 1 },
});
