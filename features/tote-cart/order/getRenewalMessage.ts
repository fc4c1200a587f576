import type { Maybe } from '@/stores/records';

const RENEW = '续费可延长会员期';

/** The pieces alternate: plain, highlighted, plain … Null while there is no need to renew. */
export function getRenewalMessage(days: number, totes: Maybe<number>, hasContract: boolean) {
  if (hasContract || days >= 15 || typeof totes !== 'number' || totes < 0) return null;
  if (totes > 0) {
    const warning = `，到期后未用完衣箱将被清零，${RENEW}`;
    return ['会员期剩', `${days}`, '天，衣箱数剩余', `${totes}个`, warning];
  }
  if (days <= 1) return [`会员今天到期，到期后需立即归还衣箱，${RENEW}`];
  const left = ['会员期剩', `${days}天`, '，衣箱数剩余', `${totes}个`];
  return days < 8 ? [...left, `，到期后需立即归还衣箱，${RENEW}`] : left;
}
