export const PENDING_EVENTS = {
  /** An open order was paid. */
  orderPaySuccess: 'orderPaySuccess',
  /** The list was refreshed, so its estimates may be old. */
  refreshPaymentPendingSuccess: 'refreshPaymentPendingSuccess',
} as const;
