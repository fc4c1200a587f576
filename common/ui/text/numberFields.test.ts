import { numberFields } from './numberFields';

test.each<[keyof typeof numberFields, string, string]>([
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
  expect(numberFields[field].clean(pasted)).toBe(kept);
});
