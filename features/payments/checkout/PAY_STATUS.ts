export const PAY_STATUS = {
  UNPAID: 'UNPAID',
  /** The request or the payment app is under way. */
  PROCESSING: 'PROCESSING',
  QUERYPAYMENTRESULT: 'QUERYPAYMENTRESULT',
  PAID: 'PAID',
} as const;

export type PayStatus = keyof typeof PAY_STATUS;
