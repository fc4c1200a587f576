/**
 * A promo code's fields, flat and without an `id`.
 */
export const PROMO_CODE_FIELDS = `
  code
  charge_type
  description
  discount_amount
  expiration_date
  status
  title
  rules
  type
  condition_display
  discount_percent
  subscription_type_ids
` as const;
