/**
 * Selects a subscription's plan, billing, hold and remaining totes. The object `fast_shipping`
 * holds a field of the same name.
 */
export const SUBSCRIPTION_FIELDS = `
  id
  display_interval
  display_name
  billing_date
  billing_date_extending
  remain_additional_days
  current_subscription_type_name
  hold_date
  on_hold
  totes_left
  totes_left_tips
  tote_entry_state
  promo_code
  status
  contract_display {
    menu_display
    tote_display
    order_display
  }
  fast_shipping {
    fast_shipping
  }
` as const;
