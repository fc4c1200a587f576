import dayjs from 'dayjs';
import type { Maybe } from '../records';

const NEW_FOR_DAYS = 7;

export function isNewProduct(date: Maybe<Date | string>): boolean {
  return !!date && dayjs().diff(date, 'day') <= NEW_FOR_DAYS;
}
