/*
 * Checks the calculated tables at their edges: size conversions with unusable input, the inclusive
 * ends of a range, and the lengths of years and months on the birthday wheels.
 */
import { toMoment } from '@/platform/clocks';
import { COUNT_BUST_SIZE } from './COUNT_BUST_SIZE';
import { CREATEDATEDATA } from './CREATEDATEDATA';
import { calJeanSize } from './clothingSizes';
import { WAISTSIZE } from './measurementRanges';

// 18 is even but beyond the limit, while 5 is within it but odd, so each condition is tested
// alone.
test.each([
  [0, '24'],
  [8, '28'],
  [16, '32'],
  [18, undefined],
  [5, undefined],
  [-2, undefined],
  [null, undefined],
])('the jean size for size %s is %s', (size, jeanSize) => {
  expect(calJeanSize(size)).toBe(jeanSize);
});

// B adds 13 to 75, giving 88. The lower-case 'b' shows that cups are matched by exact case.
test.each([
  [75, 'B', 88],
  [70, 'E', 90],
  [75, 'F', undefined],
  [75, 'b', undefined],
  [75, null, undefined],
  [null, 'A', undefined],
])('the band %s with the cup %s gives a bust of %s', (band, cup, bust) => {
  expect(COUNT_BUST_SIZE(band, cup)).toBe(bust);
});

test('a range holds both its ends, whatever an earlier caller did to its list', () => {
  // `reverse` works in place, so a list shared between calls would start at 100 below.
  WAISTSIZE().reverse();
  const waists = WAISTSIZE();
  expect([waists.length, waists[0], waists.at(-1)]).toEqual([46, 55, 100]);
});

describe('the birthday wheels', () => {
  afterEach(() => jest.useRealTimers());

  test('offer the years from 1950 to the last one', () => {
    // With 2024 just begun, 2023 is the last year offered: 2023 - 1950 + 1 = 74.
    jest.useFakeTimers({ now: toMoment('2024-01-01') });
    const years = CREATEDATEDATA().flatMap(Object.keys);
    expect([years.length, years[0], years.at(-1)]).toEqual([74, '1950年', '2023年']);
  });

  test.each([
    ['1950年', '2月', '28日'],
    ['1952年', '2月', '29日'],
    ['2000年', '2月', '29日'],
    ['1990年', '4月', '30日'],
    ['1990年', '12月', '31日'],
  ])('end %s%s on %s', (year, month, lastDay) => {
    const months = CREATEDATEDATA().find((entry) => year in entry)?.[year];
    const days = months?.find((entry) => month in entry)?.[month];
    expect([days?.[0], days?.at(-1)]).toEqual(['1日', lastDay]);
  });
});
