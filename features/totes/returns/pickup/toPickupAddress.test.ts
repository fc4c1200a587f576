import { toPickupAddress } from './toPickupAddress';

test.each([
  ['its own', { city: '上海市', zip_code: '200011' }, '200011'],
  ["its city's", { city: '上海市' }, '200000'],
  ['the usual', { city: '未知市' }, '518001'],
])('the courier gets %s postal code', (_case, address, code) => {
  expect(toPickupAddress(address).zip_code).toBe(code);
});
