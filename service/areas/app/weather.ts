/*
 * Works out seasons and forecasts from each city's table of seasonal temperatures, with no outside
 * source. Each customer has a chosen city, the first of the list to begin with; the mutation
 * replaces it, and the forecast, the current city and the season comparison all read it.
 */
import meanBy from 'lodash/meanBy';
import times from 'lodash/times';
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { dateIn } from '../../core/dates';
import { first, nth } from '../../core/nth';
import { seedFlag } from '../../core/World';
import { currentSeason, SEASONS } from '../catalogue/seasons';
import { customerRecords } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn } from '../customers/sessions';
import { type City, cities, findCity, hotCities } from '../home/cities';

/** Off by default, so that the season guide doesn't cover the lists. */
const hasSeasonPrompt = seedFlag('seasonPrompt', [false, true]);

const SEASON_NAMES = { spring: '春', summer: '夏', fall: '秋', winter: '冬' };

/** Where it's still so warm, the season before lasts on. */
function seasonIn({ temperatures }: City) {
  // Goes back one season at most. A city at 15 in winter still has 秋, one at 14 has 冬; a warm
  // winter never counts as summer.
  const season = currentSeason();
  if (season === 'fall' && temperatures.fall >= 27) return SEASON_NAMES.summer;
  if (season === 'winter' && temperatures.winter >= 15) return SEASON_NAMES.fall;
  return SEASON_NAMES[season];
}

/**
 * The record is an object so that `changeCity` can replace the city in it and later reads see the
 * change.
 */
const choiceOf = customerRecords(() => ({ city: first(cities) }));

/** The first entry is yesterday's. */
function forecastFor(customer: Customer) {
  const { city } = choiceOf(customer);
  // The calendar's season, not the one from `seasonIn`: a city that still counts as summer in the
  // fall gets its fall temperatures.
  const season = currentSeason();
  return times(7, (index) => {
    // Falls by 0, 1 and 2 degrees in turn: a city at 27 has days of 27, 26, 25, 27 and so on.
    const temp_day = city.temperatures[season] - (index % 3);
    const temp_night = temp_day - 6;
    // A day of 5 has a night of -1 and gets snow; a day of 6 has a night of 0 and gets rain.
    const wet = temp_night < 0 ? '雪' : '雨';
    const conditions = ['多云', '晴', wet, '阴', season === 'summer' ? '雷雨' : '雾'];
    // Starts at the city's place in the list, so that neighbours in it differ on the same day.
    const condition_day = nth(conditions, cities.indexOf(city) + index);
    return { predict_date: dateIn(index - 1), condition_day, temp_day, temp_night };
  });
}

function compareSeasons(customer: Customer, { city_name }: { city_name?: string | null }) {
  const city = findCity(city_name);
  if (!city) return null;
  // Compares the names, not the temperatures, and leaves the customer's chosen city as it is.
  const [there, here] = [seasonIn(city), seasonIn(choiceOf(customer).city)];
  return { city_season_state: there, current_season_state: here, is_changed: there !== here };
}

function changeCity(
  customer: Customer,
  { input }: { input: { city_name?: string | null } },
): Answer<'UpdateCustomerWeatherCityPayload'> {
  // Looked up before anything is changed, so an unknown city leaves the earlier choice standing.
  const city = findCity(input.city_name);
  if (!city) {
    return { success: false, errors: [{ error_code: 'unknown_city', message: '暂不支持该城市' }] };
  }
  choiceOf(customer).city = city;
  // Has to follow the assignment, because `forecastFor` reads the city from the customer's record.
  const forecast = forecastFor(customer);
  // A day's mean is its `temp_day` less 3. For a city at 27 the week averages about 23.14, which
  // is not rounded.
  const avg_temperature = meanBy(forecast, (day) => (day.temp_day + day.temp_night) / 2);
  return { success: true, errors: [], forecast, avg_temperature };
}

export const weather: Area = {
  flags: [hasSeasonPrompt],

  resolvers: {
    Query: {
      cities: () => cities,
      hot_cities: () => hotCities,
      weather_city_season_changed: forSignedIn(compareSeasons),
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
