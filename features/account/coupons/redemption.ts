import type { MUTATION_REDEEM_YOUZAN_CODE } from '@/api/groups/redeem';
import { formatDate } from '@/platform/clocks';
import type { Subscription } from '@/stores/customer/CustomerRecord';
import type { Answer, Maybe } from '@/stores/records';
import type { WalletEntry } from './WalletEntry';

export type Redemption = Partial<Answer<typeof MUTATION_REDEEM_YOUZAN_CODE, 'RedeemYouzanCode'>>;

export function findCodeMistake(code: string): string | null {
  if (!code) return '请输入兑换码';
  return /^[A-Za-z0-9]+$/.test(code) ? null : '请输入正确的兑换码';
}

/** The grey line of the result. */
export function describeRedemption({ success, errors, exchange_name, promo_code }: Redemption) {
  if (!success) return errors?.join('') ?? '';
  if (exchange_name) return `兑换${exchange_name}成功`;
  if (!promo_code) return '';
  const lastDay = formatDate(promo_code.expiration_date, 'YYYY年MM月DD日');
  return `${promo_code.title ?? ''}已放入你的账户${lastDay && `\n有效期至${lastDay}`}`;
}

/** The plans to offer with a coupon: its own, even if it names none, else the one that she has. */
export function getPlanIds(coupon: WalletEntry, subscription: Maybe<Subscription>) {
  const ownPlan = subscription?.subscription_type?.id;
  return coupon.subscription_type_ids ?? (ownPlan ? [ownPlan] : undefined);
}
