/** The one path by which a list, a panel or a screen puts a product into her next tote. */
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { watchSession } from '@/common/requests/watchSession';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { rootStores } from '@/stores';
import type { ReportData } from '@/stores/catalogue/getStatisticsStruct';
import type { RentalProduct } from '@/stores/product/CardProduct';
import type { Maybe } from '@/stores/records';
import type { CartProduct, ProductSize } from './CartProduct';
import { addProductToToteCart, replaceForToteCart } from './cartItemChanges';
import { inTurn, showChange } from './changeCart';
import { leadToToteCart } from './leadToToteCart';
import { ListedProductSizes } from './panels/ListedProductSizes';
import { SwapInTotePanel } from './panels/SwapInTotePanel';
import { kindOf, SLOT_NAMES } from './slotPools';
import {
  canAddToToteCart,
  getCartItemsAndVoidCount,
  inCurrentToteCart,
  ADD_TO_TOTE_CART_STATUS as STATUS,
} from './ToteCartRules';

interface Ending {
  /** Takes the place of the toast. The store holds the new cart by then. */
  onAdded?(message: string): void;
  /** False once another screen covers the one where she tapped: no panel opens there. */
  isInFront?(): boolean;
}

const ADDED = '加入成功';
/** The size panel slides away first. */
const SWAP_PANEL_DELAY_MS = 500;

let swapPanelTimer: ReturnType<typeof setTimeout> | undefined;

const toast = (message: string) => rootStores.appStore.showToastWithOpacity(message);

/** For the button of a product in a list: she picks the size in a panel. */
export function pickSizeForTote(
  product: RentalProduct,
  navigation: AppNavigation,
  report?: Maybe<ReportData>,
): void {
  if (!product.id || !leadToToteCart(navigation)) return;
  rootStores.toteCartStore.updateReportData(report);
  rootStores.panelStore.show(
    <ListedProductSizes
      key={product.id}
      product={product}
      onPicked={(known, size) => addToTote(known, size, { isInFront: navigation.isFocused })}
    />,
  );
}

/** She may tap this while another garment is on its way: what fits is judged when that has arrived. */
export const addToTote = (product: CartProduct, size: ProductSize, ending?: Ending) =>
  void showChange(`size ${size.id}`, () => inTurn(() => putIntoTote(product, size, ending)));

function putIntoTote(
  product: CartProduct,
  size: ProductSize,
  { onAdded = toast, isInFront = () => true }: Ending = {},
) {
  const { toteCartStore, panelStore } = rootStores;
  const add = (buysSlot?: boolean) => addProductToToteCart(size.id, buysSlot, () => onAdded(ADDED));
  clearTimeout(swapPanelTimer);

  switch (canAddToToteCart(product, size, toteCartStore)) {
    case STATUS.OK:
      return add();
    case STATUS.REPLACE_SAME_PRODUCT: {
      const held = inCurrentToteCart(product.id, toteCartStore.toteCart);
      return replaceForToteCart([size.id], [held?.product_size?.id], () => onAdded('换码成功'));
    }
    case STATUS.SHOW_ADD_SLOT_ALERT:
      return showAddSlotAlert(product, () => add(true));
    case STATUS.DATA_ERROR:
      return toast('衣箱还没有加载好，请稍后再试');
    case STATUS.NEED_SWAP_DIFFERENT_PRODUCT: {
      const isSameSession = watchSession();
      swapPanelTimer = setTimeout(() => {
        if (isSameSession() && isInFront()) showSwapPanel();
      }, SWAP_PANEL_DELAY_MS);
    }
  }

  function showSwapPanel() {
    const finish = (message: string) => () => {
      panelStore.hide(panel);
      onAdded(message);
    };
    const panel = (
      <SwapInTotePanel
        key={size.id}
        currentProduct={product}
        currentProductSize={size}
        {...getCartItemsAndVoidCount(product, toteCartStore)}
        cancel={() => panelStore.hide()}
        addProductToToteCartSlot={(buysSlot) =>
          addProductToToteCart(size.id, buysSlot, finish(ADDED))
        }
        swapCurrentTote={(chosen) => {
          const oldIds = chosen.map(({ product_size }) => product_size?.id);
          replaceForToteCart([size.id], oldIds, finish('换装成功'));
        }}
      />
    );
    panelStore.show(panel);
  }
}

function showAddSlotAlert(product: CartProduct, onBuy: () => void): void {
  const slot = SLOT_NAMES[kindOf(product)];
  rootStores.modalStore.show(
    <CustomAlertView
      message={`${slot}不够，可选择加购${slot}`}
      cancel={{ title: '暂时不用了', type: 'normal' }}
      other={[{ title: `加购${slot}`, type: 'highLight', onClick: onBuy }]}
    />,
  );
}
