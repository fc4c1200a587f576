/*
 * Builds the handlers of the mall bar: add to the cart, buy at once, and change the size of a line
 * in the cart. Adding and buying go through `withSize`, which settles product, stock and size
 * before the action runs. The cart requests share one `sender`, which is returned beside the
 * handlers.
 */
import { useRef } from 'react';
import { useSender } from '@/common/requests/useSender';
import type { ProductSize } from '@/features/tote-cart/kit/CartProduct';
import { rootStores } from '@/stores';
import { addToMallCart, replaceInMallCart } from '../../kit/mall/changeMallCart';
import { MallSizePickPanel } from '../../kit/mall/MallSizePickPanel';
import { findCartLine } from '../../kit/mall/mallCartRules';
import type { PageProps } from '../useProductPage';
import { playFlight } from './playFlight';

const QUIET_MS = 1000;

/** The mall bar's actions. */
export function useMallActions({ page, navigation }: PageProps, wobble: () => void) {
  const { appStore, mallStore, panelStore } = rootStores;
  const sender = useSender();
  const lastAddTap = useRef(0);

  /** Goes on with the chosen size, or with the one that she picks in the panel. */
  function withSize(ofChosen: (size: ProductSize) => void, ofPicked = ofChosen) {
    const { product, currentSize } = page;
    // Must come first, as the checks below read fields of the product.
    if (!product || page.isAwaited) return page.tellToWait();
    if (!product.swappable) return appStore.showToastWithOpacity('暂无库存');
    if (currentSize) return ofChosen(currentSize);

    function addSize(size: ProductSize) {
      page.chooseSize(size);
      ofPicked(size);
    }
    panelStore.show(<MallSizePickPanel product={product} addSize={addSize} />);
  }

  const add = (size: ProductSize) => addToMallCart(sender, size.id, () => playFlight(page, wobble));

  /** Of taps that follow each other closely only the first counts. */
  function addOnce(size: ProductSize) {
    // Every tap renews the time, even one that doesn't count: taps at 0, 600 and 1200 ms add once,
    // since no gap reaches 1000. `Math.abs` keeps a clock that was set far back from blocking the
    // button.
    const isAfterQuiet = Math.abs(Date.now() - lastAddTap.current) >= QUIET_MS;
    lastAddTap.current = Date.now();
    if (isAfterQuiet) add(size);
  }

  function replaceSize() {
    const line = findCartLine(mallStore.cart_items, page.productId);
    replaceInMallCart(sender, [line?.product_size?.id, page.currentSize?.id], () =>
      appStore.showToastWithOpacity('换码成功'),
    );
  }

  function checkOut(product_size: ProductSize) {
    navigation.navigate('MallShoppingCartCheckOrder', { product: page.product, product_size });
  }

  return {
    sender,
    // A size picked in the panel goes straight to `add`, as the guard is meant for repeated taps
    // on the bar.
    addToMallCart: () => withSize(addOnce, add),
    buyCurrentProduct: () => withSize(checkOut),
    replaceSize,
  };
}
