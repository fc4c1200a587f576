/*
 * Keeps the state of one closet list and ties its choices, pages and filter panel together. A
 * choice first changes the shared choices object and then restarts the pages through reload; the
 * order matters because getVariables reads the choices when a page is requested. Tabs and saved
 * filters replace the whole set of choices, while a dropped chip toggles a single term.
 */
import { useNavigation } from '@react-navigation/native';
import compact from 'lodash/compact';
import { useState } from 'react';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { useListScroll } from '@/common/paging/useListScroll';
import { usePagedLoader } from '@/common/paging/usePagedLoader';
import { copyPanelFilters } from '@/common/products/filters/copyPanelFilters';
import { FitFirst } from '@/common/products/filters/FitFirst';
import { getChosenFilters } from '@/common/products/filters/getChosenFilters';
import { showFilterPanel } from '@/common/products/filters/showFilterPanel';
import { isWholeKind } from '@/common/products/filters/terms';
import { useSavedFilters } from '@/common/products/filters/useSavedFilters';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import { rootStores } from '@/stores';
import { applyPanelFilters } from '@/stores/catalogue/applyPanelFilters';
import type { PanelFilters } from '@/stores/catalogue/toggleFilter';
import { type FilterKind, toggleFilter } from '@/stores/catalogue/toggleFilter';
import { type ClosetState, newClosetState } from './ClosetState';
import {
  type ClosetListKind,
  type ClosetType,
  defaultTermOf,
  getClosetVariables,
  getFirstType,
} from './closetLists';

export type ClosetListModel = ReturnType<typeof useClosetList>;

/** Loads a list of her own products, and again after each of her choices. A visitor's asks nothing. */
export function useClosetList(
  kind: ClosetListKind,
  { type, state }: { type?: ClosetType; state?: ClosetState },
) {
  const navigation = useNavigation<AppNavigation>();
  const scroll = useListScroll();
  const [selectedType, setSelectedType] = useState(getFirstType(kind, type));
  // Settled at the first render: a state or type passed later has no effect. A state from the
  // caller brings its own choices and pages, which then belong to the caller as well.
  const [{ choices, pages }] = useState(() => state ?? newClosetState(selectedType));
  const [fitFirst] = useState(() => new FitFirst());
  const [isClickedFilter, setIsClickedFilter] = useState(false);

  const getVariables = (page: number) => getClosetVariables(kind, choices, page, fitFirst.isOn);
  const list = usePagedLoader(pages, {
    startsIdle: !rootStores.currentCustomerStore.id,
    request: (page) => kind.request(getVariables(page)),
    // A kind without a countGone counts none as gone.
    countGone: (answer) => kind.countGone?.(pages.items, answer) ?? 0,
    scroll,
    onAnswer: fitFirst.announce,
    onFailure: fitFirst.dropAnnouncement,
  });
  // A visitor's list starts idle, so signing in is what sets it going.
  useSignInChange({ onSignIn: () => list.startOver() });

  // The flag is never set back. From her first choice on, the header stays even over an empty
  // list.
  function reload() {
    setIsClickedFilter(true);
    list.startOver();
  }

  // The tab is passed in because selectedType still holds the old one while selectType runs.
  function replaceChoices(chosen: PanelFilters, tab: ClosetType) {
    const lists = copyPanelFilters(chosen);
    // Without a term of its own the set falls back to the tab's default. compact leaves the list
    // empty if the tab has none.
    if (lists.filter_terms.length === 0) lists.filter_terms = compact([defaultTermOf(tab)]);
    applyPanelFilters(choices, lists);
    reload();
  }
  useSavedFilters(kind.list, (saved) => replaceChoices(saved, selectedType));

  return {
    kind,
    list,
    scroll,
    choices,
    fitFirst,
    selectedType,
    isClickedFilter,
    getVariables,

    selectType(tab: ClosetType) {
      setSelectedType(tab);
      // The empty set clears what she chose under the former tab, leaving just the new tab's
      // default term.
      replaceChoices({}, tab);
    },

    dropTerm(filterKind: FilterKind, key: string) {
      toggleFilter(choices, filterKind, key, { defaultTerm: defaultTermOf(selectedType) });
      reload();
    },

    toggleFitFirst(isOn: boolean) {
      // On a false answer nothing is reloaded here; toggle has been handed reload and can call it
      // itself.
      if (fitFirst.toggle(isOn, navigation, reload)) reload();
    },

    openFilterView() {
      // Terms for a whole kind are left out, since productType tells the panel the tab: under
      // 'clothing' it is the kind's productType followed by '-clothing'.
      const filter_terms = choices.filters.filter_terms.filter((key) => !isWholeKind(key));
      showFilterPanel({
        name: kind.panelName,
        data: {
          productType:
            selectedType === 'all' ? kind.productType : `${kind.productType}-${selectedType}`,
          filters: { ...getChosenFilters(choices), filter_terms },
        },
      });
    },
  };
}
