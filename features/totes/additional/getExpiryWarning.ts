import { readDate } from '@/platform/clocks';
import { leftSubscriptionDays } from '@/stores/customer/leftSubscriptionDays';
import type { Maybe } from '@/stores/records';

const TOO_FEW_DAYS = 3;

/** For a membership that ends too soon for one more tote, and doesn't renew by itself. */
export function getExpiryWarning(billingDate: Maybe<string>, hasContract: boolean): string | null {
  const days = leftSubscriptionDays(billingDate);
  if (hasContract || !readDate(billingDate) || days > TOO_FEW_DAYS) return null;
  return `你现有会员期仅剩${days}天，加购的衣箱只在会员期内可以使用，到期自动清零，你可以选择先续费会员`;
}
