/*
 * Checks, for pairs of calendar season and city, the season name that the service reports and the
 * kinds of rain or snow in the forecast. Each case goes through the test client, from choosing the
 * city to reading its weather.
 */
import uniq from 'lodash/uniq';
import { testClient } from '../../testClient';
import { currentSeason, type Season } from '../catalogue/seasons';

// Only `currentSeason` is replaced; the rest of the module stays real, since the service uses it
// too.
jest.mock('../catalogue/seasons', () => ({
  ...jest.requireActual('../catalogue/seasons'),
  currentSeason: jest.fn(),
}));

test.each<[Season, city: string, season: string, falls: string[]]>([
  ['spring', '北京市', '春', ['雨']],
  ['summer', '北京市', '夏', ['雨', '雷雨']],
  ['fall', '北京市', '秋', ['雨']],
  ['winter', '北京市', '冬', ['雪']],
  ['summer', '哈尔滨市', '夏', ['雨', '雷雨']],
  ['fall', '深圳市', '夏', ['雨']],
  ['winter', '深圳市', '秋', ['雨']],
  ['winter', '上海市', '冬', ['雨']],
])('in %s, %s has the season %s, and %s falls', async (now, city, season, falls) => {
  // Must be set before the requests, as the service asks for the season while answering them.
  jest.mocked(currentSeason).mockReturnValue(now);
  const { post, ask } = await testClient();
  await post('/_service/seed', {});
  await ask(`mutation { UpdateCustomerWeatherCity(input: { city_name: "${city}" }) { success } }`);
  const { data } = await ask(`{
    weather_city_season_changed(city_name: "${city}") { city_season_state }
    me { forecast { condition_day } }
  }`);
  expect(data.weather_city_season_changed.city_season_state).toBe(season);
  const wet = data.me.forecast
    .map((day: { condition_day: string }) => day.condition_day)
    .filter((name: string) => /雨|雪|雹/.test(name));
  // Sorting makes the order of the days irrelevant, so the expected lists must be in sorted order
  // themselves.
  expect(uniq(wet).sort()).toEqual(falls);
});
