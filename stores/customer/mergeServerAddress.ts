import { withCountry } from './addressBook';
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
 * The address book after the server has named its address. `previous` is the one it named before, and
 * null at the first answer after a sign-out. A new telephone number corrects the entry. Any other address
 * joins the book, as she may have ordered to it from another phone, but the one in use stays in use.
 */
export function mergeServerAddress(
  entries: LocalShippingAddress[],
  address: ShippingAddressRecord,
  previous: ShippingAddressRecord | null,
): LocalShippingAddress[] {
  // An unchanged address must not undo what she has done to the book on the device since.
  if (previous && (isSameAddress(address, previous) || !address.address_1)) return entries;
  if (entries.some((entry) => isSameAddress(entry, address))) return entries;

  const corrected = entries.findIndex((entry) => areAlike(RECIPIENT, entry, address));
  if (corrected < 0) return [...entries, { ...withCountry(address), isSelected: !entries.length }];
  return entries.map((entry, place) =>
    place === corrected ? { ...entry, ...withCountry(address) } : entry,
  );
}
