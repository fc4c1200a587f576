/*
 * Fills the shared SharePanel for one product, with its cover, a title chosen by type and, where
 * there is a code, the row that copies it.
 */
import { getCoverUrl, type ProductDetail } from '@/common/products/ProductDetail';
import { REFERRAL } from '@/common/share/REFERRAL';
import { SharePanel } from '@/common/share/SharePanel';
import type { KnownProduct } from '@/stores/product/CardProduct';
import { ProductCodeRow } from './ProductCodeRow';

export function ProductShare({
  product,
  route,
}: {
  /**
   * code is optional, so a product without one can be shared too.
   */
  product: KnownProduct & Partial<Pick<ProductDetail, 'code'>>;
  route: { name: string };
}) {
  // The !! turns a missing code into false, which React draws as nothing.
  return (
    <SharePanel
      product={product}
      id={product.id}
      title={
        product.type === 'Clothing'
          ? '这件衣服你穿肯定超好看！快来看看！'
          : '这款太适合你了！快来看看！'
      }
      description="这件单品很适合你，快来看看吧 "
      thumbImage={getCoverUrl(product)}
      utm={REFERRAL.PRODUCT_DETAIL_UTM}
      route={route.name}
      notShowRerralTitle
      renderContentView={() => !!product.code && <ProductCodeRow code={product.code} />}
    />
  );
}
