/** What she chooses is a `type`; what the service receives is an `id`. */
export const PAYMENT_METHODS = {
  id: {
    WECHAT_NATIVE_PAYMENT_ID: -1,
    WECHAT_NATIVE_CONTRACT_IN_APP: -3,
    WECHAT_NATIVE_CONTRACT_IN_WECHAT: -4,
    JD_PAY_NATIVE_PAYMENT_ID: -7,
    ALPAY_NATIVE_PAYMENT_ID: -8,
    /** With which a contract is signed. */
    CONTRACT_PAYMENT_METHOD_ID: -4,
    DEFAULT_PAYMENT_METHOD: -1,
  },
  /** Also the names of a payment's `gateway`. */
  type: {
    WECHAT_NATIVE: 'wechat_native',
    JD_PAY_NATIVE: 'jd_pay_native',
    ALIPAY_NATIVE: 'alipay_native',
    DEFAULT_PAYMENT_NATIVE: 'wechat_native',
  },
  icon: {
    WECHAT: require('@/assets/images/payments/wechat_pay.svg') as number,
    JDPAY: require('@/assets/images/payments/jd_pay.svg') as number,
    ALIPAY: require('@/assets/images/payments/alipay.svg') as number,
  },
} as const;

/** How she can pay. JD Pay is only a name that a payment may bear. */
export type PaymentType = (typeof PAYMENT_METHODS.type)['WECHAT_NATIVE' | 'ALIPAY_NATIVE'];
