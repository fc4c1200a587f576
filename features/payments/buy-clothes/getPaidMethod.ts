import type { Maybe } from '@/stores/records';
import { PAYMENT_METHODS } from '../kit/PAYMENT_METHODS';

const MOST_BY_JD_PAY = 2000;

/** How an order was paid. A gateway's name may hold more than its brand: "wechat_contract". */
export function getPaidMethod(gateway: Maybe<string>, totalAmount: Maybe<number>) {
  const { icon } = PAYMENT_METHODS;
  if (gateway?.includes('wechat')) return { icon: icon.WECHAT, name: '微信支付' };
  if (gateway?.includes('jd_pay') && (totalAmount ?? 0) <= MOST_BY_JD_PAY) {
    return { icon: icon.JDPAY, name: '京东支付' };
  }
  return gateway?.includes('alipay') ? { icon: icon.ALIPAY, name: '支付宝支付' } : null;
}
