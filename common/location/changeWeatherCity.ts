import { DeviceEventEmitter } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { Mutate } from '@/api/gateway';
import { rootStores } from '@/stores';
import type { City } from '@/stores/app/CitiesStore';
import { APP_EVENTS } from '../APP_EVENTS';

/** None of them runs when there is nothing to change. */
interface Progress {
  onStart?: () => void;
  onSuccess?: () => void;
  /** Refused or failed. Nothing is shown, and `currentCityname` is still the new name. */
  onFailure?: () => void;
}

/** Makes a city the one whose weather counts for the forecast and the order of the lists. */
export function changeWeatherCity(
  city: City | null | undefined,
  { onStart, onSuccess, onFailure }: Progress = {},
): void {
  const { appStore, citiesStore } = rootStores;
  if (!city?.name || city.name === citiesStore.currentWeatherCity?.name) return;

  citiesStore.updateCurrentCityname(city);
  onStart?.();
  Mutate(
    SERVICE_TYPES.cityWeather.MUTATION_CUSTOMER_CITY,
    { input: { city_name: city.name } },
    ({ data: { UpdateCustomerWeatherCity: answer } }) => {
      if (!answer?.success) return onFailure?.();
      onSuccess?.();
      citiesStore.updateCityAndForecast({ forecast: answer.forecast, current_weather_city: city });
      appStore.showToast(getSuccessMessage(answer.avg_temperature), 'success');
      DeviceEventEmitter.emit(APP_EVENTS.CURRENT_CITY_UPDATED);
    },
    () => onFailure?.(),
  );
}

function getSuccessMessage(average: number | null): string {
  return average === null ? '切换成功' : `切换成功，未来一周平均温度${Math.floor(average)}°C`;
}
