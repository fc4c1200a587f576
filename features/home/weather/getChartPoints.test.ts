/*
 * Checks the heights of the points alone, not their gaps or values, for plots with holes, equal
 * values and temperatures below zero.
 */
import { getChartPoints } from './getChartPoints';

// biome-ignore format: one line a case
test.each<[string, (number | null)[][], number[][]]>([
  ['both series share one scale', [[10, 15], [20, 25]], [[0, 25], [50, 75]]],
  ['below zero', [[-8, -5], [-2]], [[0, 37.5], [75]]],
  ['all alike', [[7, 7], [7]], [[0, 0], [0]]],
  ['all zero', [[0, 0]], [[0, 0]]],
  ['a warmest day of zero stays under the top', [[-4, 0]], [[0, 60]]],
  ['a hole empties only its own series', [[10, null], [20, 25]], [[], [50, 75]]],
  ['no days', [[], []], [[], []]],
])('%s', (_, values, heights) => {
  const series = values.map((data) => ({ data, color: '' }));
  // Of 100, 25 are headroom: between 10 and 25, a 15 stands at 5 / 15 * 75 = 25.
  const points = getChartPoints(series, 100, 50);
  expect(points.map((line) => line.map(({ ratioY }) => ratioY))).toEqual(heights);
});
