import { ScrollView, View } from 'react-native';
import { barLook } from '@/common/products/filters/barLook';
import { chosenLook } from '@/common/products/filters/chipLook';
import { findLabel } from '@/common/products/filters/terms';
import { Line } from '@/common/ui/Line';
import { Text } from '@/common/ui/text/Text';
import { TEMPERATURES } from '@/stores/catalogue/builtInFilterTerms';

/** Reminds her of what is chosen while the chips are out of sight. */
export function ChosenFilterBar({ keys }: { keys: readonly string[] }) {
  if (keys.length === 0) return null;
  return (
    <View role="group" aria-label="已选筛选" style={barLook.bar}>
      <Line at="bottom" />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={barLook.chips}
      >
        {keys.map((key, place) => (
          <View key={place} style={[barLook.chip, chosenLook.pill]}>
            {/* The keys of categories and colours are their names. */}
            <Text style={[barLook.label, chosenLook.text]}>
              {findLabel(TEMPERATURES, key) ?? key}
            </Text>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}
