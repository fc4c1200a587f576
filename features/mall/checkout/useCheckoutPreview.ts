import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { queryInBackground } from '@/common/requests/queryInBackground';
import type { Voucher } from '@/features/payments/kit/coupons/Voucher';
import { rootStores } from '@/stores';
import type { MallOrderPreview } from '@/stores/orders/MallStore';

/**
 * Keeps the price of these sizes in `mallStore`. Returns the function that asks again with the
 * coupon of her choice, or with none. While it asks, and after a failure, there is no price.
 */
export function useCheckoutPreview(getSizeIds: () => string[]) {
  const [product_size_ids] = useState(getSizeIds);
  const [choice, setChoice] = useState({
    disable_promo_code: false,
    promo_code: null as string | null,
  });

  useEffect(() => {
    const { mallStore } = rootStores;
    let isWanted = true;
    let own: MallOrderPreview | null = null;

    mallStore.updatePreviewMallOrder(null);
    if (product_size_ids.length === 0) return;
    const variables = { product_size_ids, ...choice };
    queryInBackground(SERVICE_TYPES.mall.PREVIEW_MALL_ORDER, variables, (data) => {
      own = data.preview_mall_order;
      if (isWanted) mallStore.updatePreviewMallOrder(own);
    });
    return () => {
      isWanted = false;
      // The cart would open with this total under other lines.
      if (mallStore.preview_mall_order === own) mallStore.updatePreviewMallOrder(null);
    };
  }, [product_size_ids, choice]);

  return (voucher?: Voucher) =>
    setChoice({ disable_promo_code: !voucher, promo_code: voucher?.code ?? null });
}
