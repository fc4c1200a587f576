/*
 * Shows the empty state for coupons, with "暂无优惠券" when `content` is missing or empty.
 */
import { EmptyState } from '../EmptyState';

export function CouponEmptyView({ content }: { content?: string }) {
  return (
    <EmptyState
      picture={require('@/assets/images/payments/empty_coupons.svg')}
      text={content || '暂无优惠券'}
    />
  );
}
