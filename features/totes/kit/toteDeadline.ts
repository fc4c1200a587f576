import { chinaNow, type DateValue, readDate } from '@/platform/clocks';

/** She has two days from the delivery to decide on the free items. */
const minutesLeft = (deliveredAt: DateValue) =>
  readDate(deliveredAt)?.add(2, 'day').diff(chinaNow(), 'minute') ?? 0;

export const inToteFreeProductsReturnTime = (deliveredAt: DateValue) =>
  minutesLeft(deliveredAt) > 0;

/** The time that is left: whole hours, and in the last hour minutes. */
export function getDeathLineText(deliveredAt: DateValue): string {
  const minutes = Math.max(0, minutesLeft(deliveredAt));
  return minutes >= 60 ? `${Math.floor(minutes / 60)}小时` : `${minutes}分钟`;
}
