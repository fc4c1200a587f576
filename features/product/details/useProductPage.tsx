import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import { ProductPage } from './ProductPage';

export type DetailsScreenProps = ScreenProps<'Details' | 'MallProductDetails'>;

/** What the parts of the page are given. */
export interface PageProps extends DetailsScreenProps {
  page: ProductPage;
}

/** Ties a page's state to the life, the focus and the customer of its screen. */
export function useProductPage({ name, params }: DetailsScreenProps['route']) {
  const [page] = useState(() => new ProductPage(params, name === 'MallProductDetails'));

  useEffect(() => page.open(), [page]);

  useFocusEffect(
    useCallback(() => {
      page.setFocused(true);
      return () => page.setFocused(false);
    }, [page]),
  );

  useSignInChange({ onSignIn: page.onSignIn });
  return page;
}
