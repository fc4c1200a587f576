import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import type { City } from '@/stores/app/CitiesStore';
import { cityChanged } from '../events/facts';
import { LatestAnswer } from '../requests/LatestAnswer';
import { mutateOrFail } from '../requests/mutateOrFail';

const latestChange = new LatestAnswer();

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
  const request = mutateOrFail(SERVICE_TYPES.cityWeather.MUTATION_CUSTOMER_CITY, {
    input: { city_name: city.name },
  });
  latestChange.of(request).then(
    ({ UpdateCustomerWeatherCity: answer }) => {
      if (!answer) return;
      onSuccess?.();
      citiesStore.updateCityAndForecast({ forecast: answer.forecast, current_weather_city: city });
      appStore.showToast(getSuccessMessage(answer.avg_temperature), 'success');
      cityChanged();
    },
    (words) => onFailure?.(words),
  );
}

function getSuccessMessage(average: number | null): string {
  return average === null ? '切换成功' : `切换成功，未来一周平均温度${Math.floor(average)}°C`;
}
