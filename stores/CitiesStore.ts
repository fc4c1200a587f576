import type { QUERY_CITIES } from '../api/groups/cityWeather';
import { defineStore } from './defineStore';
import type { Answer, Maybe, Me, Member } from './records';

export type City = Member<Me, 'current_weather_city'>;
export type ListedCity = Answer<typeof QUERY_CITIES, 'cities'>;
export type Forecast = Member<Me, 'forecast'>;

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
      byReference: ['cities', 'hotCities', 'forecast'],
      saved: {
        cityHistory: 'list',
        forecast: 'list',
        currentCityname: 'plain',
        currentWeatherCity: 'whole',
      },
    });
  }

  updateCityAndForecast(weather: Maybe<Pick<Me, 'current_weather_city' | 'forecast'>>): void {
    if (!weather) return;
    this.forecast = weather.forecast ?? [];
    this.currentWeatherCity = weather.current_weather_city;
    this.updateCurrentCityname(weather.current_weather_city);
  }

  updateCurrentCityname(city?: Maybe<City>): void {
    this.currentCityname = city?.name ?? null;
  }

  reset(): void {
    this.forecast = [];
    this.cityHistory = [];
    this.currentWeatherCity = null;
    this.currentCityname = null;
  }
}
