/*
 * Finds a letter size in a table of weight and height ranges. Measures that fit no row get the
 * smallest or the largest letter instead, and an analytics event is sent. A mode outside the
 * accepted span gives no size and sends nothing.
 */
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { Maybe } from '@/stores/records';

type LetterSize = 'XS' | 'S' | 'M' | 'L' | 'XL';

type Span = readonly [from: number, to: number];

// biome-ignore format: one line a row
const SIZE_TABLE: readonly [size: LetterSize, jin: Span, centimetres: Span][] = [
  ['S', [80, 99], [145, 149]],
  ['S', [90, 99], [150, 169]],
  ['S', [80, 89], [160, 169]],
  ['M', [80, 99], [170, 172]],
  ['M', [90, 99], [173, 175]],
  ['M', [100, 109], [145, 149]],
  ['M', [100, 109], [155, 179]],
  ['L', [110, 119], [145, 149]],
  ['L', [110, 119], [155, 179]],
  ['L', [120, 129], [155, 159]],
  ['L', [120, 129], [170, 179]],
  ['XS', [80, 89], [150, 159]],
  ['XL', [110, 119], [150, 154]],
  ['XL', [120, 129], [145, 154]],
  ['XL', [120, 129], [160, 169]],
  ['XL', [130, 139], [160, 179]],
  ['XL', [140, 149], [173, 179]],
  ['XL', [130, 139], [150, 159]],
  ['XL', [140, 149], [155, 172]],
];
const TABLE_MODES: Span = [3, 6];
const HEAVY_JIN = 120;

/**
 * Both ends count: 99 belongs to a span of 80 to 99, and 100 starts the next.
 */
const isWithin = (value: number, [from, to]: Span) => value >= from && value <= to;

/** The letter size for a height in centimetres and a weight in jin: twice her kilograms. */
export function calSize(
  height: Maybe<number | string>,
  weight: Maybe<number | string>,
  mode: number,
): LetterSize | undefined {
  if (!isWithin(mode, TABLE_MODES)) return undefined;
  // Measures may come as text, hence `Number`. A missing one turns into 0 or NaN, which fits no
  // row.
  const row = SIZE_TABLE.find(
    ([, weights, heights]) =>
      isWithin(Number(weight), weights) && isWithin(Number(height), heights),
  );
  if (row) return row[0];

  // Outside the table the weight alone decides: at 180 cm, 119 jin give XS and 120 give XL.
  const isHeavy = Number(weight) >= HEAVY_JIN;
  AnalyticsTracker.onEvent({ id: isHeavy ? 'over_size' : 'under_size' });
  return isHeavy ? 'XL' : 'XS';
}
