import { findCity, getPostalCode, getProvinces } from './regions';

test('every city has a district and a postal code, else its addresses would never show', () => {
  const cities = getProvinces().flatMap(({ name, cities }) =>
    cities.map((city) => ({ ...city, code: getPostalCode(name, city.name) })),
  );
  const lacking = cities.filter(
    ({ districts, code = '' }) =>
      !/^\d{6}$/.test(code) || districts.length === 0 || districts.includes('市辖区'),
  );
  expect([getProvinces().length, cities.length, lacking]).toEqual([31, 369, []]);
});

test.each([
  ['北京', '北京市', '海淀区', '100000'],
  ['重庆市', '重庆市', '巫山县', '400000'],
  ['甘肃省', '嘉峪关市', '嘉峪关市', '735100'],
  ['西藏自治区', '那曲市', '安多县', '852000'],
])('%s %s holds %s and has the code %s', (province, city, district, code) => {
  expect(findCity(province, city)?.districts).toContain(district);
  expect(getPostalCode(province, city)).toBe(code);
});
