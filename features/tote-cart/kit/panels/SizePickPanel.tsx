/*
 * Lets her pick a size and hands it, with the product, to `didFinished`. The choice is the panel's
 * own state: a chip sets it, the fit message and the button follow from it, and `confirm` reads
 * it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PanelBottomButton } from '@/common/ui/buttons/PanelBottomButton';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import type { CartItem, CartProduct, ProductSize, Size, SizeFit } from '../CartProduct';
import { getFirstChosenSize, getStatusWithAddToToteCartButton } from '../sizeRules';
import { ConfirmSizeSection } from './ConfirmSizeSection';
import { ProductPanelHeader } from './ProductPanelHeader';

interface Props {
  product: CartProduct;
  /**
   * Has a say in the size chosen at the start and in what the button shows.
   */
  inToteProduct?: Maybe<CartItem>;
  fitMessages?: Maybe<readonly SizeFit[]>;
  lockMessage?: Maybe<string>;
  recommendedSize?: Maybe<Size>;
  didFinished(product: CartProduct, size: ProductSize): void;
}

export function SizePickPanel({ product, inToteProduct, didFinished, ...fit }: Props) {
  const { appStore, currentCustomerStore, panelStore } = rootStores;
  // The function runs on the first render only. Later props, such as a new recommended size,
  // therefore don't replace what she has picked.
  const [size, setSize] = useState(() =>
    getFirstChosenSize(product, inToteProduct, fit.recommendedSize),
  );

  function confirm() {
    // With no size chosen the panel stays open and a toast asks for one, so `didFinished` can
    // count on a size.
    if (!size) return appStore.showToastWithOpacity('请先选择尺码');
    // The button still takes taps while the panel slides away.
    if (panelStore.panel?.isClosing) return;
    didFinished(product, size);
    panelStore.hide();
  }

  return (
    <View role="dialog" aria-label="选择尺码">
      <ProductPanelHeader product={product} cancel={() => panelStore.hide()} />
      <ConfirmSizeSection
        {...fit}
        data={product.product_sizes}
        isAccessory={product.category?.accessory}
        selectedSize={size}
        hasStylesForRecommend={currentCustomerStore.hasStylesForRecommend()}
        didSelectedItem={setSize}
      />
      <PanelBottomButton
        {...getStatusWithAddToToteCartButton(size, inToteProduct, product)}
        didSelectedSize={confirm}
      />
    </View>
  );
}
