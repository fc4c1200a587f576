/*
 * Holds the clothing, accessory and brand lists as top tabs under one safe area, with
 * ProductsTabBar as their bar, and calls needNow whenever the screen gains focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { needNow } from '@/api/whenQuiet';
import { colors } from '@/common/theme';
import { SafeAreaView } from '@/common/ui/NavigationBar';
import { TopTabs } from '@/platform/views/TopTabs';
import ProductsBrandsContainer from '../brands/ProductsBrandsContainer';
import ProductsAccessoryContainer from './ProductsAccessoryContainer';
import ProductsClothingContainer from './ProductsClothingContainer';
import { ProductsTabBar } from './ProductsTabBar';

/**
 * ProductsTabBar matches its titles by position, so a tab added or moved here needs the same
 * change there.
 */
const screens = {
  Clothing: ProductsClothingContainer,
  Accessory: ProductsAccessoryContainer,
  Brands: ProductsBrandsContainer,
};

/**
 * Kept outside the component because useFocusEffect runs again when its callback changes: an
 * inline function would run on every redraw in focus.
 */
const needTerms = () => needNow('in the lists');

export default function ProductsContainer() {
  // Late banners would move the list, and a late season reload it.
  useFocusEffect(needTerms);

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
      <TopTabs screens={screens} tabBar={(props) => <ProductsTabBar {...props} />} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
});
