/*
 * Draws brands as an alphabetical list, or waiting rows until there is an answer. The header props
 * pass straight through to AlphabetIndexList, and a tap on a row opens that brand's page.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { AlphabetIndexList } from '@/common/products/alphabet/AlphabetIndexList';
import { Awaited } from '@/common/ui/layers/Awaited';
import { BRAND_ROW_HEIGHT, BrandRow, WaitingBrandRows } from './BrandRow';
import type { ListedBrand, useBrands } from './useBrands';

interface Props {
  brands: ReturnType<typeof useBrands>;
  navigation: AppNavigation;
  ListHeaderComponent?: ReactElement;
  headerHeight?: number;
  scrollToShowOffsetY?: number;
}

/** The brands by their first letters, each leading to its page. */
export function BrandIndex({ brands, navigation, ...props }: Props) {
  // Awaited takes over as long as nothing is found, so the code below can rely on brands.found.
  if (!brands.found) return <Awaited answer={brands} waiting={<WaitingBrandRows />} />;
  // A brand without an id has no page to open, so its tap does nothing.
  const openBrand = ({ id }: ListedBrand) => id && navigation.navigate('Brand', { brandId: id });

  // An item here is a whole letter section, not one brand. itemHeight has to match the real height
  // of a row.
  return (
    <AlphabetIndexList
      {...props}
      sections={brands.found}
      itemHeight={BRAND_ROW_HEIGHT}
      contentContainerStyle={styles.content}
      renderItem={({ item }) => (
        <View>
          {item.data.map((brand) => (
            <BrandRow key={brand.id} brand={brand} onPress={openBrand} />
          ))}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 20 },
});
