import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { ProductDetail } from '@/common/products/ShownProduct';
import { ask } from '@/common/requests/ask';
import type { Maybe } from '@/stores/records';

/** Undefined until it has come, and null when it can't be had. */
export function useProductDetail(id: Maybe<string>) {
  const [product, setProduct] = useState<ProductDetail | null | undefined>(id ? undefined : null);
  useEffect(() => {
    if (!id) return;
    ask(SERVICE_TYPES.products.QUERY_PRODUCT_DETAIL, { id }).then(
      (data) => setProduct(data.product && { ...data.product, id }),
      () => setProduct(null),
    );
  }, [id]);
  return product;
}
