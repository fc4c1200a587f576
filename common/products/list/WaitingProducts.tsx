/*
 * Draws two rows of grey cards while products load. The column count and the cell height come from
 * the helpers that ProductList uses too, so both grids follow one geometry.
 */
import range from 'lodash/range';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors, radius } from '../../theme';
import { GreyShape } from '../../ui/layers/GreyShape';
import { GAP, getPhotoSize, INSET } from '../card/cardGeometry';
import { defaultColumns, getCellHeight } from './gridGeometry';

/** Where the first products of a grid will stand, until they are known. */
export function WaitingProducts() {
  const columns = defaultColumns();
  const width = useWindowDimensions().width / columns;
  // Reckoned as for a subscriber, without the 24 extra: in a window 375 wide with two columns a
  // cell is 187.5 by 328.
  const cell = { width, height: getCellHeight(width, true) };
  const photo = getPhotoSize(cell);

  // A card is GAP.top lower than its cell and the rows stand GAP.top apart, so rows follow one
  // another at the full cell height.
  return (
    <View role="progressbar" aria-label="加载中" style={styles.grid}>
      {range(2 * columns).map((card) => (
        <View
          key={card}
          style={[styles.card, { width: photo.width, height: cell.height - GAP.top }]}
        >
          <GreyShape style={[photo, styles.photo]} />
          <GreyShape style={styles.brand} />
          <GreyShape style={styles.title} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 2 * GAP.inner,
    rowGap: GAP.top,
    paddingTop: GAP.top,
    paddingHorizontal: GAP.outer,
  },
  card: { borderRadius: radius.medium, overflow: 'hidden', backgroundColor: colors.white },
  photo: { borderRadius: 0, backgroundColor: colors.line },
  brand: { width: 56, marginTop: 10, marginLeft: INSET },
  title: { width: 104, marginTop: 8, marginLeft: INSET },
});
