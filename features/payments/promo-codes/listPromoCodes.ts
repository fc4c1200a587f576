import type { RouteParams } from '@/common/navigation/ScreenProps';
import type { Voucher } from '../kit/coupons/Voucher';

/** The code in use, then the other valid ones, then those that don't apply. */
export function listPromoCodes(offer: Omit<RouteParams['UsePromoCode'], 'onSelect'>): Voucher[] {
  const { nowPromoCode, validPromoCodes, invalidPromoCodes } = offer;
  const others = (validPromoCodes ?? []).filter(
    ({ code }) => !nowPromoCode || code !== nowPromoCode.code,
  );
  return [
    ...(nowPromoCode ? [nowPromoCode] : []),
    ...others,
    ...(invalidPromoCodes ?? []).map((code) => ({ ...code, disabled: true })),
  ];
}
