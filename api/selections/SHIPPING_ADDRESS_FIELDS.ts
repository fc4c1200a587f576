/**
 * An address in flat fields, which the mall's order embeds.
 */
export const SHIPPING_ADDRESS_FIELDS = `
  id
  full_name
  telephone
  country
  district
  city
  state
  address_1
  address_2
  zip_code
` as const;
