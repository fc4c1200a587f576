import { useCallback } from 'react';
import { useLatest } from '@/platform/useLatest';
import type { FilterKind } from '@/stores/catalogue/toggleFilter';
import { type AllPanelFilters, copyPanelFilters } from '../copyPanelFilters';
import type { FilterHeaderProps } from './FilterHeaderProps';

/** What every row of a header needs. */
export interface Chips {
  filters: AllPanelFilters;
  didSelected(key: string, kind: FilterKind): void;
}

/** For an observer: copying the lists reads them, so it redraws when a store changes one. */
export function useChips(props: FilterHeaderProps): Chips {
  const { filters, secondFilterTerms = filters.secondFilterTerms } = props;
  const list = useLatest(props);
  const didSelected = useCallback(
    (key: string, kind: FilterKind) => {
      list.current.updateFilters(kind, key);
      list.current.onRefresh?.();
    },
    [list],
  );
  return { filters: copyPanelFilters({ ...filters, secondFilterTerms }), didSelected };
}
