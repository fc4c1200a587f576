import { getPostalCode } from '@/common/regions/regions';
import { toShippingAddressInput } from '@/features/tote-cart/kit/addresses/shippingAddressFilter';
import type { LocalShippingAddress } from '@/stores/customer/ShippingAddressRecord';

const DEFAULT_ZIP_CODE = '518001';

/** The address as a booking takes it. That of a booked pickup comes without its postal code. */
export const toPickupAddress = (address: LocalShippingAddress) => ({
  ...toShippingAddressInput(address),
  address_2: address.address_1,
  country: 'CN',
  zip_code: address.zip_code || getPostalCode(address.city ?? '') || DEFAULT_ZIP_CODE,
});
