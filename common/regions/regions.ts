/** The mainland's provinces, cities and districts. 160 kB: nothing of the app's start imports it. */
import { areaList } from '@vant/area-data';
import groupBy from 'lodash/groupBy';
import once from 'lodash/once';
import union from 'lodash/union';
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

/** Run by their province, though their codes lie among another city's. */
const OF_THE_PROVINCE: Record<string, string[]> = { 河北省: ['辛集市', '定州市'] };

const toCity = (name: string): City => ({ name, districts: [name] });

function readProvinces(): Province[] {
  const { province_list, city_list, county_list } = areaList;
  // A code begins with that of the division above.
  const cities = groupBy(Object.entries(city_list), ([code]) => code.slice(0, 2));
  const districts = groupBy(Object.entries(county_list), ([code]) => code.slice(0, 4));
  const namesUnder = (city: string) =>
    (districts[city.slice(0, 4)] ?? []).flatMap(([, name]) => (name === PLACEHOLDER ? [] : name));

  return Object.entries(province_list)
    .filter(([code]) => Number(code) < BEYOND_THE_MAINLAND)
    .map(([province, name]) => {
      const parts = cities[province.slice(0, 2)] ?? [];
      // A municipality is one city, which also holds its counties.
      if (name.endsWith('市')) {
        return { name, cities: [{ name, districts: parts.flatMap(([code]) => namesUnder(code)) }] };
      }
      const ofCodes = parts.flatMap(([code, city]) =>
        // Under this number stand the towns that have no city above them.
        code.slice(2, 4) === '90'
          ? namesUnder(code).map(toCity)
          : { name: city, districts: namesUnder(code) },
      );
      return { name, cities: [...ofCodes, ...(OF_THE_PROVINCE[name] ?? []).map(toCity)] };
    });
}

/** In the order of their codes. A municipality is "北京市" and holds the one city "北京市". */
export const getProvinces = once(readProvinces);

const findProvince = (province: string) =>
  getProvinces().find(({ name }) => name === province || name === `${province}市`);

/** As the wheels have it. Some stored addresses call a municipality "北京". */
export const spellProvince = (province: string) => findProvince(province)?.name ?? province;

/** Province and city of a city that may lack its "市", or nothing. */
export const findRegion = (wanted: string | null) =>
  getProvinces().flatMap(({ name: province, cities }) => {
    const city = cities.find(({ name }) => name === wanted || name === `${wanted}市`);
    return city ? [province, city.name] : [];
  });

/** The same for all districts of a city. Undefined for an unknown one. */
export const getPostalCode = (city: string): string | undefined => CITY_POSTAL_CODES[city];

/**
 * For a picker of three wheels. Her own region stays on them when it has got another name since:
 * they open at it, and turn only what she turns.
 */
export const getRegionWheels = ([ownProvince, ownCity, ownDistrict]: readonly string[]) =>
  getProvinces().map(({ name, cities }) => {
    const wheel = new Map(cities.map((city) => [city.name, city.districts]));
    if (name === ownProvince && ownCity && ownDistrict)
      wheel.set(ownCity, union(wheel.get(ownCity), [ownDistrict]));
    return { [name]: Array.from(wheel, ([city, districts]) => ({ [city]: districts })) };
  });
