/*
 * Lays a card with a button for each category over the area of its parent. It keeps no state:
 * choices go through `toggle` and come back in `chosen`, and closing is left to the parent, which
 * stops rendering it after `onClose`. Choosing a category does not close it, so several can be
 * toggled in a row.
 */
import { StyleSheet, View } from 'react-native';
import { chosenState } from '@/common/products/filters/chipLook';
import { keyOf, labelOf } from '@/common/products/filters/terms';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { useBackKey } from '@/common/useBackKey';
import type { Categories } from './Categories';

interface Props {
  categories: Categories;
  /**
   * Called from the layer, the heading and the back key.
   */
  onClose(): void;
}

/** All categories at once, in place of the pinned strip. Any tap beside a category closes it. */
export function ActivityCategoryPanel({ categories, onClose }: Props) {
  const { terms, chosen, toggle } = categories;
  useBackKey(onClose);

  // The layer is itself a button, with the category buttons inside. An inner button takes its own
  // touch, so choosing does not reach `onClose`, while the gaps between buttons do.
  // `accessible={false}` keeps screen readers from merging the whole panel into one element, and
  // the full `activeOpacity` stops it from fading under a tap.
  return (
    <Touchable
      activeOpacity={1}
      testID="category-panel"
      accessible={false}
      style={styles.layer}
      onPress={onClose}
    >
      <View style={styles.card}>
        <Touchable style={styles.heading} onPress={onClose}>
          <Text style={styles.title}>全部品类</Text>
          <Icon name="chevron-up" size={13} color={colors.textSoft} />
        </Touchable>
        <View style={styles.buttons}>
          {terms.map((term) => (
            <ActivityCategoryButton
              key={keyOf(term)}
              label={labelOf(term)}
              isChosen={chosen.includes(keyOf(term))}
              onPress={() => toggle(keyOf(term))}
            />
          ))}
        </View>
      </View>
    </Touchable>
  );
}

interface ButtonProps {
  label: string;
  isChosen: boolean;
  onPress(): void;
}

/**
 * The look follows `isChosen` alone, so a tap changes the colours only once the new choice has
 * come back from above.
 */
function ActivityCategoryButton({ label, isChosen, onPress }: ButtonProps) {
  return (
    <Touchable
      {...chosenState(isChosen)}
      style={[styles.button, isChosen && styles.chosenButton]}
      onPress={onPress}
    >
      <Text style={[styles.label, isChosen && styles.chosenLabel]}>{label}</Text>
    </Touchable>
  );
}

/**
 * Before scaling, a button and its left margin take 76 + 12 = 88, so a width of 375 holds four
 * (352) and wraps the fifth. The button's radius of 16 is half its height, which rounds the ends
 * fully.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    zIndex: 2,
    alignItems: 'center',
    overflow: 'hidden',
    cursor: 'auto',
  },
  card: {
    width: '100%',
    paddingBottom: 4,
    backgroundColor: colors.white,
    boxShadow: '0 6px 12px rgba(0, 0, 0, 0.1)',
  },
  heading: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  title: { fontSize: fontSize.body, fontWeight: '600', color: colors.text },
  buttons: { flexDirection: 'row', flexWrap: 'wrap' },
  button: {
    width: scaleSize(76),
    height: scaleSize(32),
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: scaleSize(12),
    marginBottom: 12,
    borderWidth: 1,
    borderColor: '#ccc',
    borderRadius: scaleSize(16),
  },
  chosenButton: { borderColor: colors.accent, backgroundColor: colors.accent },
  label: { fontSize: fontSize.small, color: colors.textSoft },
  chosenLabel: { color: colors.white },
});
