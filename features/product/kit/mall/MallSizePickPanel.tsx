/*
 * Lets her pick the size in which she buys a product, with advice from the service on what fits.
 * The answer to the query both feeds the hints in the size list and releases the preselection; a
 * tap overrides that. Confirming hands the size to one of two callbacks and hides the panel, while
 * the cart itself is left to the caller.
 */
import pick from 'lodash/pick';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { colors, fontSize, space } from '@/common/theme';
import { PanelBottomButton } from '@/common/ui/buttons/PanelBottomButton';
import { LargePrice } from '@/common/ui/text/LargePrice';
import { useAnswer } from '@/common/useAnswer';
import type { CartProduct, ProductSize } from '@/features/tote-cart/kit/CartProduct';
import { ConfirmSizeSection } from '@/features/tote-cart/kit/panels/ConfirmSizeSection';
import { ProductPanelHeader } from '@/features/tote-cart/kit/panels/ProductPanelHeader';
import { getFirstChosenSize } from '@/features/tote-cart/kit/sizeRules';
import { rootStores } from '@/stores';
import type { KnownProduct } from '@/stores/product/CardProduct';
import type { Maybe } from '@/stores/records';

interface Props {
  product: Pick<CartProduct, 'id' | 'title' | 'brand' | 'catalogue_photos' | 'product_sizes'> &
    Pick<KnownProduct, 'type' | 'category' | 'member_price'>;
  /** The size that her cart holds now. It comes with `replaceSize`. */
  product_size?: Maybe<ProductSize>;
  /**
   * Takes precedence over `addSize` if both are given. It is also called when she confirms the
   * size she already has, so both ids can be equal.
   */
  replaceSize?(oldSizeId: Maybe<string>, newSizeId: Maybe<string>): void;
  addSize?(size: ProductSize): void;
}

/** For the bottom panel: the size of a product that she buys. */
export function MallSizePickPanel({ product, product_size, replaceSize, addSize }: Props) {
  const { appStore, currentCustomerStore, panelStore } = rootStores;
  const fit = useAnswer(SERVICE_TYPES.products.QUERY_REALTIME_RECOMMENDED_SIZE_AND_PRODUCT_SIZES, {
    id: product.id ?? '',
  })?.realtime_product_recommended_size_and_product_sizes;
  const [tapped, setTapped] = useState<ProductSize>();
  // Her own tap comes first. Without one nothing is selected until the answer is there; then comes
  // the size in her cart, and failing that the one that `getFirstChosenSize` derives with the
  // recommended size. Selecting earlier could make the mark jump from one size to another when the
  // recommendation arrives.
  const size =
    tapped ?? (fit && (product_size ?? getFirstChosenSize(product, null, fit.recommended_size)));

  function confirm() {
    // Covers both no size at all and one that can't be had. The button stays enabled, so that a
    // tap explains what is missing, and the panel stays open.
    if (!size?.swappable) return appStore.showToastWithOpacity('请选择尺码');
    // The button still takes taps while the panel slides away.
    if (panelStore.panel?.isClosing) return;
    if (replaceSize) replaceSize(product_size?.id, size.id);
    else addSize?.(size);
    panelStore.hide();
  }

  return (
    <View role="dialog" aria-label="选择尺码">
      <ProductPanelHeader
        product={pick(product, 'brand', 'title', 'catalogue_photos')}
        cancel={() => panelStore.hide()}
      >
        <LargePrice sum={product.member_price} style={styles.currency} digitsStyle={styles.price} />
      </ProductPanelHeader>
      <ConfirmSizeSection
        data={product.product_sizes}
        isAccessory={product.category?.accessory}
        selectedSize={size}
        recommendedSize={fit?.recommended_size}
        fitMessages={fit?.product_sizes}
        lockMessage={fit?.recommended_message}
        hasStylesForRecommend={!!fit && currentCustomerStore.hasStylesForRecommend()}
        didSelectedItem={setTapped}
      />
      <PanelBottomButton buttonTitle="确认" didSelectedSize={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  currency: {
    marginTop: space.small,
    fontSize: fontSize.small,
    fontWeight: '700',
    color: colors.accent,
  },
  price: { fontSize: 20 },
});
