import { useRef } from 'react';
import type { ProductDetail } from '@/common/products/ShownProduct';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import type { CartItem } from '@/features/tote-cart/kit/CartProduct';
import { SizePickPanel } from '@/features/tote-cart/kit/panels/SizePickPanel';
import { SwapInTotePanel } from '@/features/tote-cart/kit/panels/SwapInTotePanel';
import { showAddSlotAlert } from '@/features/tote-cart/kit/ToteCartActions';
import {
  addProductToToteCart,
  canAddToToteCart,
  getCartItemsAndVoidCount,
  replaceForToteCart,
  ADD_TO_TOTE_CART_STATUS as STATUS,
} from '@/features/tote-cart/kit/ToteCartRules';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import type { ProductPage } from '../ProductPage';
import { playFlight } from './playFlight';
import { takeBarBanner } from './takeBarBanner';

/** A size panel or an alert slides away first. */
const SWAP_PANEL_DELAY_MS = 500;

/** Returns the add button's action: the way into her next tote. `wobble` shakes the cart icon. */
export function useToteActions(page: ProductPage, wobble: () => void) {
  const { currentCustomerStore, modalStore, panelStore, toteCartStore } = rootStores;
  const swapTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function addToTote(buysSlot = false) {
    if (!currentCustomerStore.id) return currentCustomerStore.setLoginModalVisible(true);
    const { product } = page;
    if (!product) return;
    if (!product.rent_warn) return followRules(product, buysSlot);
    modalStore.show(
      <CustomAlertView
        message={product.rent_warn}
        cancel={{ title: '取消', type: 'highLight' }}
        other={[
          { title: '确定', type: 'highLight', onClick: () => followRules(product, buysSlot) },
        ]}
      />,
    );
  }

  function followRules(product: ProductDetail, buysSlot: boolean) {
    const { column } = page.params;
    toteCartStore.updateReportData({ variables: { id: product.id }, column, router: 'Details' });
    clearTimeout(swapTimer.current);

    switch (canAddToToteCart(product, page.currentSize, toteCartStore, buysSlot)) {
      case STATUS.OK:
        return add();
      case STATUS.ADD_SLOT_AND_PRODUCT:
        return add(true);
      case STATUS.REPLACE_SAME_PRODUCT:
        return replace([page.inToteProduct]);
      case STATUS.NEED_SWAP_DIFFERENT_PRODUCT:
        swapTimer.current = setTimeout(() => showSwapPanel(product), SWAP_PANEL_DELAY_MS);
        return;
      case STATUS.NEED_CHOOSE_SIZE:
        return askForSize(product);
      case STATUS.SHOW_ADD_SLOT_ALERT:
        return showAddSlotAlert(product, () => add(true));
    }
  }

  const add = (addSlot?: true) => addProductToToteCart(page.currentSize?.id, addSlot, onAdded);

  function replace(items: readonly Maybe<CartItem>[]) {
    const oldIds = items.map((item) => item?.product_size?.id);
    replaceForToteCart([page.currentSize?.id], oldIds, onAdded);
  }

  function onAdded() {
    // On another screen the panel would be that screen's.
    if (page.isFocused) panelStore.hide();
    playFlight(page, () => {
      wobble();
      page.barBanner = takeBarBanner(page.shown) ?? page.barBanner;
    });
  }

  function askForSize(product: ProductDetail) {
    if (!product.product_sizes) return;
    if (page.recommendedProductSize) {
      page.chooseSize(page.recommendedProductSize);
      return showSwapPanel(product);
    }
    panelStore.show(
      <SizePickPanel
        product={product}
        inToteProduct={page.inToteProduct}
        fitMessages={page.fit?.product_sizes}
        recommendedSize={page.fit?.recommended_size}
        lockMessage={page.fit?.recommended_message}
        didFinished={(_product, size) => {
          page.chooseSize(size);
          addToTote();
        }}
      />,
    );
  }

  function showSwapPanel(product: ProductDetail) {
    if (!page.isFocused || !page.currentSize) return;
    panelStore.show(
      <SwapInTotePanel
        currentProduct={product}
        currentProductSize={page.currentSize}
        {...getCartItemsAndVoidCount(product, toteCartStore)}
        cancel={() => panelStore.hide()}
        addProductToToteCartSlot={addToTote}
        swapCurrentTote={replace}
      />,
    );
  }

  return () => addToTote();
}
