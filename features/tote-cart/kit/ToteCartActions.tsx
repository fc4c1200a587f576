/** The one path by which a list, a panel or a screen puts a product into her next tote. */
import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { watchSession } from '@/common/requests/watchSession';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { rootStores } from '@/stores';
import type { ReportData } from '@/stores/catalogue/getStatisticsStruct';
import type { Maybe } from '@/stores/records';
import type { CartProduct, ProductSize } from './CartProduct';
import { SizePickPanel } from './panels/SizePickPanel';
import { SwapInTotePanel } from './panels/SwapInTotePanel';
import { kindOf, SLOT_NAMES } from './slotPools';
import {
  ADD_TO_TOTE_CART_STATUS,
  addProductToToteCart,
  canAddToToteCart,
  getCartItemsAndVoidCount,
  inCurrentToteCart,
  replaceForToteCart,
} from './ToteCartRules';

/** Takes the place of the toast. The store holds the new cart by then. */
export type OnAdded = (message: string) => void;

const ADDED = '加入成功';
/** The size panel slides away first. */
const SWAP_PANEL_DELAY_MS = 500;

const toast: OnAdded = (message) => rootStores.appStore.showToastWithOpacity(message);

/** Opens the size panel. When the sizes can't be had, nothing opens and she may tap again. */
export function addToToteCartWithoutProductSize(
  product: CartProduct,
  report?: Maybe<ReportData>,
  onAdded?: OnAdded,
): void {
  const { toteCartStore, currentCustomerStore, panelStore } = rootStores;
  const { id } = product;
  if (!id) return;
  toteCartStore.updateReportData(report);
  const { toteCart } = toteCartStore;
  const isSameSession = watchSession();

  QNetwork(SERVICE_TYPES.products.QUERY_PANEL_PRODUCT_SIZES, { id }, ({ data }) => {
    if (!isSameSession() || !data.product) return;
    const fit = data.realtime_product_recommended_size_and_product_sizes;
    panelStore.show(
      <SizePickPanel
        key={id}
        product={{ ...product, ...data.product, id }}
        inToteProduct={inCurrentToteCart(id, toteCart)}
        fitMessages={fit?.product_sizes}
        lockMessage={fit?.recommended_message}
        recommendedSize={
          currentCustomerStore.hasStylesForRecommend() ? fit?.recommended_size : null
        }
        successCallback={onAdded}
        didFinished={addToToteCartWithProductSize}
      />,
    );
  });
}

export function addToToteCartWithProductSize(
  product: CartProduct,
  size: Maybe<ProductSize>,
  onAdded: OnAdded = toast,
  addSlot?: boolean,
): void {
  const { toteCartStore, panelStore } = rootStores;
  if (!size) return;

  switch (canAddToToteCart(product, size, toteCartStore, addSlot)) {
    case ADD_TO_TOTE_CART_STATUS.OK:
    case ADD_TO_TOTE_CART_STATUS.ADD_SLOT_AND_PRODUCT:
      addProductToToteCart(size.id, addSlot, () => onAdded(ADDED));
      break;
    case ADD_TO_TOTE_CART_STATUS.REPLACE_SAME_PRODUCT: {
      const held = inCurrentToteCart(product.id, toteCartStore.toteCart);
      replaceForToteCart([size.id], [held?.product_size?.id], () => {
        panelStore.hide();
        onAdded('换码成功');
      });
      break;
    }
    case ADD_TO_TOTE_CART_STATUS.NEED_SWAP_DIFFERENT_PRODUCT: {
      const isSameSession = watchSession();
      setTimeout(() => {
        if (isSameSession()) showSwapInTotePanel(product, size, onAdded);
      }, SWAP_PANEL_DELAY_MS);
      break;
    }
    case ADD_TO_TOTE_CART_STATUS.SHOW_ADD_SLOT_ALERT:
      showAddSlotAlert(product, () => addProductToToteCart(size.id, true, () => onAdded(ADDED)));
      break;
  }
}

export function showAddSlotAlert(product: CartProduct, onBuy: () => void): void {
  const slot = SLOT_NAMES[kindOf(product)];
  rootStores.modalStore.show(
    <CustomAlertView
      message={`${slot}不够，可选择加购${slot}`}
      cancel={{ title: '暂时不用了', type: 'normal' }}
      other={[{ title: `加购${slot}`, type: 'highLight', onClick: onBuy }]}
    />,
  );
}

function showSwapInTotePanel(product: CartProduct, size: ProductSize, onAdded: OnAdded) {
  const { toteCartStore, panelStore } = rootStores;
  const finish = (tell: OnAdded, message: string) => () => {
    panelStore.hide();
    tell(message);
  };
  panelStore.show(
    <SwapInTotePanel
      key={size.id}
      currentProduct={product}
      currentProductSize={size}
      {...getCartItemsAndVoidCount(product, toteCartStore)}
      cancel={() => panelStore.hide()}
      addProductToToteCartSlot={(addSlot) =>
        addProductToToteCart(size.id, addSlot, finish(toast, ADDED))
      }
      swapCurrentTote={(chosen) => {
        const oldIds = chosen.map(({ product_size }) => product_size?.id);
        replaceForToteCart([size.id], oldIds, finish(onAdded, '换装成功'));
      }}
    />,
  );
}
