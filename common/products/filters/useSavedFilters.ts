import { useNavigation } from '@react-navigation/native';
import type { PanelFilters } from '@/stores/catalogue/applyPanelFilters';
import { useDeviceEvent } from '../../useDeviceEvent';
import type { FilterEventName, FilterEventPayload } from './FILTER_EVENTS';

/** Hears what the filter panel has saved for the list in front. */
export function useSavedFilters(event: FilterEventName, listener: (saved: PanelFilters) => void) {
  const navigation = useNavigation();
  useDeviceEvent<Partial<FilterEventPayload> | undefined>(event, (saved) => {
    // A screen of the same kind further down the stack hears the event too.
    if (navigation.isFocused()) listener(saved?.filters ?? {});
  });
}
