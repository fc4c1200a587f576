import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { guideTarget } from '@/common/guides/guideTargets';
import { colors, space } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { Section, sectionStyles } from '../checkout/Section';
import { getBuyableRows, isSameItem, type KeptItem } from './KeptItem';
import { ToteItemTile } from './ToteItemTile';

interface Props {
  /** It stays selected. */
  first: KeptItem;
  selected: readonly KeptItem[];
  onToggle(item: KeptItem): void;
}

export const BuyableItems = observer(({ first, selected, onToggle }: Props) => {
  const rows = getBuyableRows(rootStores.totesStore.current_totes, first, selected);
  if (rows.length === 0) return null;

  return (
    <Section style={sectionStyles.items}>
      <View {...guideTarget('garments to buy')} style={styles.rows}>
        {rows.map((items, place) => (
          <ScrollView
            key={place}
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.row}
            contentContainerStyle={styles.tiles}
          >
            {items.map((item) => (
              <ToteItemTile
                key={item.id}
                product={item}
                isSelected={selected.some((chosen) => isSameItem(chosen, item))}
                disableSelect={isSameItem(item, first)}
                setSelectProduct={onToggle}
              />
            ))}
          </ScrollView>
        ))}
      </View>
      {rows.length > 1 && <Text style={styles.note}>*可同时购买2个衣箱的商品</Text>}
    </Section>
  );
});

const styles = StyleSheet.create({
  rows: { gap: space.medium },
  row: { marginHorizontal: -space.medium },
  tiles: { gap: 10, paddingHorizontal: space.medium },
  note: { fontSize: 11, color: colors.textFaint },
});
