/*
 * Holds the cities on offer, the customer's recent picks, and the weather city with its forecast.
 * One server answer replaces both city lists, another the weather city, its name and its forecast.
 * The name can also be set alone, and the next weather answer brings it back in line with the
 * city.
 */
import type { ResultOf } from 'gql.tada';
import type { QUERY_CITIES } from '@/api/groups/cityWeather';
import { defineStore } from '../defineStore';
import type { Answer, Maybe, Me, Member } from '../records';
import { storeAnswer } from '../storeAnswer';

export type City = Member<Me, 'current_weather_city'>;
type ListedCity = Answer<typeof QUERY_CITIES, 'cities'>;
export type Forecast = Member<Me, 'forecast'>;

const HISTORY_LENGTH = 4;

/** The weather city with its forecast, and the cities to choose from. */
export class CitiesStore {
  cities: readonly ListedCity[] = [];
  hotCities: readonly City[] = [];
  /** The cities she picked, most recent first. */
  cityHistory: City[] = [];
  forecast: readonly Forecast[] = [];
  /** Runs ahead of `currentWeatherCity` while a change of city is being sent. */
  currentCityname: string | null = null;
  currentWeatherCity: City | null = null;

  constructor() {
    defineStore<CitiesStore>(this, {
      keeps: ['cities', 'hotCities'],
      saved: {
        key: 'citiesStore',
        fields: {
          cityHistory: 'list',
          forecast: 'list',
          currentCityname: 'plain',
          currentWeatherCity: 'whole',
        },
      },
    });
  }

  updateCityList(answer: Maybe<ResultOf<typeof QUERY_CITIES>>): void {
    // Without an answer the old lists stay, but an answer that lacks one of them empties that one.
    if (!answer) return;
    this.cities = answer.cities ?? [];
    this.hotCities = answer.hot_cities ?? [];
  }

  updateCityAndForecast(weather: Maybe<Pick<Me, 'current_weather_city' | 'forecast'>>): void {
    if (!weather) return;
    storeAnswer<CitiesStore>(this, weather, {
      forecast: weather.forecast ?? [],
      currentWeatherCity: weather.current_weather_city,
      currentCityname: weather.current_weather_city?.name ?? null,
    });
  }

  updateCurrentCityname(city?: Maybe<City>): void {
    this.currentCityname = city?.name ?? null;
  }

  markCurrentCityIntoHistory(city: City): void {
    // Cities are matched by name, so a repeated pick moves to the front. From A, B, C, D, picking
    // C gives C, A, B, D, and picking E gives E, A, B, C.
    const others = this.cityHistory.filter(({ name }) => name !== city.name);
    this.cityHistory = [city, ...others].slice(0, HISTORY_LENGTH);
  }
}
