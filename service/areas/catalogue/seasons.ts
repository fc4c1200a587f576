import { chinaNow } from '@/platform/clocks';
export const SEASONS = ['spring', 'summer', 'fall', 'winter'] as const;

export type Season = (typeof SEASONS)[number];

// biome-ignore format: one line a half-year
const SEASON_BY_MONTH: Season[] = [
  'winter', 'winter', 'spring', 'spring', 'spring', 'summer',
  'summer', 'summer', 'fall', 'fall', 'winter', 'winter',
];

/** Tests hold it in one (`SAMPLE_SEASON`), and so find the same garments on any day. */
export const currentSeason = () =>
  SEASONS.find((season) => season === process.env.SAMPLE_SEASON) ??
  SEASON_BY_MONTH[chinaNow().month()] ??
  'spring';

/** 0 for the same season, 2 for its opposite. What suits the whole year lies between. */
export function seasonsApart(one: Season | null, other: Season): number {
  if (!one) return 1;
  const steps = Math.abs(SEASONS.indexOf(one) - SEASONS.indexOf(other));
  return Math.min(steps, SEASONS.length - steps);
}
