import { observer } from 'mobx-react';
import { Pressable, StyleSheet, View } from 'react-native';
import { rootStores } from '@/stores';
import { colors } from '../../theme';
import { Text } from '../../ui/text/Text';
import { chosenState } from '../filters/chipLook';
import { seasonPriorityLabel } from './seasonPriorityLabel';

export interface SeasonOptionsProps {
  selectedSeason: (option: string) => void;
}

/** For the bottom panel: which season's clothes come first. */
export const SeasonOptions = observer(({ selectedSeason }: SeasonOptionsProps) => {
  const { currentCustomerStore, panelStore } = rootStores;
  const { options, selected_option } = currentCustomerStore.season_sort_switch;

  return (
    <View>
      {options.map((option, place) => (
        <Pressable
          key={option}
          role="button"
          {...chosenState(option === selected_option)}
          style={[styles.row, place > 0 && styles.divided]}
          onPress={() => selectedSeason(option)}
        >
          <Text style={[styles.label, option === selected_option && styles.selected]}>
            {seasonPriorityLabel(option)}
          </Text>
        </Pressable>
      ))}
      <View style={styles.band} />
      <Pressable role="button" style={styles.row} onPress={() => panelStore.hide()}>
        <Text style={styles.label}>取消</Text>
      </Pressable>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'center', height: 48 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  band: { height: 8, backgroundColor: colors.wash },
  label: { fontSize: 15, color: colors.textSoft },
  selected: { color: '#f26043' },
});
