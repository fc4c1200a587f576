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

/** The places of the selected and of the first complete entry, or -1. */
export function shippingAddressFilter(addresses: readonly LocalShippingAddress[]) {
  return {
    isSelectedAddressIndex: addresses.findIndex(
      (address) => address.isSelected && isCompleteAddress(address),
    ),
    validAddressIndex: addresses.findIndex(isCompleteAddress),
  };
}

/** The entry that an order takes: the selected one, else the first complete one, else the first. */
export function pickAddressIndex(addresses: readonly LocalShippingAddress[]): number {
  const { isSelectedAddressIndex, validAddressIndex } = shippingAddressFilter(addresses);
  return isSelectedAddressIndex >= 0 ? isSelectedAddressIndex : Math.max(0, validAddressIndex);
}

/** The nine fields that the server takes as an address. */
export function toShippingAddressInput(address: LocalShippingAddress) {
  const { address_1, address_2, city, state, zip_code, telephone, district, country, full_name } =
    address;
  return { address_1, address_2, city, state, zip_code, telephone, district, country, full_name };
}
