/*
 * Checks how pasted numbers are cleaned, and what a telephone field holds after a change. Cleaning
 * strips foreign signs and then cuts to length, without asking if the number is valid. A change
 * first looks for a whole number in the new part, and otherwise fills the room that is left.
 */
import { changeNumber, cleanNumber, type NumberKind } from './numberFields';

// A leading 86 goes only if a 1 follows, so a lone "86" stays.
test.each<[NumberKind, string, string]>([
  ['telephone', '139 1111 2222', '13911112222'],
  ['telephone', '+86 139-1111-2222', '13911112222'],
  ['telephone', '008613911112222', '13911112222'],
  ['telephone', '\u202d13911112222\u202c', '13911112222'],
  ['telephone', '139111122229', '13911112222'],
  ['telephone', '86', '86'],
  ['smsCode', ' 12 34 56', '123456'],
  ['identity', '440305 1994 0518 002X', '44030519940518002X'],
  ['parcel', 'SF 1748 2600 0300 6', 'SF1748260003006'],
])('the %s field makes of "%s" %s', (field, pasted, kept) => {
  expect(cleanNumber(field, pasted)).toBe(kept);
});

// In "1391111222233" the eleven digits after the shared "13" have the right length, and only the
// validity check keeps them from passing as a number. In "138123460002" the kept "138" and "0002"
// leave room for four digits, so "12346" loses its 6.
test.each([
  // case, before, as she has changed it, what stays
  ['a digit typed into a full field', '13800050002', '138000050002', '13800050002'],
  ['two digits typed fast', '13800050002', '1380099050002', '13800050002'],
  ['the digit that she puts in place of a deleted one', '1380005002', '13800050012', '13800050012'],
  ['a number pasted over all', '13800050002', '139 1111 2222', '13911112222'],
  ['a number pasted behind a full one', '13800050002', '13800050002139 1111 2222', '13911112222'],
  ['a number pasted before a full one', '13800050002', '139 1111 222213800050002', '13911112222'],
  ['a number pasted into a full one', '13800150002', '13800139 1111 2222150002', '13911112222'],
  ['a number pasted over a part of one', '13800050002', '138139 1111 22220002', '13911112222'],
  ['a number pasted behind a begun one', '138', '138+86 139 1111 2222', '13911112222'],
  ['a number pasted before a begun one', '139', '139 1111 2222139', '13911112222'],
  ['too many digits pasted over all', '13800050002', '1391111222233', '13911112222'],
  ['too many digits pasted over a part', '13800050002', '138123460002', '13812340002'],
  ['a digit typed behind a country code', '+8613800050002', '+86138000500029', '13800050002'],
])('%s', (_case, before, after, kept) => {
  expect(changeNumber('telephone', before, after)).toBe(kept);
});
