/*
 * Leads a tap on the add button to a garment in the tote. `start` checks the sign-in, the product
 * and its rental warning; `add` needs a size and otherwise hands over to `askForSize`, which comes
 * back to `add`. Once the add is reported, the photo flies, the icon shakes and the bar may get a
 * banner.
 */
import type { ProductDetail } from '@/common/products/ProductDetail';
import { requireSignIn } from '@/common/requireSignIn';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { SizePickPanel } from '@/features/tote-cart/kit/panels/SizePickPanel';
import { addToTote } from '@/features/tote-cart/kit/ToteCartActions';
import { rootStores } from '@/stores';
import type { ProductPage } from '../ProductPage';
import { playFlight } from './playFlight';
import { takeBarBanner } from './takeBarBanner';

/** Returns the add button's action: the way into her next tote. `wobble` shakes the cart icon. */
export function useToteActions(page: ProductPage, wobble: () => void) {
  const { modalStore, panelStore, toteCartStore } = rootStores;

  function start() {
    if (!requireSignIn()) return;
    const { product } = page;
    if (!product) return page.tellToWait();
    if (!product.rent_warn) return add(product);
    modalStore.show(
      <CustomAlertView
        message={product.rent_warn}
        cancel={{ title: '取消', type: 'highLight' }}
        other={[{ title: '确定', type: 'highLight', onClick: () => add(product) }]}
      />,
    );
  }

  function add(product: ProductDetail) {
    const { currentSize, params } = page;
    if (!currentSize) return askForSize(product);
    toteCartStore.updateReportData({
      variables: { id: product.id },
      column: params.column,
      router: 'Details',
    });
    // Passed as a function, so that the focus is read when it is needed and not at the tap.
    addToTote(product, currentSize, { onAdded, isInFront: () => page.isFocused });
  }

  const onAdded = () =>
    playFlight(page, () => {
      wobble();
      // Runs after the landing, so a page out of focus neither gets a banner nor uses up a counted
      // reminder. When none is due, `??` keeps the banner that is already there.
      page.barBanner = takeBarBanner(page.shown) ?? page.barBanner;
    });

  function askForSize(product: ProductDetail) {
    if (!product.product_sizes) return;
    panelStore.show(
      <SizePickPanel
        product={product}
        inToteProduct={page.inToteProduct}
        fitMessages={page.fit?.product_sizes}
        recommendedSize={page.fit?.recommended_size}
        lockMessage={page.fit?.recommended_message}
        didFinished={(_product, size) => {
          // Must come before `add`, which reads `page.currentSize` and would otherwise open the
          // panel again.
          page.chooseSize(size);
          add(product);
        }}
      />,
    );
  }

  return start;
}
