import { withCountry, withoutSelection } from './addressBook';
import type { LocalShippingAddress, ShippingAddressRecord } from './ShippingAddressRecord';

const COMPARED = ['address_1', 'city', 'state', 'district', 'full_name', 'telephone'] as const;

/**
 * The address book after the server has named its address. `previous` is the one it named before,
 * and null at the first answer after a sign-out.
 */
export function mergeServerAddress(
  entries: LocalShippingAddress[],
  address: ShippingAddressRecord,
  previous: ShippingAddressRecord | null,
): LocalShippingAddress[] {
  // An unchanged address must not undo what she has selected on the device since.
  if (previous && (isSameAddress(address, previous) || !address.address_1)) return entries;

  const merged = withoutSelection(entries);
  const known = merged.find((entry) => isSameAddress(entry, address));
  if (known) {
    known.isSelected = true;
    return merged;
  }

  const entry = { ...withCountry(address), isSelected: true };
  const replaced = previous ? entries.findIndex(({ isSelected }) => isSelected) : -1;
  if (replaced < 0) merged.unshift(entry);
  else merged[replaced] = entry;
  return merged;
}

export function isSameAddress(one: LocalShippingAddress, other: LocalShippingAddress): boolean {
  return COMPARED.every((member) => (one[member] ?? null) === (other[member] ?? null));
}
