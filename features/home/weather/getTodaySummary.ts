import type { Forecast } from '@/stores/app/CitiesStore';

/** A forecast begins with yesterday. */
export const TODAY = 1;

/** "多云 25/18°C"; empty while today isn't known. */
export function getTodaySummary(forecast: readonly Forecast[]): string {
  const today = forecast[TODAY];
  if (!today) return '';
  return `${today.condition_day ?? ''} ${today.temp_day ?? '-'}/${today.temp_night ?? '-'}°C`;
}
