/*
 * Shows a row of colour squares, each with its name on it, and falls back to theme colours where a
 * mood brings none. Pressing one opens the products of its search slot and then reports the click.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import type { Column } from '@/common/viewability/Column';
import type { Member } from '@/stores/records';
import { AccentHeading } from './AccentHeading';
import type { PortraitCloset } from './getCollectionGroups';

type Mood = Member<PortraitCloset, 'color_list'>;

interface Props {
  data: readonly Mood[];
  column: Column;
  navigation: AppNavigation;
  onClick(): void;
}

export function ColorMoodRow({ data, column, navigation, onClick }: Props) {
  function open({ product_search_slot: slot, title }: Mood) {
    // Without a slot id there is nothing to open, so the press neither navigates nor counts as a
    // click.
    if (!slot?.id) return;
    // The screen takes the mood in the form of an occasion, with its id as a string. The name
    // passed on is the mood's title, while the square itself shows mood.name.
    const occasion = { id: String(slot.id), name: title };
    navigation.navigate('ProductsOccasion', { occasion, column, isPersonalClosetColors: true });
    onClick();
  }

  return (
    <View style={styles.card}>
      <AccentHeading title="色彩心情" />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {data.map((mood, place) => (
          <Touchable
            key={place}
            style={[
              styles.square,
              { backgroundColor: mood.color ?? colors.wash },
              mood.color === '#FFFFFF' && styles.outlined,
            ]}
            onPress={() => open(mood)}
          >
            <Text style={[styles.name, { color: mood.font_color ?? colors.text }]}>
              {mood.name}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The outline goes to moods whose colour is '#FFFFFF', as a white square would have no visible
 * edge on a white background.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 14, gap: 12 },
  row: { paddingHorizontal: space.medium, gap: space.small },
  square: {
    width: 68,
    height: 68,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.medium,
  },
  outlined: { borderWidth: 1, borderColor: colors.line },
  name: { fontSize: 13 },
});
