import { useNavigation } from '@react-navigation/native';
import type { PanelFilters } from '@/stores/catalogue/toggleFilter';
import type { FilteredList } from '../../events/AppEvents';
import { useEvent } from '../../events/useEvent';

/** Hears what the filter panel has saved for the list in front. */
export function useSavedFilters(list: FilteredList, listener: (saved: PanelFilters) => void) {
  const navigation = useNavigation();
  useEvent('filtersSaved', (saved) => {
    // A screen of the same kind further down the stack hears the event too.
    if (saved.list === list && navigation.isFocused()) listener(saved.filters);
  });
}
