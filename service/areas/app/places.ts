import minBy from 'lodash/minBy';
import type { Area } from '../../core/Area';

const CITIES = [
  { province: '广东省', city: '深圳市', latitude: 22.54, longitude: 114.06 },
  { province: '广东省', city: '广州市', latitude: 23.13, longitude: 113.26 },
  { province: '上海市', city: '上海市', latitude: 31.23, longitude: 121.47 },
  { province: '浙江省', city: '杭州市', latitude: 30.27, longitude: 120.16 },
  { province: '北京市', city: '北京市', latitude: 39.9, longitude: 116.41 },
  { province: '四川省', city: '成都市', latitude: 30.57, longitude: 104.07 },
];

/** The last match wins in the app, so a province stands before its cities. */
export const PICKUP_CUT_OFFS = {
  广东省: '18:00',
  深圳市: '20:00',
  上海市: '19:00',
  北京市: '19:00',
};

export const places: Area = {
  routes(service) {
    service.get('/sf/citytime.json', async () => PICKUP_CUT_OFFS);

    // Stands in for the map vendor: the nearest of a few cities.
    service.get<{ Querystring: { location?: string } }>('/geocoder/v2/', async ({ query }) => {
      const [north = Number.NaN, east = Number.NaN] = String(query.location).split(',').map(Number);
      const nearest = minBy(CITIES, (city) =>
        Math.hypot(city.latitude - north, city.longitude - east),
      );
      const { province = '', city = '' } = nearest ?? {};
      return { result: { addressComponent: { province, city } } };
    });
  },
};
