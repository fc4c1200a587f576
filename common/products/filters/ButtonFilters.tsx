import { Observer } from 'mobx-react';
import { ScrollView, View } from 'react-native';
import type { FilterChoices } from '@/stores/catalogue/toggleFilter';
import { Touchable } from '../../ui/buttons/Touchable';
import { Line } from '../../ui/Line';
import { SizeText } from '../../ui/text/SizeText';
import { AllFiltersButton } from './AllFiltersButton';
import { barLook } from './barLook';
import { chosenLook } from './chipLook';
import { getChosenKeys } from './getChosenKeys';
import { translateTerms } from './translateTerms';

interface Props {
  /** A list's store, or its own state. */
  productsStore: Partial<Omit<FilterChoices, 'filters'>> & {
    filters: Partial<FilterChoices['filters']>;
  };
  openFilterView: () => void;
  /** A key that gets no chip. */
  filterId?: string | number | null;
}

/** Lies over the top edge of a list whose header is out of sight, and sums up what is chosen. */
export function ButtonFilters({ productsStore, openFilterView, filterId }: Props) {
  const drawChips = () => {
    const { filters, filter_selections, secondFilterTerms } = productsStore;
    const keys = getChosenKeys({ ...filters, filter_selections, secondFilterTerms }, filterId);
    const labels = keys.length > 0 ? keys.map(translateTerms) : ['全部'];
    return (
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={barLook.chips}
      >
        {labels.map((label, place) => (
          <Touchable key={place} style={[barLook.chip, chosenLook.pill]} onPress={openFilterView}>
            <SizeText style={[barLook.label, chosenLook.text]}>{label}</SizeText>
          </Touchable>
        ))}
      </ScrollView>
    );
  };

  return (
    <View role="toolbar" aria-label="已选筛选" style={barLook.bar}>
      <Line at="bottom" />
      {/* Unlike `observer`, it also follows its parent: a plain state changes in place, unseen. */}
      <Observer>{drawChips}</Observer>
      <AllFiltersButton openFilterView={openFilterView} />
    </View>
  );
}
