/*
 * Runs the merge on address books written as short texts, so that each case shows order and
 * selection at a glance.
 */
import { mergeServerAddress } from './mergeServerAddress';
import { newShippingAddressRecord } from './ShippingAddressRecord';

const address = (street: string) => ({ ...newShippingAddressRecord(), address_1: street || null });

/** Streets, the selected one with a star. */
const book = (text: string) =>
  (text.match(/\S+/g) ?? []).map((street) => ({
    address_1: street.replace('*', ''),
    ...(street.endsWith('*') && { isSelected: true }),
  }));

// In "another address", N is neither the previous address nor in the book, so it goes to the end,
// unselected because the book wasn't empty, and B keeps its star. Only an empty book selects the
// newcomer.
test.each([
  // case, book, previous address, new address, book afterwards
  ['a fresh install', '', '', 'N', 'N*'],
  ['the first answer after a sign-out', '', null, 'N', 'N*'],
  ['an unchanged address', 'N A*', 'N', 'N', 'N A*'],
  ['another address', 'A B* C', 'B', 'N', 'A B* C N'],
  ['another address beside one that is in use unselected', 'A', 'A', 'N', 'A N'],
  ['an address that the book holds', 'A* N', 'A', 'N', 'A* N'],
  ['an address without a street', 'A*', 'A', '', 'A*'],
])('%s', (_, before, previous, street, after) => {
  const merged = mergeServerAddress(
    book(before),
    address(street),
    previous === null ? null : address(previous),
  );
  expect(merged.map(({ address_1, isSelected }) => `${address_1}${isSelected ? '*' : ''}`)).toEqual(
    after.split(' '),
  );
});

// The entries here lack most members, which `areAlike` treats as null, so A still matches the
// server's record and is changed in place.
test('a new telephone number corrects the entry, and one without a country lies in China', () => {
  expect(
    mergeServerAddress(book('B* A'), { ...address('A'), telephone: '138' }, address('A')),
  ).toMatchObject([
    { address_1: 'B', isSelected: true },
    { address_1: 'A', telephone: '138', country: 'CN' },
  ]);
});
