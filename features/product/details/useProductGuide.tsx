import { useGuide } from '@/common/guides/useGuide';
import type { ListScroll } from '@/common/paging/useListScroll';
import { getPhotos } from '@/common/products/ProductDetail';
import { getStatusWithAddToToteCartButton } from '@/features/tote-cart/kit/ToteCartRules';
import { rootStores } from '@/stores';
import type { ProductPage } from './ProductPage';

/** It explains no garment that she has or can't have. */
function mayAdd({ isMall, product, fitStatus, inToteProduct, currentSize }: ProductPage) {
  if (isMall || !product || fitStatus === 'asking' || inToteProduct) return false;
  return !getStatusWithAddToToteCartButton(currentSize, null, product).disabled;
}

/** What she sees first, if the garment has any. */
const isPictured = (page: ProductPage) => page.hasFirstPhoto || getPhotos(page.shown).length === 0;

/** On a page that stands as it opened, with its photo: where she has scrolled she is after something else. */
export function useProductGuide(page: ProductPage, scroll: ListScroll) {
  const { currentCustomerStore, guideStore } = rootStores;
  useGuide(
    'Details',
    () =>
      !guideStore.productGuideShowed &&
      !!currentCustomerStore.displayCartEntry &&
      page.isFocused &&
      mayAdd(page) && {
        column: 'productDetails',
        mayCome: () => isPictured(page) && scroll.offset <= 0,
        onFinishedGuide() {
          guideStore.productGuideShowed = true;
        },
      },
  );
}
