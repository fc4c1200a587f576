/*
 * Lets her pick a size for a favourite and puts it into the tote. Two requests feed the panel: the
 * product detail, without which only the bare sheet shows, and the size advice, which may come
 * later and then sets the first choice. Her own tap is the only state kept here, and it outranks
 * the advice. Confirming starts the add and hides the panel at once; the flying picture follows
 * when the add calls back.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { getCoverUrl, type ProductDetail } from '@/common/products/ProductDetail';
import { fontSize, space } from '@/common/theme';
import { PanelBottomButton } from '@/common/ui/buttons/PanelBottomButton';
import { useAnswer } from '@/common/useAnswer';
import { AddToCartAnimated } from '@/features/product/kit/AddToCartAnimated';
import { Swiper } from '@/features/product/kit/photos/Swiper';
import { SectionTitle } from '@/features/product/kit/SectionTitle';
import type { ProductSize } from '@/features/tote-cart/kit/CartProduct';
import { ConfirmSizeSection } from '@/features/tote-cart/kit/panels/ConfirmSizeSection';
import { ProductPanelHeader } from '@/features/tote-cart/kit/panels/ProductPanelHeader';
import { addToTote } from '@/features/tote-cart/kit/ToteCartActions';
import {
  getStatusWithAddToToteCartButton,
  inCurrentToteCart,
  initSelectedSize,
} from '@/features/tote-cart/kit/ToteCartRules';
import { rootStores } from '@/stores';
import { AttributesSection, ProductSheet, SizeChartSection } from '../../ProductSheet';
import { useProductDetail } from '../useProductDetail';
import type { FavoriteProduct } from './FavoriteItem';

const LABEL = '选择尺码';

/**
 * Flies the cover from the left edge at 150 to a point 100 above the window's bottom; in a window
 * 800 high it ends at 700. It is shown through modalStore and not in the panel, which confirm
 * hides without waiting for the flight.
 */
function flyToTote(product: ProductDetail) {
  const { modalStore } = rootStores;
  const imageUrl = getCoverUrl(product);
  if (!imageUrl) return;
  const { width, height } = Dimensions.get('window');
  // The callback must give hide the same element that show was given, hence the constant.
  const flight = (
    <AddToCartAnimated
      imageUrl={imageUrl}
      width={width}
      startIndex={{ left: 0, top: 150 }}
      endIndex={{ left: 20, top: height - 100 }}
      finishedAnimated={(): void => modalStore.hide(flight)}
    />
  );
  modalStore.show(flight);
}

/** Puts a favourite into her next tote. */
export const FavoriteSizePanel = observer(({ favorite }: { favorite: FavoriteProduct }) => {
  const { appStore, currentCustomerStore, panelStore, toteCartStore } = rootStores;
  const { id } = favorite;
  const answer = useProductDetail(id);
  const fit = useAnswer(SERVICE_TYPES.products.QUERY_PANEL_PRODUCT_SIZES, {
    id: id ?? '',
  })?.realtime_product_recommended_size_and_product_sizes;
  const [tappedSize, setTappedSize] = useState<ProductSize>();
  // The hooks above have to run on each render, so this return cannot move up past them.
  if (!answer.found) return <ProductSheet label={LABEL} answer={answer} />;

  // The id is the favourite's own, the one the detail was asked with; the cart lookup below uses
  // it too.
  const product = { ...answer.found, id };
  const hasStylesForRecommend = !!fit && currentCustomerStore.hasStylesForRecommend();
  const recommendedSize = hasStylesForRecommend ? fit?.recommended_size : null;
  const held = inCurrentToteCart(product.id, toteCartStore.toteCart);
  // A size is chosen for her only once fit is there: the one already held, else what
  // initSelectedSize makes of the advice. If she taps L before advice for M arrives, size stays L.
  const firstSize =
    fit && (held?.product_size ?? initSelectedSize(recommendedSize, product.product_sizes));
  const size = tappedSize ?? firstSize;
  const isAccessory = product.category?.accessory;

  const confirm = () => {
    if (!size) return appStore.showToastWithOpacity('请先选择尺码');
    // The button still takes taps while the panel slides away.
    if (panelStore.panel?.isClosing) return;
    addToTote(product, size, { onAdded: () => flyToTote(product) });
    panelStore.hide();
  };
  const button = getStatusWithAddToToteCartButton(size, held, product);

  return (
    <ProductSheet
      label={LABEL}
      answer={answer}
      footer={<PanelBottomButton {...button} didSelectedSize={confirm} />}
    >
      <ProductPanelHeader product={product} useHangingPhoto />
      <ConfirmSizeSection
        titleStyle={styles.sizesTitle}
        data={product.product_sizes}
        isAccessory={isAccessory}
        selectedSize={size}
        recommendedSize={recommendedSize}
        fitMessages={fit?.product_sizes}
        lockMessage={fit?.recommended_message}
        hasStylesForRecommend={hasStylesForRecommend}
        didSelectedItem={setTappedSize}
      />
      {!isAccessory && <SizeChartSection product={product} />}
      <SectionTitle title="商品图" style={styles.photosTitle} />
      <Swiper data={product.catalogue_photos} hiddenStickers />
      <AttributesSection product={product} />
    </ProductSheet>
  );
});

const styles = StyleSheet.create({
  sizesTitle: { fontSize: fontSize.large },
  photosTitle: { marginHorizontal: space.medium },
});
