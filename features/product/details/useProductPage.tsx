import { useFocusEffect } from '@react-navigation/native';
import { reaction } from 'mobx';
import { useCallback, useEffect, useState } from 'react';
import { GuideOverlay } from '@/common/guides/GuideOverlay';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import { rootStores } from '@/stores';
import { ProductPage } from './ProductPage';

export type DetailsScreenProps = ScreenProps<'Details' | 'MallProductDetails'>;

/** What the parts of the page are given. */
export interface PageProps extends DetailsScreenProps {
  page: ProductPage;
}

const GUIDE_DELAY_MS = 100;

/** The first time, it points at the sizes. It waits for another page rather than interrupt. */
function offerGuide(page: ProductPage) {
  const { currentCustomerStore, guideStore, modalStore } = rootStores;
  if (page.fitStatus === 'asking') return;
  if (page.isMall || guideStore.productGuideShowed || !currentCustomerStore.displayCartEntry)
    return;
  if (!page.isFocused || modalStore.modalVisible) return;
  modalStore.show(
    <GuideOverlay
      column="productDetails"
      onFinishedGuide={() => {
        guideStore.productGuideShowed = true;
      }}
    />,
  );
}

/** Ties a page's state to the life, the focus and the customer of its screen. */
export function useProductPage({ name, params }: DetailsScreenProps['route']) {
  const [page] = useState(() => new ProductPage(params, name === 'MallProductDetails'));

  useEffect(() => page.open(), [page]);

  useEffect(
    () =>
      reaction(
        () => [page.product, page.fitStatus],
        () => offerGuide(page),
        { delay: GUIDE_DELAY_MS },
      ),
    [page],
  );

  useFocusEffect(
    useCallback(() => {
      page.setFocused(true);
      return () => page.setFocused(false);
    }, [page]),
  );

  useSignInChange({ onSignIn: page.onSignIn });
  return page;
}
