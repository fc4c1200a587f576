/*
 * Edits a draft of a list's filters and hands it over only on finishing. Toggles, the fit-first
 * switch and reset each replace the draft in state, and the sections are worked out again from its
 * filter_terms on each render. Finishing emits filtersSaved with the outcome and hides the panel.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { rootStores } from '@/stores';
import { trackFilter } from '@/stores/catalogue/toggleFilter';
import { emit } from '../../events/events';
import { colors } from '../../theme';
import { useInsets } from '../../ui/edges/useInsets';
import { scaleSize } from '../../ui/scaleSize';
import { FitFirstSwitch } from './FitFirstSwitch';
import { FilterActions } from './panel/FilterActions';
import type { FilterPanelProps } from './panel/FilterPanelProps';
import { FilterSection } from './panel/FilterSection';
import { getPanelSections, type PanelSection } from './panel/getPanelSections';
import { canReset, hasChanged, openDraft, resetDraft, toggleTerm } from './panel/PanelDraft';
import { toSavedFilters } from './panel/toSavedFilters';

/** The side panel with all the filters of a list. Closing it without saving drops every edit. */
function FiltersContainer(panel: FilterPanelProps) {
  const { currentCustomerStore, panelStore } = rootStores;
  const { top } = useInsets();
  // The initializer runs on the first render only, so later changes of the panel's props don't
  // reach a draft that is already open.
  const [draft, setDraft] = useState(() => openDraft(panel));
  const { lists, isOnFitFirstSwitch } = draft;
  const sections = getPanelSections(panel, lists.filter_terms);
  // Hooks must stay above this return, or their number would differ between renders.
  if (sections.length === 0) return <View />;

  const didSelected = (key: string, { list, heading }: PanelSection) => {
    setDraft((current) => toggleTerm(current, list, key));
    // `lists` still shows the state before this tap, so a key that is missing from it is one being
    // chosen, and true is tracked.
    trackFilter(key, heading, !lists[list].includes(key));
  };

  const finishFilters = () => {
    // The button is still there while the panel slides out.
    if (panelStore.panel?.isClosing) return;
    // An unchanged draft emits nothing, so the list isn't told to refresh for nothing. The panel
    // hides either way.
    if (hasChanged(panel, draft)) emit('filtersSaved', toSavedFilters(panel, draft));
    panelStore.hide();
  };

  return (
    <View role="dialog" aria-label="筛选" style={[styles.panel, { paddingTop: top }]}>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.sections}>
        {sections.map((section) => {
          // Fit-first and hand-picked sizes exclude each other on screen: while the switch is on,
          // the sizes are disabled. The switch itself shows for valid subscribers only, and
          // turning it leaves the sizes already chosen in the draft.
          const isSizes = section.list === 'in_stock_in_sizes';
          return (
            <FilterSection
              key={`${section.list} ${section.heading}`}
              section={section}
              selectedItems={lists[section.list]}
              disabled={isSizes && isOnFitFirstSwitch}
              didSelected={didSelected}
            >
              {isSizes && currentCustomerStore.isValidSubscriber && (
                <FitFirstSwitch
                  isOn={isOnFitFirstSwitch}
                  onToggle={(isOn) => setDraft({ lists, isOnFitFirstSwitch: isOn })}
                />
              )}
            </FilterSection>
          );
        })}
      </ScrollView>
      <FilterActions
        resetDisabled={!canReset(panel, draft)}
        resetFilters={() => setDraft(resetDraft(panel))}
        finishFilters={finishFilters}
      />
    </View>
  );
}

export default observer(FiltersContainer);

const styles = StyleSheet.create({
  // It takes the height that it is given: that of its sections must not stretch the overlay.
  panel: { width: scaleSize(300), height: 0, flexGrow: 1 },
  sections: { backgroundColor: colors.wash },
});
