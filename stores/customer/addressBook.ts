import type { LocalShippingAddress } from './ShippingAddressRecord';

/** The entries with this address at the index. If it is selected, no other entry stays so. */
export function putAddress(
  entries: LocalShippingAddress[],
  address: LocalShippingAddress,
  index: number,
): LocalShippingAddress[] {
  const book = address.isSelected ? withoutSelection(entries) : [...entries];
  book.splice(index, 1, address);
  return book;
}

export function withoutSelection(entries: LocalShippingAddress[]): LocalShippingAddress[] {
  return entries.map(({ isSelected: _, ...entry }) => entry);
}

/** The server leaves the country out of some addresses; it only ships within China. */
export function withCountry<Address extends LocalShippingAddress>(address: Address): Address {
  return { ...address, country: address.country || 'CN' };
}
