import { chinaNow, readDate } from '@/platform/clocks';

/** Whole days count. Null for a topic without an end, or one that ended a day ago or earlier. */
export function getDaysLeftText(endedAt: string | null): string | null {
  const days = readDate(endedAt)?.diff(chinaNow(), 'day') ?? -1;
  if (days < 0) return null;
  return days === 0 ? '活动今天截止' : `剩余${days}天`;
}
