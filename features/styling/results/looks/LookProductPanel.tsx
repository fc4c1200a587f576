/*
 * Shows a piece of a look in a panel with its photos, title, size chart and attributes, and a
 * button to keep or drop it as a favourite. The detail is loaded by product id, but the toggle
 * works from the unit itself, so the footer is passed on without waiting for the detail.
 */
import { PanelBottomButton } from '@/common/ui/buttons/PanelBottomButton';
import { Swiper } from '@/features/product/kit/photos/Swiper';
import { ProductDetailsTitleView } from '@/features/product/kit/title/ProductDetailsTitleView';
import { rootStores } from '@/stores';
import { AttributesSection, ProductSheet, SizeChartSection } from '../../ProductSheet';
import { StylingFavoriteToggle } from '../../StylingFavoriteToggle';
import type { KeepUnit } from '../resultPages';
import { useProductDetail } from '../useProductDetail';

/**
 * StylingFavoriteToggle calls this for its button and supplies the present state and the toggle.
 * One tap changes the favourite and then closes the panel.
 */
function renderButton(inFavorite: boolean, toggle: () => void) {
  return (
    <PanelBottomButton
      buttonTitle={inFavorite ? '取消收藏' : '加入收藏'}
      didSelectedSize={() => {
        const { panelStore } = rootStores;
        // While the panel slides away, a second tap would take the first one back.
        if (panelStore.panel?.isClosing) return;
        toggle();
        panelStore.hide();
      }}
    />
  );
}

/** A piece of a look from close by. */
export function LookProductPanel({ unit }: { unit: KeepUnit }) {
  const answer = useProductDetail(unit.product?.id);
  const product = answer.found;
  return (
    <ProductSheet
      label="单品详情"
      answer={answer}
      footer={<StylingFavoriteToggle {...unit} renderButtonComponent={renderButton} />}
    >
      {product && (
        <>
          <Swiper data={product.catalogue_photos} hiddenStickers />
          <ProductDetailsTitleView product={product} />
          <SizeChartSection product={product} />
          <AttributesSection product={product} />
        </>
      )}
    </ProductSheet>
  );
}
