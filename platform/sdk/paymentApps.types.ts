export type PaymentEnding = 'paid' | 'refused';

/** What plays WeChat Pay and Alipay where there is no SDK to call: in a browser. */
export interface PaymentApps {
  /** Never settles when she comes back without an answer. */
  pay(app: 'weChat' | 'alipay', signed: Record<string, unknown>): Promise<PaymentEnding>;
  /** Opens the page for signing. Only the service learns what she does there. */
  signContract(signed: Record<string, unknown>): void;
}
