/*
 * Makes up a week of weather from the current season and the city a customer has chosen, and
 * supplies the season options for sorting. The choice is kept per customer and starts at
 * HOME_CITY; changeCity replaces it and answers with the new forecast, which later reads of her
 * profile compute in the same way. Nothing random goes in, so repeated reads agree within a day
 * and season.
 */
import meanBy from 'lodash/meanBy';
import type { Answer } from '../core/Answer';
import type { Area } from '../core/Area';
import { dateIn } from '../core/dates';
import { seedFlag } from '../core/World';
import { customerRecords } from './customers';
import type { Customer } from './sampleCustomers';
import { currentSeason, SEASONS } from './seasons';
import { forSignedIn } from './sessions';

/** Off by default, so that the season guide doesn't cover the lists. */
const hasSeasonPrompt = seedFlag('seasonPrompt', [false, true]);

/**
 * Daytime degrees in a city whose colderBy is 0.
 */
const DAY_TEMPERATURES = { spring: 24, summer: 32, fall: 27, winter: 18 };

const HOME_CITY = { name: '深圳市', pinyin: 'shenzhen', colderBy: 0 };

export const WEATHER_CITIES = [
  HOME_CITY,
  { name: '北京市', pinyin: 'beijing', colderBy: 10 },
  { name: '上海市', pinyin: 'shanghai', colderBy: 5 },
  { name: '广州市', pinyin: 'guangzhou', colderBy: 0 },
  { name: '杭州市', pinyin: 'hangzhou', colderBy: 4 },
  { name: '成都市', pinyin: 'chengdu', colderBy: 6 },
  { name: '哈尔滨市', pinyin: 'haerbin', colderBy: 19 },
];

const choiceOf = customerRecords(() => ({ city: HOME_CITY }));

/** The first entry is yesterday's. */
const forecastFor = (customer: Customer) =>
  ['多云', '晴', '晴', '多云', '小雨', '阴', '晴'].map((condition_day, index) => {
    // Shanghai in fall, fifth entry: 27 - 5 - (4 % 3) = 21 by day and 15 by night.
    const temp_day =
      DAY_TEMPERATURES[currentSeason()] - choiceOf(customer).city.colderBy - (index % 3);
    return { predict_date: dateIn(index - 1), condition_day, temp_day, temp_night: temp_day - 6 };
  });

function changeCity(
  customer: Customer,
  { input }: { input: { city_name?: string | null } },
): Answer<'UpdateCustomerWeatherCityPayload'> {
  // With or without the closing "市".
  const city = WEATHER_CITIES.find(({ name }) =>
    [input.city_name, `${input.city_name}市`].includes(name),
  );
  // A null name ends here too, as it matches no city. Her earlier choice stays untouched.
  if (!city) {
    return { success: false, errors: [{ error_code: 'unknown_city', message: '暂不支持该城市' }] };
  }
  // Must come before forecastFor, which reads the city from this record.
  choiceOf(customer).city = city;
  const forecast = forecastFor(customer);
  // Nights are 6 degrees colder, so a day's mean is its day value less 3. For the home city in
  // summer the week averages about 28.1.
  const avg_temperature = meanBy(forecast, (day) => (day.temp_day + day.temp_night) / 2);
  return { success: true, errors: [], forecast, avg_temperature };
}

export const weather: Area = {
  flags: [hasSeasonPrompt],

  resolvers: {
    Query: {
      // The app shows the options in reverse order.
      season_sort_switch: () => ({
        options: [...SEASONS].reverse(),
        selected_option: currentSeason(),
      }),
      // Never null itself: the app would then ignore the options as well.
      season_change_prompt: (_root, _args, { world }) => ({
        option: hasSeasonPrompt.of(world) ? `transport_to_${currentSeason()}` : null,
      }),
    },
    Customer: {
      current_weather_city: (customer: Customer) => choiceOf(customer).city,
      forecast: forecastFor,
    },
    Mutation: { UpdateCustomerWeatherCity: forSignedIn(changeCity) },
  },
};
