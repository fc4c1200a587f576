import type { LocalShippingAddress } from '@/stores/customer/ShippingAddressRecord';

const NEEDED = [
  'address_1',
  'state',
  'city',
  'district',
  'telephone',
  'full_name',
  'zip_code',
] as const;

/** Only complete entries are shown and offered. */
export const isCompleteAddress = (address: LocalShippingAddress) =>
  NEEDED.every((field) => address[field]);

/** The entry that an order takes: the selected one, else the first complete one, else the first. */
export function pickAddress(
  addresses: readonly LocalShippingAddress[],
): LocalShippingAddress | undefined {
  const complete = addresses.filter(isCompleteAddress);
  return complete.find(({ isSelected }) => isSelected) ?? complete[0] ?? addresses[0];
}

/** The nine fields that the server takes as an address. */
export function toShippingAddressInput(address: LocalShippingAddress) {
  const { address_1, address_2, city, state, zip_code, telephone, district, country, full_name } =
    address;
  return { address_1, address_2, city, state, zip_code, telephone, district, country, full_name };
}
