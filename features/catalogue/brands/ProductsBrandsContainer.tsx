/*
 * Shows up to 500 brands below a header of recommended ones, which depend on whether the customer
 * subscribes. The brands and the recommendations load side by side, and the list waits for both.
 */
import { observer } from 'mobx-react';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { rootStores } from '@/stores';
import { BrandIndex } from './BrandIndex';
import { WaitingBrandRows } from './BrandRow';
import { RecommendedBrandsHeader, useRecommendedBrands } from './RecommendedBrandsHeader';
import { useBrands } from './useBrands';

function ProductsBrandsContainer({ navigation, route }: ScreenProps<'Brands'>) {
  const brands = useBrands(500, 'image_thumb_url');
  const { isSubscriber } = rootStores.currentCustomerStore;
  const position = isSubscriber ? 'home_brand_subscriber_4_3' : 'non_subscriber_brand_top';
  const isKnown = useRecommendedBrands(position);

  // This covers only brands that came before the header. While the brands themselves are missing,
  // BrandIndex shows the same waiting rows.
  if (brands.found && !isKnown) return <WaitingBrandRows />;
  return (
    <BrandIndex
      brands={brands}
      navigation={navigation}
      scrollToShowOffsetY={300}
      headerHeight={isSubscriber ? 356 : 0}
      ListHeaderComponent={
        <RecommendedBrandsHeader displayPosition={position} navigation={navigation} route={route} />
      }
    />
  );
}

export default observer(ProductsBrandsContainer);
