import type { Maybe } from '@/stores/records';

/** The count of likes as a heart shows it. */
export function getLikeCountText(count: Maybe<number>): string {
  if (!count || count < 0) return '赞';
  return count > 999 ? '999+' : String(count);
}

/** 1234 is "1.2k", 12345 is "1.2w". */
export function abbreviateCount(count: Maybe<number>): string {
  if (!count || count < 1000) return String(count ?? 0);
  const [unit, sign] = count > 9999 ? [10_000, 'w'] : [1000, 'k'];
  // Rounded in whole tenths: `toFixed` alone makes 1.1 of 1.15.
  return (Math.round(count / (unit / 10)) / 10).toFixed(1) + sign;
}
