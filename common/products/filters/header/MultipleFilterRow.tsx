/*
 * Sums up the chosen sizes, weather and colours in three buttons that all call the same opener.
 * The row works out short texts from the chosen keys at each drawing, while the memoized buttons
 * redraw only when their own text changes. That holds because they receive nothing but strings and
 * one steady callback.
 */
import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import type { Term } from '@/stores/catalogue/builtInFilterTerms';
import { colors, fontSize, space } from '../../../theme';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Text } from '../../../ui/text/Text';
import { chosenLook } from '../chipLook';
import type { AllPanelFilters } from '../copyPanelFilters';
import { RowSeparator } from '../FilterTermRow';
import { summarizeChoices } from './summarizeChoices';
import { Triangle } from './Triangle';

interface Props {
  filters: AllPanelFilters;
  /** Members are offered other sizes than visitors. */
  sizes: readonly Term[];
  openFilterView?: () => void;
}

/** Size, weather and colour in one row. They are chosen in the filter panel. */
export function MultipleFilterRow({ filters, sizes, openFilterView }: Props) {
  const { temperature, colorFamilies } = rootStores.filtersTermsStore;
  const latestOpener = useLatest(openFilterView);
  // Keeps its identity even when the caller passes a new opener at each drawing, and looks up the
  // current one at the tap. Without an opener a tap does nothing.
  const open = useCallback(() => latestOpener.current?.(), [latestOpener]);
  // The names serve as keys, as the order of the buttons and as the text of an empty choice. Three
  // chosen terms labelled A, B and C give "A,B...", and none gives an empty text.
  const values = {
    尺码: summarizeChoices(filters.in_stock_in_sizes, sizes),
    天气: summarizeChoices(filters.temperature, temperature),
    颜色: summarizeChoices(filters.color_families, colorFamilies),
  };

  return (
    <>
      <RowSeparator />
      <View style={styles.row}>
        {Object.entries(values).map(([name, value]) => (
          <MultipleFilterButton key={name} typeName={name} value={value} openFilterView={open} />
        ))}
      </View>
    </>
  );
}

interface ButtonProps {
  typeName: string;
  value: string;
  openFilterView: () => void;
}

/**
 * The value is both the text and the state: an empty one shows the name with a faint triangle, any
 * other shows itself in the chosen look.
 */
const MultipleFilterButton = memo(({ typeName, value, openFilterView }: ButtonProps) => (
  <Touchable
    {...touchSlop(8)}
    style={[styles.button, !!value && chosenLook.pill]}
    onPress={openFilterView}
  >
    <Text numberOfLines={1} style={[styles.text, !!value && chosenLook.text]}>
      {value || typeName}
    </Text>
    <Triangle color={value ? colors.accent : colors.textFaint} />
  </Touchable>
));

/**
 * Three buttons ask for 288 in width besides the gaps and the padding, and flexShrink lets them
 * narrow where the row has less.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.small,
    height: 48,
    paddingHorizontal: space.medium,
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    flexShrink: 1,
    width: 96,
    height: 26,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 13,
    borderColor: colors.wash,
    backgroundColor: colors.wash,
  },
  text: { flexShrink: 1, fontSize: fontSize.small, color: colors.textSoft },
});
