import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import type { City } from '@/stores/app/CitiesStore';
import { cityChanged } from '../events/facts';
import { ask } from '../requests/ask';
import { findOut } from '../requests/findOut';
import { LatestAnswer } from '../requests/LatestAnswer';
import { mutateOrFail } from '../requests/mutate';

const latestChange = new LatestAnswer();

/** A lost answer is no refusal, and the lists follow the city that the service holds. */
async function send(city_name: string) {
  const { MUTATION_CUSTOMER_CITY, QUERY_CUSTOMER_CITY } = SERVICE_TYPES.cityWeather;
  try {
    const input = { city_name };
    return (await mutateOrFail(MUTATION_CUSTOMER_CITY, { input })).UpdateCustomerWeatherCity;
  } catch (words) {
    const me = await findOut(async () => (await ask(QUERY_CUSTOMER_CITY, {})).me);
    if (me?.current_weather_city?.name !== city_name) throw words;
    return { forecast: me.forecast, avg_temperature: null };
  }
}

/** None of them runs when there is nothing to change, nor the last two for a city she has left. */
interface Progress {
  onStart?: () => void;
  onSuccess?: () => void;
  /** Refused or failed, with the reason. `currentCityname` is still the new name. */
  onFailure?: (words: string) => void;
}

/** Makes a city the one whose weather counts for the forecast and the order of the lists. */
export function changeWeatherCity(
  city: City | null | undefined,
  { onStart, onSuccess, onFailure }: Progress = {},
): void {
  const { appStore, citiesStore } = rootStores;
  const { currentCityname, currentWeatherCity } = citiesStore;
  // They differ while a change is under way, and after a failed one.
  const isSettled = currentCityname === currentWeatherCity?.name;
  if (!city?.name || (isSettled && city.name === currentCityname)) return;

  citiesStore.updateCurrentCityname(city);
  onStart?.();
  latestChange.of(send(city.name)).then(
    (answer) => {
      if (!answer) return;
      onSuccess?.();
      citiesStore.currentWeatherCity = city;
      citiesStore.forecast = answer.forecast ?? [];
      appStore.showToast(getSuccessMessage(answer.avg_temperature), 'success');
      cityChanged();
    },
    (words) => onFailure?.(words),
  );
}

function getSuccessMessage(average: number | null): string {
  return average === null ? '切换成功' : `切换成功，未来一周平均温度${Math.floor(average)}°C`;
}
