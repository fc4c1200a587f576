import { StyleSheet } from 'react-native';
import { colors } from '@/common/theme';
import { SafeAreaView } from '@/common/ui/NavigationBar';
import { TopTabs } from '@/platform/views/TopTabs';
import ProductsBrandsContainer from '../brands/ProductsBrandsContainer';
import ProductsAccessoryContainer from './ProductsAccessoryContainer';
import ProductsClothingContainer from './ProductsClothingContainer';
import { ProductsTabBar } from './ProductsTabBar';

const screens = {
  Clothing: ProductsClothingContainer,
  Accessory: ProductsAccessoryContainer,
  Brands: ProductsBrandsContainer,
};

export default function ProductsContainer() {
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
      <TopTabs screens={screens} tabBar={(props) => <ProductsTabBar {...props} />} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
});
