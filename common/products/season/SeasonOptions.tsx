/*
 * Lists the seasons that can come first, marks the chosen one, and ends with a row that cancels.
 * Pressing a season only reports it to the caller, which has to store the choice and close the
 * panel, while the cancel row hides the panel itself.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { rootStores } from '@/stores';
import { colors } from '../../theme';
import { Touchable } from '../../ui/buttons/Touchable';
import { Line } from '../../ui/Line';
import { Text } from '../../ui/text/Text';
import { chosenState } from '../filters/chipLook';
import { seasonPriorityLabel } from './seasonPriorityLabel';

export interface SeasonOptionsProps {
  selectedSeason: (option: string) => void;
}

/** For the bottom panel: which season's clothes come first. */
export const SeasonOptions = observer(({ selectedSeason }: SeasonOptionsProps) => {
  const { currentCustomerStore, panelStore } = rootStores;
  // Read during render, so that the observer can follow when the whole switch object is replaced
  // after a choice. The options serve as keys, so they have to differ from each other.
  const { options, selected_option } = currentCustomerStore.season_sort_switch;

  // A selected option that isn't in the list marks no row. Pressing the marked row reports it
  // again like any other.
  return (
    <View>
      {options.map((option, place) => (
        <Touchable
          key={option}
          {...chosenState(option === selected_option)}
          style={[styles.row, place > 0 && styles.divided]}
          onPress={() => selectedSeason(option)}
        >
          {place > 0 && <Line at="top" />}
          <Text style={[styles.label, option === selected_option && styles.selected]}>
            {seasonPriorityLabel(option)}
          </Text>
        </Touchable>
      ))}
      <View style={styles.band} />
      <Touchable style={styles.row} onPress={() => panelStore.hide()}>
        <Text style={styles.label}>取消</Text>
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'center', height: 48 },
  divided: { paddingTop: StyleSheet.hairlineWidth },
  band: { height: 8, backgroundColor: colors.wash },
  label: { fontSize: 15, color: colors.textSoft },
  selected: { color: '#f26043' },
});
