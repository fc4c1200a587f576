import xor from 'lodash/xor';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { scaleSize } from '@/common/ui/scaleSize';
import { PERSONALITY } from '@/stores/style/PERSONALITY';
import { AttributePreferenceItem } from './AttributePreferenceItem';

interface Props {
  /** Read only when the grid is made. */
  defaultTypes?: readonly string[] | null;
  /** Gets all chosen types after every tap, in the order in which she chose them. */
  didSelectedType(types: string[]): void;
  style?: StyleProp<ViewStyle>;
}

/** The kinds of garment that she likes, any number of them. */
export function AttributePreferences({ defaultTypes, didSelectedType, style }: Props) {
  const [chosen, setChosen] = useState(defaultTypes ?? []);
  const toggle = (type: string) => {
    const types = xor(chosen, [type]);
    setChosen(types);
    didSelectedType(types);
  };

  return (
    <View collapsable={false} style={[styles.grid, style]}>
      {PERSONALITY.map((item) => (
        <AttributePreferenceItem
          key={item.type}
          type={item.type}
          item={item}
          isSelected={chosen.includes(item.type)}
          onSelect={toggle}
          style={styles.tile}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 14 },
  tile: { width: '30.5%', height: scaleSize(140) },
});
