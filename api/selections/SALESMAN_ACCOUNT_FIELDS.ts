/**
 * A salesman's counts, sums and state, flat and without an `id`.
 */
export const SALESMAN_ACCOUNT_FIELDS = `
  crew_count
  balance
  has_pending_withdraw
  level
  registration_num
  state
  subscribed_customer_num
  unsettled_amount
  withdrawed_amount
  youzan_customer_num
  raw_sales_code
` as const;
