import compact from 'lodash/compact';
import { useRef } from 'react';
import { SERVICE_TYPES } from '@/api';
import { toastFirstError } from '@/common/requests/toastFirstError';
import { useSender } from '@/common/requests/useSender';
import type { ProductSize } from '@/features/tote-cart/kit/CartProduct';
import { rootStores } from '@/stores';
import { MallSizePickPanel } from '../../kit/mall/MallSizePickPanel';
import { findCartLine, keepTicks } from '../../kit/mall/mallCartRules';
import type { PageProps } from '../useProductPage';
import { playFlight } from './playFlight';

const QUIET_MS = 1000;

/** The mall bar's actions. A request that fails shows nothing, and she may tap again. */
export function useMallActions({ page, navigation }: PageProps, wobble: () => void) {
  const { appStore, mallStore, panelStore } = rootStores;
  const sender = useSender();
  const lastAddTap = useRef(0);

  /** Goes on with the chosen size, or with the one that she picks in the panel. */
  function withSize(ofChosen: (size: ProductSize) => void, ofPicked = ofChosen) {
    const { product, currentSize } = page;
    if (!product || !page.requestedRealtimeSize) return page.tellToWait();
    if (!product.swappable) return appStore.showToastWithOpacity('暂无库存');
    if (currentSize) return ofChosen(currentSize);

    function addSize(size: ProductSize) {
      page.chooseSize(size);
      ofPicked(size);
    }
    panelStore.show(<MallSizePickPanel product={product} addSize={addSize} />);
  }

  function add(size: ProductSize) {
    sender.mutate(
      SERVICE_TYPES.mall.MUTATION_ADD_TO_MALL_CART,
      { input: { product_size_id: size.id } },
      {
        onAnswer({ AddToMallCart: answer }) {
          if (answer?.errors?.length || !answer?.mall_cart) return toastFirstError(answer?.errors);
          playFlight(page, wobble);
          mallStore.updateCartItems(answer.mall_cart.cart_items);
        },
      },
    );
  }

  /** Of taps that follow each other closely only the first counts. */
  function addOnce(size: ProductSize) {
    const isAfterQuiet = Math.abs(Date.now() - lastAddTap.current) >= QUIET_MS;
    lastAddTap.current = Date.now();
    if (isAfterQuiet) add(size);
  }

  function replaceSize() {
    const line = findCartLine(mallStore.cart_items, page.productId);
    const input = {
      old_product_size_ids: compact([line?.product_size?.id]),
      new_product_size_ids: compact([page.currentSize?.id]),
    };
    sender.mutate(
      SERVICE_TYPES.mall.MUTATION_REPLACE_FOR_MALL_CART,
      { input },
      {
        onAnswer({ ReplaceForMallCart: answer }) {
          const lines = answer?.mall_cart?.cart_items;
          if (answer?.errors?.length || !lines) return toastFirstError(answer?.errors);
          appStore.showToastWithOpacity('换码成功');
          mallStore.updateCartItems(keepTicks(lines, mallStore.cart_items));
        },
      },
    );
  }

  function checkOut(product_size: ProductSize) {
    navigation.navigate('MallShoppingCartCheckOrder', { product: page.product, product_size });
  }

  return {
    addToMallCart: () => withSize(addOnce, add),
    buyCurrentProduct: () => withSize(checkOut),
    replaceSize,
  };
}
