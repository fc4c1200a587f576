/*
 * Pairs the service's words for the weather with bundled icons. A word must match exactly; null or
 * an unlisted one gives undefined, and the caller has to choose a fallback.
 */
import type { Maybe } from '@/stores/records';

/**
 * Has its own name because a day's column also falls back on it.
 */
export const SUN: number = require('@/assets/images/weather/sunny.svg');

/** The icon of each condition that the service names. */
export const CONDITION_DAY_DATAS = new Map<Maybe<string>, number>([
  ['多云', require('@/assets/images/weather/cloudy.svg')],
  ['阴', require('@/assets/images/weather/overcast.svg')],
  ['雨', require('@/assets/images/weather/rain.svg')],
  ['雪', require('@/assets/images/weather/snow.svg')],
  ['雷雨', require('@/assets/images/weather/thunder.svg')],
  ['冰雹', require('@/assets/images/weather/hail.svg')],
  ['晴', SUN],
  ['雾', require('@/assets/images/weather/fog.svg')],
  ['沙尘', require('@/assets/images/weather/sand.svg')],
  ['浮尘', require('@/assets/images/weather/dust.svg')],
  ['霾', require('@/assets/images/weather/haze.svg')],
]);
