import { useGuide } from '@/common/guides/useGuide';
import { getStatusWithAddToToteCartButton } from '@/features/tote-cart/kit/ToteCartRules';
import { rootStores } from '@/stores';
import type { ProductPage } from './ProductPage';

/** It explains no garment that she has or can't have. */
function mayAdd({ isMall, product, fitStatus, inToteProduct, currentSize }: ProductPage) {
  if (isMall || !product || fitStatus === 'asking' || inToteProduct) return false;
  return !getStatusWithAddToToteCartButton(currentSize, null, product).disabled;
}

/** The first time that she comes to the sizes, it points at them. */
export function useProductGuide(page: ProductPage) {
  const { currentCustomerStore, guideStore } = rootStores;
  useGuide(
    'Details',
    () =>
      !guideStore.productGuideShowed &&
      !!currentCustomerStore.displayCartEntry &&
      page.isFocused &&
      mayAdd(page) && {
        column: 'productDetails',
        onFinishedGuide() {
          guideStore.productGuideShowed = true;
        },
      },
  );
}
