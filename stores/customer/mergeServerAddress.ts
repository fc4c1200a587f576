import { withCountry, withoutSelection } from './addressBook';
import type { LocalShippingAddress, ShippingAddressRecord } from './ShippingAddressRecord';

const RECIPIENT = ['address_1', 'city', 'state', 'district', 'full_name'] as const;

const areAlike = (
  members: readonly (keyof LocalShippingAddress)[],
  one: LocalShippingAddress,
  other: LocalShippingAddress,
) => members.every((member) => (one[member] ?? null) === (other[member] ?? null));

export const isSameAddress = (one: LocalShippingAddress, other: LocalShippingAddress) =>
  areAlike([...RECIPIENT, 'telephone'], one, other);

/**
 * The address book after the server has named its address. `previous` is the one it named before,
 * and null at the first answer after a sign-out. A new telephone number corrects the entry. Any other
 * address joins the book: she may have ordered to it from another phone, and still live at the old one.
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
  const replaced = entries.findIndex((other) => areAlike(RECIPIENT, other, address));
  if (replaced < 0) merged.unshift(entry);
  else merged[replaced] = entry;
  return merged;
}
