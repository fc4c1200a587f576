/*
 * Lays out a tote's products as tiles, four to a row, with the promotions that apply to the tote
 * underneath. It starts folded to the first row and keeps the open state itself. The texts in
 * `fromPrices` are looked up by product id, so a tile gets its own price and not the whole record,
 * while `tote` and `actions` go through to it unchanged.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { Line } from '@/common/ui/Line';
import { TotePromotionCard } from '@/features/payments/kit/TotePromotionCard';
import { FoldLink } from '../../parts/TextLink';
import { CARD_PADDING } from '../../parts/toteLook';
import { sortedToteProducts } from '../card/toteCardRules';
import type { FromPrices } from '../fromPrices';
import type { ToteProps } from '../useToteActions';
import { ToteProductTile } from './ToteProductTile';

/**
 * Tied to the 25% width of `cell`: four of those fill a row. Change both together, or the dividers
 * land in the wrong columns.
 */
const PER_ROW = 4;

export function ToteProductGrid({ fromPrices, ...props }: ToteProps & { fromPrices: FromPrices }) {
  const navigation = useNavigation<AppNavigation>();
  const [isOpen, setIsOpen] = useState(false);
  const items = sortedToteProducts(props.tote);
  const plans = props.tote.eligiable_operation_plans;
  // Four items fill the row and need no link. With five, the closed grid shows the first four of
  // the sorted order.
  const isFoldable = items.length > PER_ROW;

  return (
    <View>
      <View style={styles.tiles}>
        <Line at="top" />
        {(isOpen ? items : items.slice(0, PER_ROW)).map((item, index) => (
          <View
            key={item.id ?? `at ${index}`}
            style={[styles.cell, (index + 1) % PER_ROW > 0 && styles.divided]}
          >
            <Line at="bottom" />
            {(index + 1) % PER_ROW > 0 && <Line at="right" />}
            <ToteProductTile item={item} fromPrice={fromPrices[String(item.id)]} {...props} />
          </View>
        ))}
      </View>
      {!!plans?.length && (
        <View style={[styles.promotions, !isFoldable && styles.last]}>
          <TotePromotionCard data={plans} navigation={navigation} />
        </View>
      )}
      {isFoldable && <FoldLink isOpen={isOpen} onToggle={() => setIsOpen(!isOpen)} />}
    </View>
  );
}

const { hairlineWidth } = StyleSheet;

/**
 * `divided` goes with the right-hand line: tiles 1 to 3 of a row have both, the 4th neither.
 * `last` gives the promotions a bottom margin when no fold link follows them.
 */
const styles = StyleSheet.create({
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingTop: hairlineWidth,
  },
  cell: { width: '25%', paddingBottom: hairlineWidth },
  divided: { paddingRight: hairlineWidth },
  promotions: { marginTop: 13, paddingHorizontal: CARD_PADDING },
  last: { marginBottom: 13 },
});
