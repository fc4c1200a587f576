import { useGuide } from '@/common/guides/useGuide';
import type { ListScroll } from '@/common/paging/useListScroll';
import { getStatusWithAddToToteCartButton } from '@/features/tote-cart/kit/ToteCartRules';
import { rootStores } from '@/stores';
import type { ProductPage } from './ProductPage';

/** It explains no garment that she has or can't have. */
function mayAdd({ isMall, product, fitStatus, inToteProduct, currentSize }: ProductPage) {
  if (isMall || !product || fitStatus === 'asking' || inToteProduct) return false;
  return !getStatusWithAddToToteCartButton(currentSize, null, product).disabled;
}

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
        mayCome: () => page.isPictured && scroll.offset <= 0,
        onFinishedGuide() {
          guideStore.productGuideShowed = true;
        },
      },
  );
}
