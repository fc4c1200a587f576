import { Dimensions } from 'react-native';
import { getCoverUrl } from '@/common/products/ProductDetail';
import { rootStores } from '@/stores';
import { ProductDetailKit as Kit } from '../ProductDetailKit';
import type { ProductPage } from '../ProductPage';

/** Flies the photo into the bar. A page that she has left, or one without a photo, plays nothing. */
export function playFlight(page: ProductPage, onLanded: () => void) {
  const { modalStore } = rootStores;
  const imageUrl = getCoverUrl(page.shown);
  if (!imageUrl || !page.isFocused) return;

  const { width, height } = Dimensions.get('window');
  const flight = (
    <Kit.AddToCartAnimated
      imageUrl={imageUrl}
      width={width}
      endIndex={{ top: height - 100, left: 100 }}
      finishedAnimated={() => {
        modalStore.hide(flight);
        onLanded();
      }}
    />
  );
  modalStore.show(flight);
}
