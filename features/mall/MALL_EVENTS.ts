/** What the mall's screens broadcast to each other through `DeviceEventEmitter`. */
export const MALL_EVENTS = {
  orderCreated: 'MallCreatePaymentOrder',
  /** With the refusal's `code`. */
  orderRefused: 'MallCreatePaymentOrderError',
  orderCancelled: 'MallPaymentCancel',
  orderPaid: 'MallPaymentSuccess',
  couponsReceived: 'MallCounpon',
} as const;
