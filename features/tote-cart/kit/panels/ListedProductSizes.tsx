/*
 * Loads the sizes of a listed product and hands them to the size panel. Until they are found it
 * shows the header from the product it was given, over a spinner or a notice, so the panel can be
 * seen and closed at once. Then `SizePickPanel` takes its place, fed from the listed product, the
 * answer and the cart.
 */
import type { ResultOf } from 'gql.tada';
import { View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_PANEL_PRODUCT_SIZES } from '@/api/groups/products';
import { Awaited } from '@/common/ui/layers/Awaited';
import { PageSpinner } from '@/common/ui/motion/PageSpinner';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { rootStores } from '@/stores';
import type { RentalProduct } from '@/stores/product/CardProduct';
import type { CartProduct, ProductSize } from '../CartProduct';
import { inCurrentToteCart } from '../ToteCartRules';
import { ProductPanelHeader } from './ProductPanelHeader';
import { SizePickPanel } from './SizePickPanel';

interface Props {
  product: RentalProduct;
  onPicked(product: CartProduct, size: ProductSize): void;
}

/** Of the sizes and their button, which then hardly move the panel's edge. */
const USUAL_HEIGHT = 260;

/**
 * An answer without a product becomes null or undefined as a whole. Otherwise it is rebuilt, so
 * that the types know `product` to be present and the render below needn't check it again.
 */
const readSizes = ({ product, ...data }: ResultOf<typeof QUERY_PANEL_PRODUCT_SIZES>) =>
  product && { ...data, product };

/** Opens at her tap, and shows the sizes as soon as they have come. */
export function ListedProductSizes({ product, onPicked }: Props) {
  const { currentCustomerStore, panelStore, toteCartStore } = rootStores;
  const { id } = product;
  const answer = useNeededAnswer(SERVICE_TYPES.products.QUERY_PANEL_PRODUCT_SIZES, readSizes, {
    id: id ?? '',
  });

  if (!answer.found) {
    return (
      <View role="dialog" aria-label="选择尺码">
        <ProductPanelHeader product={product} cancel={() => panelStore.hide()} />
        <View style={{ minHeight: USUAL_HEIGHT }}>
          <Awaited answer={answer} waiting={<PageSpinner />} gone="这件单品已经下架了" />
        </View>
      </View>
    );
  }
  // It may be missing. The panel then still opens with its sizes, only without fit texts and a
  // recommendation.
  const fit = answer.found.realtime_product_recommended_size_and_product_sizes;
  // In the merged product later spreads win: loaded fields replace the listed ones, and `id`
  // stands last so that the listed product's id is kept. The recommended size is held back unless
  // `hasStylesForRecommend()` is true, so that it neither marks a chip nor sways the first choice.
  return (
    <SizePickPanel
      product={{ ...product, ...answer.found.product, id }}
      inToteProduct={inCurrentToteCart(id, toteCartStore.toteCart)}
      fitMessages={fit?.product_sizes}
      lockMessage={fit?.recommended_message}
      recommendedSize={currentCustomerStore.hasStylesForRecommend() ? fit?.recommended_size : null}
      didFinished={onPicked}
    />
  );
}
