import { useCallback } from 'react';
import { useLatest } from '@/platform/useLatest';
import { copyFilterLists, type FilterLists } from '../FilterLists';
import type { FilterHeaderProps } from './FilterHeaderProps';

/** What every row of a header needs. */
export interface Chips {
  filters: FilterLists;
  didSelected: (key: string, kind: string) => void;
}

/** For an observer: copying the lists reads them, so it redraws when a store changes one. */
export function useChips(props: FilterHeaderProps): Chips {
  const { filters, secondFilterTerms = filters.secondFilterTerms } = props;
  const list = useLatest(props);
  const didSelected = useCallback(
    (key: string, kind: string) => {
      list.current.updateFilters(kind, key);
      list.current.onRefresh?.();
    },
    [list],
  );
  return { filters: copyFilterLists({ ...filters, secondFilterTerms }), didSelected };
}
