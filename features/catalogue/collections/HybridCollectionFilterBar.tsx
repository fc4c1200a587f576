/*
 * Draws a horizontally scrolling row of filter chips over a thin divider. It keeps no state: the
 * parent passes the chosen keys in `types`, a tap hands the chip's key back, and the look changes
 * once the parent renders with new keys.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { chosenState } from '@/common/products/filters/chipLook';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import type { TopicType } from './HybridCollectionsParams';

interface Props {
  filters: readonly TopicType[];
  /** The keys of the chosen chips. */
  types: readonly string[];
  onPressFilterItem(key: string): void;
}

export function HybridCollectionFilterBar({ filters, types, onPressFilterItem }: Props) {
  return (
    <View style={styles.bar}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        {filters.map(({ key, name }) => {
          // The one test behind both the props from `chosenState` and the chip's colours, so the
          // two agree. A key in `types` without a matching filter shows nowhere.
          const isChosen = types.includes(key);
          return (
            <Touchable
              key={key}
              {...chosenState(isChosen)}
              style={styles.target}
              onPress={() => onPressFilterItem(key)}
            >
              <View style={[styles.chip, isChosen && styles.chosenChip]}>
                <Text style={[styles.name, isChosen && styles.chosenName]}>{name}</Text>
              </View>
            </Touchable>
          );
        })}
      </ScrollView>
      <View style={styles.line} />
    </View>
  );
}

/**
 * The touch target is 50 high around a chip of 26, so taps land up to 12 above or below it. The
 * transparent border keeps a chip's size the same when it is chosen.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: colors.white },
  chips: { flexGrow: 1, paddingHorizontal: 8 },
  target: { height: 50, paddingHorizontal: 2, justifyContent: 'center' },
  chip: {
    height: 26,
    paddingHorizontal: 8,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 13,
    borderColor: 'transparent',
  },
  chosenChip: { borderColor: '#ffe1dd', backgroundColor: '#fff7f6' },
  name: { fontSize: 12, color: '#666' },
  chosenName: { color: '#f2816a' },
  line: { height: 0.5, marginHorizontal: 16, backgroundColor: '#f3f3f3' },
});
