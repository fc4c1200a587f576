import type { Maybe } from '@/stores/records';

interface OrderState {
  text: string;
  /** The parcel has left. */
  isSent?: boolean;
  cardAction?: 'pay' | 'track';
  barAction?: 'pay' | 'track';
}

const STATES = new Map<Maybe<string>, OrderState>([
  ['canceled', { text: '已取消' }],
  ['unpaid', { text: '待支付', cardAction: 'pay', barAction: 'pay' }],
  ['ready_for_ship', { text: '待发货' }],
  ['shipped', { text: '待收货', isSent: true, cardAction: 'track', barAction: 'track' }],
  ['complete', { text: '交易完成', isSent: true, barAction: 'track' }],
]);

/** Undefined for a state that the app doesn't know. */
export function getOrderState(order: { mall_order_state: Maybe<string>; mall_refund?: unknown }) {
  const state = STATES.get(order.mall_order_state);
  const isRefunded = order.mall_order_state === 'complete' && order.mall_refund;
  return state && isRefunded ? { ...state, barAction: undefined } : state;
}

/** A paid order may lack the time too: one of 0 yuan had no payment. */
export const isUnpaid = (order: Record<'mall_order_state' | 'paid_at', Maybe<string>>) =>
  !order.paid_at && ['unpaid', 'canceled'].includes(order.mall_order_state ?? '');

const GATEWAY_NAMES = [
  ['wechat', '微信支付'],
  ['jd_pay', '京东支付'],
  ['alipay', '支付宝支付'],
] as const;

export const getGatewayName = (gateway: Maybe<string>) =>
  GATEWAY_NAMES.find(([word]) => gateway?.includes(word))?.[1];

export const toExpressParams = (order: Record<'id' | 'outbound_shipping_code', Maybe<string>>) => ({
  tracking_code: order.outbound_shipping_code,
  orderId: order.id,
});

export const ORDER_TIME = 'YYYY-MM-DD HH:mm:ss';
