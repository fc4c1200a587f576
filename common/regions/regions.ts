/** The mainland's provinces, cities and districts. 100 kB: nothing of the app's start imports it. */
import divisions from 'area-data/pcaa';
import once from 'lodash/once';
import type { PickerData } from '@/stores/app/PickerConfig';
import { CITY_POSTAL_CODES } from './CITY_POSTAL_CODES';

interface City {
  name: string;
  /** Never empty. */
  districts: string[];
}

interface Province {
  name: string;
  cities: City[];
}

const BEYOND_THE_MAINLAND = 700000;
const PLACEHOLDER = '市辖区';

// What has changed since the package was made.
const RENAMED: Record<string, string> = { 那曲地区: '那曲市' };
const FOUNDED: Record<string, string[]> = {
  新疆维吾尔自治区: ['北屯市', '双河市', '可克达拉市', '昆玉市'],
};

const under = (code: string) => Object.entries(divisions[code] ?? {});
const namesUnder = (code: string) => under(code).map(([, name]) => name);

const toCity = (name: string, districts: string[] = []): City => ({
  name: RENAMED[name] ?? name,
  districts: districts.length > 0 ? [...new Set(districts)] : [name],
});

function toProvince([code, name]: [string, string]): Province {
  if (name.endsWith('市')) {
    // A municipality is one city, which also holds its counties.
    const districts = under(code).flatMap(([part, partName]) =>
      partName === PLACEHOLDER ? namesUnder(part) : partName,
    );
    return { name, cities: [toCity(name, districts)] };
  }
  const cities = under(code).map(([city, cityName]) => toCity(cityName, namesUnder(city)));
  return { name, cities: [...cities, ...(FOUNDED[name] ?? []).map((city) => toCity(city))] };
}

/** In the order of their codes. A municipality is "北京市" and holds the one city "北京市". */
export const getProvinces = once(() =>
  under('86')
    .filter(([code]) => Number(code) < BEYOND_THE_MAINLAND)
    .map(toProvince),
);

const findProvince = (province: string) =>
  getProvinces().find(({ name }) => name === province || name === `${province}市`);

/** As the wheels have it. Some stored addresses call a municipality "北京". */
export const spellProvince = (province: string) => findProvince(province)?.name ?? province;

export const findCity = (province: string, city: string) =>
  findProvince(province)?.cities.find(({ name }) => name === city);

/** The same for all districts of a city. Undefined for an unknown one. */
export const getPostalCode = (province: string, city: string) =>
  findCity(province, city) && CITY_POSTAL_CODES[city];

/** For a picker of three wheels. */
export const getRegionWheels = once(
  (): PickerData =>
    getProvinces().map(({ name, cities }) => ({
      [name]: cities.map((city) => ({ [city.name]: city.districts })),
    })),
);
