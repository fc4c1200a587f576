import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { Voucher } from '@/features/payments/kit/coupons/Voucher';
import { PricePreview } from '@/features/payments/kit/PricePreview';

/**
 * The price of these sizes, with commas between their ids, and the function that asks again with her
 * coupon, or with none.
 */
export function useCheckoutPreview(sizes: string) {
  const [preview] = useState(
    () =>
      new PricePreview(
        SERVICE_TYPES.mall.PREVIEW_MALL_ORDER,
        (answer) => answer.preview_mall_order?.charge_amount,
      ),
  );

  function chooseCoupon(voucher?: Voucher) {
    preview.ask({
      product_size_ids: sizes.split(','),
      disable_promo_code: !voucher,
      promo_code: voucher?.code ?? null,
    });
  }

  useEffect(() => {
    if (sizes) {
      const product_size_ids = sizes.split(',');
      preview.ask({ product_size_ids, disable_promo_code: false, promo_code: null });
    }
    return () => preview.stop();
  }, [preview, sizes]);

  return { preview, chooseCoupon };
}
