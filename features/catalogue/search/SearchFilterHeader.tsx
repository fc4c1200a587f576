/*
 * Turns the chips offered by the latest answer into rows and hands each chip the keys chosen for
 * its kind. A tap goes out through onToggle, and the row draws again when the search's filter or
 * offer is replaced.
 */
import { observer } from 'mobx-react';
import { View } from 'react-native';
import { FilterTermChip } from '@/common/products/filters/FilterTermChip';
import { FilterTermRow, RowSeparator } from '@/common/products/filters/FilterTermRow';
import { toTerm } from '@/stores/catalogue/builtInFilterTerms';
import { SEARCH_KINDS, type Search, type SearchKind } from './Search';

interface Props {
  search: Search;
  onToggle(kind: SearchKind, key: string): void;
}

/** A row of chips for each kind of filter that the service offers for the keyword. */
export const SearchFilterHeader = observer(({ search: { offer, filter }, onToggle }: Props) =>
  SEARCH_KINDS.map((kind) => {
    const terms = offer?.[kind]?.map(({ key, text }) => toTerm({ id: key, name: text }));
    // No answer yet, a null offer, a kind left out and an empty list all end here, so no separator
    // is drawn without its chips.
    if (!terms?.length) return null;
    return (
      <View key={kind}>
        <FilterTermRow
          data={terms}
          renderItem={({ item }) => (
            <FilterTermChip
              item={item}
              filters={filter[kind] ?? []}
              typeName={kind}
              didSelected={(key) => onToggle(kind, key)}
            />
          )}
        />
        <RowSeparator />
      </View>
    );
  }),
);
