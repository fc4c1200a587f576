import type { Maybe } from '@/stores/records';

/** "上海" for "上海市". */
export const getShortName = (cityName: Maybe<string>) => cityName?.replace('市', '') ?? '';
