import type { LocalShippingAddress } from './ShippingAddressRecord';

const newMark = () => Math.random().toString(36).slice(2);

/** Each entry gets a name of its own, as its place in the list may change while a screen is open. */
export const withMarks = (entries: readonly LocalShippingAddress[]): LocalShippingAddress[] =>
  entries.map((entry) => (entry.mark ? entry : { ...entry, mark: newMark() }));

/**
 * The entries with this address in the place of the one with its mark, else at the end. If it is
 * selected, no other entry stays so.
 */
export function putAddress(
  entries: readonly LocalShippingAddress[],
  address: LocalShippingAddress,
): LocalShippingAddress[] {
  const book = address.isSelected ? withoutSelection(entries) : [...entries];
  const index = book.findIndex(({ mark }) => mark && mark === address.mark);
  if (index < 0) book.push(address);
  else book[index] = address;
  return book;
}

function withoutSelection(entries: readonly LocalShippingAddress[]): LocalShippingAddress[] {
  return entries.map(({ isSelected: _, ...entry }) => entry);
}

/** The server leaves the country out of some addresses; it only ships within China. */
export function withCountry<Address extends LocalShippingAddress>(address: Address): Address {
  return { ...address, country: address.country || 'CN' };
}
