/*
 * Lays one row of a two-column product grid, with cards half the window wide. The row's number and
 * a product's side in the row give the card its index in the whole grid. Report data joins a place
 * with the column and the route name, and goes to the card as well as into the choice of a size
 * for the tote. Choosing a product opens its details with the same column.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { Dimensions, StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { ProductCard } from '@/common/products/card/ProductCard';
import { colors } from '@/common/theme';
import type { Column } from '@/common/viewability/Column';
import { pickSizeForTote } from '@/features/tote-cart/kit/ToteCartActions';
import { rootStores } from '@/stores';
import type { PerfectProduct } from '../homePages';

interface Props {
  items: readonly PerfectProduct[];
  index: number;
  column: Column;
}

export const PerfectClosetProductRow = observer(({ items, index, column }: Props) => {
  const navigation = useNavigation<AppNavigation>();
  const router = useRoute().name;
  const { isSubscriber, displayCartEntry } = rootStores.currentCustomerStore;
  const width = Dimensions.get('window').width / 2;
  // On a window 390 wide a card is 195 wide: 1.75 * 195 is 341.25, so a subscriber's card is 341
  // high and another's, with 24 more, is 365.
  const height = Math.round(1.75 * width + (isSubscriber ? 0 : 24));
  // The cards get `2 * index + side` as their index, so row 3 holds 6 and 7.
  const getReportData = (place: number) => ({ column, index: place, router });

  return (
    <View style={styles.row}>
      {items.map((product, side) => (
        <ProductCard
          key={side}
          product={product}
          index={2 * index + side}
          style={{ width, height }}
          isSubscriber={isSubscriber}
          addShoppingCarButton={!!displayCartEntry}
          getReportData={getReportData}
          didSelectedItem={(item) => navigation.push('Details', { item, column })}
          toteCartAddProduct={(item, place) =>
            pickSizeForTote(item, navigation, getReportData(place))
          }
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row', backgroundColor: colors.wash } });
