/**
 * A coupon's fields, flat and without braces, to go inside a selection.
 */
export const COUPON_FIELDS = `
  customer_coupon_id
  slot_count
  expired_at
  rules
  sub_title
  title
  type
  valid_days
  status
` as const;
