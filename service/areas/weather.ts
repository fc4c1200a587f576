import type { Answer } from '../core/Answer';
import type { Area } from '../core/Area';
import { dateIn } from '../core/dates';

// biome-ignore format: one line a half-year
const SEASON_BY_MONTH = [
  'winter', 'winter', 'spring', 'spring', 'spring', 'summer',
  'summer', 'summer', 'fall', 'fall', 'winter', 'winter',
] as const;

const DAY_TEMPERATURES = { spring: 24, summer: 32, fall: 27, winter: 18 };

const currentSeason = () => SEASON_BY_MONTH[new Date().getMonth()] ?? 'spring';

/** The first entry is yesterday's. */
const forecast = (): Answer<'Forecast'>[] =>
  ['多云', '晴', '晴', '多云', '小雨', '阴', '晴'].map((condition_day, index) => {
    const temp_day = DAY_TEMPERATURES[currentSeason()] - (index % 3);
    return { predict_date: dateIn(index - 1), condition_day, temp_day, temp_night: temp_day - 6 };
  });

export const weather: Area = {
  resolvers: {
    Query: {
      // The app shows the options in reverse order.
      season_sort_switch: () => ({
        options: ['winter', 'fall', 'summer', 'spring'],
        selected_option: currentSeason(),
      }),
      season_change_prompt: () => ({ option: `transport_to_${currentSeason()}` }),
    },
    Customer: {
      current_weather_city: () => ({ name: '深圳市', pinyin: 'shenzhen' }),
      forecast,
    },
  },
};
