/*
 * Checks which fault an address form reports, which postal code an edited entry gets, and which
 * entry an order takes. The cases are variations on one complete address, `HOME`.
 */
import {
  type AddressDraft,
  findAddressFault,
  REAL_NAME_NOTICE,
} from '../kit/addresses/addressForm';
import { pickAddress } from '../kit/addresses/shippingAddressFilter';
import { toDraft, toEntry } from './addressEntries';

const HOME = {
  full_name: '林晚晴',
  telephone: '13800000001',
  state: '广东省',
  city: '深圳市',
  district: '南山区',
  address_1: '海棠路18号',
  zip_code: '518052',
};

// Rows with two faults fix the order of the checks: with name and telephone both empty, the name
// is reported.
test.each<[Partial<AddressDraft>, string | undefined]>([
  [{}, undefined],
  [{ fullName: '  ', telephone: '' }, '请填写您的姓名'],
  [{ fullName: '林女士', telephone: '' }, REAL_NAME_NOTICE],
  [{ telephone: '', region: [] }, '请填写您的电话号码'],
  [{ telephone: '12800000001' }, '电话号码不正确'],
  [{ region: ['广东省', '深圳市'], street: '' }, '请填写您的城市'],
  [{ street: ' ' }, '请填写您的详细地址'],
])('a form with %j says %s', (changes, fault) => {
  expect(findAddressFault({ ...toDraft(HOME), ...changes })).toBe(fault);
});

// The same district keeps its stored code, another district of 深圳市 gets the city's 518000, and a
// city without a known code keeps the old one.
test.each([
  [['广东省', '深圳市', '南山区'], '518052'],
  [['广东省', '深圳市', '福田区'], '518000'],
  [['浙江省', '杭州市', '西湖区'], '310000'],
  [['广东省', '未知市', '未知区'], '518052'],
])('an edit to %j has the postal code %s', (region, code) => {
  expect(toEntry({ ...toDraft(HOME), region }, HOME).zip_code).toBe(code);
});

const incomplete = { ...HOME, zip_code: '' };

// `toBe` compares identity, so an equal copy would not pass.
test.each([
  ['the selected one', [HOME, { ...HOME, isSelected: true }], 1],
  ['the first complete one, if that is not', [{ ...incomplete, isSelected: true }, HOME], 1],
  ['the first, if none is complete', [incomplete, incomplete], 0],
])('an order takes %s', (_, book, index) => {
  expect(pickAddress(book)).toBe(book[index]);
});
