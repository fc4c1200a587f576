/*
 * Checks the region data as a whole, then the wheels and the search by city that are built on it.
 */
import { chosenValues, openWheels } from '../picker/wheels';
import { findRegion, getPostalCode, getProvinces, getRegionWheels } from './regions';

test('every city has a district and a postal code, else its addresses would never show', () => {
  const cities = getProvinces().flatMap((province) => province.cities);
  const lacking = cities.filter(
    ({ name, districts }) =>
      !/^\d{6}$/.test(getPostalCode(name) ?? '') ||
      districts.length === 0 ||
      districts.includes('市辖区'),
  );
  // One comparison for all three, so that a failure also prints the cities that lack something.
  expect([getProvinces().length, cities.length, lacking]).toEqual([31, 371, []]);
});

// The last two regions aren't in the data: `getRegionWheels` adds them to their province, 莱芜市 as a
// city with the one district 莱城区.
test.each([
  ['of a municipality', ['重庆市', '重庆市', '巫山县']],
  ['that is new', ['广东省', '深圳市', '光明区']],
  ['without a city above it', ['湖北省', '仙桃市', '仙桃市']],
  ['that has got another name', ['浙江省', '杭州市', '江干区']],
  ['whose city is gone', ['山东省', '莱芜市', '莱城区']],
])('the wheels open at a district %s', (_, region) => {
  expect(chosenValues(openWheels(getRegionWheels(region), region))).toEqual(region);
});

// 上海 is found by adding 市. Null matches no name and gives an empty region.
test.each([
  ['深圳市', ['广东省', '深圳市']],
  ['上海', ['上海市', '上海市']],
  ['东京', []],
  [null, []],
])('%s lies in %j', (city, region) => expect(findRegion(city)).toEqual(region));
