/*
 * Draws a product's attributes as a table, one row for each in the order given, with a title cell
 * and a value cell. Each row works out its values, fades those that aren't the product's own and
 * may add a link, whose tap is left to the caller.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ProductDetail } from '@/common/products/ProductDetail';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import type { Maybe } from '@/stores/records';

/**
 * Compared with whole values, so it has to match the data character for character, or the link
 * doesn't appear.
 */
const CREASES_EASILY = '容易褶皱';

interface Props {
  attributes: Maybe<ProductDetail['attributes']>;
  /** Opens the ironing tips. With it the row about creases gets a link. */
  rhytidectomyTricks?(): void;
  style?: StyleProp<ViewStyle>;
}

/** A row shows all the options of its attribute, and the product's own in dark. */
export function ProductAttributes({ attributes, rhytidectomyTricks, style }: Props) {
  // Null, undefined and an empty list all draw nothing, so the caller needs no check, and the
  // margin it passes in style goes too.
  if (!attributes?.length) return null;
  return (
    <View style={[styles.table, style]}>
      {attributes.map(({ title, options, value }, row) => {
        // Without options the value stands alone and is dark, since it equals itself. With options
        // A, B and C and the value B, A and C get the faint colour.
        const values = options?.length ? options : [value];
        // The link looks for the crease text among all the values shown, so it also appears when
        // the product's own value is another of them.
        return (
          <View key={row} style={styles.row}>
            <View style={styles.titleCell}>
              <Text style={styles.title}>{title}</Text>
            </View>
            <View style={styles.valueCell}>
              <View style={styles.values}>
                {values.map((option, place) => (
                  <Text key={place} style={[styles.value, option !== value && styles.other]}>
                    {option}
                  </Text>
                ))}
              </View>
              {rhytidectomyTricks && values.includes(CREASES_EASILY) && (
                <Touchable onPress={rhytidectomyTricks} {...touchSlop(10)}>
                  <Text style={styles.link}>{'除皱小妙招 >'}</Text>
                </Touchable>
              )}
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The gaps of 1 between the filled cells show what is behind the table and so make its grid lines.
 * Values and link share a lineHeight of 20, which keeps their first lines level.
 */
const styles = StyleSheet.create({
  table: { gap: 1, borderRadius: radius.medium, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: 1 },
  titleCell: {
    width: 88,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#f2f3f5',
  },
  title: { fontSize: fontSize.small, fontWeight: '700', color: colors.text, textAlign: 'center' },
  valueCell: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-start',
    padding: 10,
    paddingLeft: 14,
    backgroundColor: '#f7f8fa',
  },
  values: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: space.medium },
  value: { flexShrink: 1, fontSize: fontSize.small, lineHeight: 20, color: colors.text },
  other: { color: '#ccc' },
  link: { fontSize: 11, lineHeight: 20, color: colors.accent },
});
