import { reaction } from 'mobx';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { GuideOverlay } from '@/common/guides/GuideOverlay';
import { getWayTo } from '@/common/guides/guideTargets';
import { getStatusWithAddToToteCartButton } from '@/features/tote-cart/kit/ToteCartRules';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import type { ProductPage } from './ProductPage';

const GUIDE_DELAY_MS = 100;
const SCROLL_MS = 400;

/** It waits for another page rather than interrupt, or explain a garment that she has or can't have. */
function isDue(page: ProductPage) {
  const { currentCustomerStore, guideStore, modalStore } = rootStores;
  const { product, currentSize, inToteProduct } = page;
  if (page.isMall || !product || page.fitStatus === 'asking' || inToteProduct) return false;
  if (getStatusWithAddToToteCartButton(currentSize, null, product).disabled) return false;
  if (guideStore.productGuideShowed || !currentCustomerStore.displayCartEntry) return false;
  return page.isFocused && !modalStore.modalVisible;
}

function showGuide() {
  const { guideStore, modalStore } = rootStores;
  modalStore.show(
    <GuideOverlay
      column="productDetails"
      onFinishedGuide={() => {
        guideStore.productGuideShowed = true;
      }}
    />,
  );
}

/** The first time, it points at the sizes, once they are in view. Returns the ref of the list's box. */
export function useProductGuide(page: ProductPage, scrollBy: (distance: number) => void) {
  const box = useRef<View>(null);
  const latest = useLatest(scrollBy);

  useEffect(() => {
    async function offer() {
      if (!box.current || !isDue(page)) return;
      const distance = await getWayTo('product sizes', box.current);
      if (distance) {
        latest.current(distance);
        await new Promise((resolve) => setTimeout(resolve, SCROLL_MS));
      }
      if (isDue(page)) showGuide();
    }
    return reaction(() => [page.product, page.fitStatus], offer, { delay: GUIDE_DELAY_MS });
  }, [page, latest]);

  return box;
}
