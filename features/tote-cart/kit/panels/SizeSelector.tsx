/*
 * Draws sizes as a radio group of chips and reports a tap with the item itself. It keeps no state:
 * which chip is selected or recommended is found by comparing size names on each render. Whether a
 * chip can be tapped follows one of two rules, the giveaway's own count or the item's `swappable`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { l10nForSize } from '@/stores/product/sizeNames';
import type { Maybe } from '@/stores/records';
import type { ProductSize, Size } from '../CartProduct';

interface Marks {
  selectedSize?: Maybe<ProductSize>;
  recommendedSize?: Maybe<Size>;
  /** A giveaway: its own stock counts, and shows until it has ended. */
  showCount?: boolean;
  /**
   * Matters only together with `showCount`: the counts then go and every chip is disabled.
   */
  isEnded?: Maybe<boolean>;
}

interface Props<Item> extends Marks {
  data: Maybe<readonly Item[]>;
  style?: StyleProp<ViewStyle>;
  didSelectedItem(productSize: Item): void;
}

/** So many fit beside the link to their chart, which is up to XXL. */
const MOST_WIDE_CHIPS = 6;

export function SizeSelector<Item extends ProductSize>({
  data,
  style,
  didSelectedItem,
  ...marks
}: Props<Item>) {
  // Applies to the whole group, so the chips stay alike: six sizes are all wide, seven are all
  // slim with gaps of 3 instead of 6. Null data counts as not slim and gives an empty group.
  const isSlim = !!data && data.length > MOST_WIDE_CHIPS;
  return (
    <View role="radiogroup" style={[styles.chips, isSlim && styles.close, style]}>
      {data?.map((item, place) => (
        <SizeChip
          key={place}
          item={item}
          {...marks}
          isSlim={isSlim}
          onPress={() => didSelectedItem(item)}
        />
      ))}
    </View>
  );
}

type ChipProps = Marks & { item: ProductSize; isSlim: boolean; onPress(): void };

function SizeChip({ item, selectedSize, recommendedSize, onPress, ...props }: ChipProps) {
  const { showCount, isEnded } = props;
  const name = item.size?.name;
  // A missing count is taken as 0, so a giveaway size without one can't be picked.
  const left = item.giveaway_swappable_count ?? 0;
  // Names are compared, not objects, so that a size taken from another answer still matches its
  // chip. The check for a selection comes first: without it, no selection would match a chip that
  // has no size name.
  const isSelected = !!selectedSize && selectedSize.size?.name === name;
  const isRecommended = !!recommendedSize && recommendedSize.name === name;
  const hasCount = showCount && !isEnded;
  // A giveaway with 3 left can be picked until it has ended, and with 0 left it can't. Without
  // `showCount` the count plays no part: `swappable` alone decides, even if 3 are left.
  const isSelectable = showCount ? hasCount && left > 0 : item.swappable;
  // The last colour wins, so a selected chip that can't be picked has white text on its grey
  // ground, not faint text.
  const ink = [styles.label, !isSelectable && styles.faint, isSelected && styles.onDark];

  // The order of the styles matters here too: the selected look comes last and covers the
  // recommended border, so a chip that is both looks selected. A disabled chip may still be the
  // selected one and is announced as checked.
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      disabled={!isSelectable}
      style={[
        styles.chip,
        props.isSlim && styles.slim,
        hasCount && styles.tall,
        !isSelectable && styles.greyed,
        isRecommended && styles.recommended,
        isSelected && (isSelectable ? styles.selected : styles.selectedGreyed),
      ]}
      onPress={onPress}
    >
      <Text style={[ink, hasCount && styles.large]}>{l10nForSize(item.size?.abbreviation)}</Text>
      {hasCount && <Text style={[ink, styles.count]}>仅剩{left}件</Text>}
    </Touchable>
  );
}

/**
 * Slim chips may go down to 28 and lose their side padding. Seven of them with six gaps of 3 need
 * 7 × 28 + 6 × 3 = 214 at least; where there is more room they grow, up to 40 each.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: {
    minWidth: 42,
    height: 34,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.small,
    borderColor: '#e0e0e0',
  },
  close: { gap: 3 },
  // Up to XXXL they share one line, also of the narrowest phone.
  slim: { flexGrow: 1, minWidth: 28, maxWidth: 40, paddingHorizontal: 0 },
  tall: { height: 48 },
  greyed: { borderColor: colors.wash, backgroundColor: colors.wash },
  recommended: { borderColor: colors.textSoft },
  selected: { borderColor: colors.text, backgroundColor: colors.text },
  selectedGreyed: { borderColor: '#ccc', backgroundColor: '#ccc' },
  label: { fontSize: 13, color: colors.text },
  large: { fontSize: fontSize.large },
  count: { fontSize: 10 },
  faint: { color: '#ccc' },
  onDark: { color: colors.white },
});
