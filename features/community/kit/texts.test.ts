/*
 * Pins down the short texts of the community pages at the values where their wording changes:
 * counts, days left and the line under an author's name.
 */
import { toMoment } from '@/platform/clocks';
import { abbreviateCount, getLikeCountText } from './counts';
import { getDaysLeftText } from './feed/getDaysLeftText';
import { getAuthorSubtitle } from './getAuthorSubtitle';
import { getDressSize } from './getDressSize';

// The short form rounds to one decimal, so 1150 gives 1.2k, and 9999 gives 10.0k because the next
// unit starts only at 10,000.
test.each([
  [null, '赞', '0'],
  [0, '赞', '0'],
  [999, '999', '999'],
  [1000, '999+', '1.0k'],
  [1150, '999+', '1.2k'],
  [9999, '999+', '10.0k'],
  [10_000, '999+', '1.0w'],
])('%s is "%s" beside a heart and "%s" on her card', (count, likes, short) => {
  expect([getLikeCountText(count), abbreviateCount(count)]).toEqual([likes, short]);
});

// Whole days are counted: 30 hours ahead is one day, 23 hours 59 minutes is none. An end three
// hours ago still reads as today, while one a full day ago gives null.
test.each([
  ['2025-03-02 18:00:00', '剩余1天'],
  ['2025-03-02 11:59:00', '活动今天截止'],
  ['2025-03-01 09:00:00', '活动今天截止'],
  ['2025-02-28 12:00:00', null],
  [null, null],
])('at noon on 1 March, a topic that ends %s reads %s', (endedAt, text) => {
  jest.useFakeTimers({ now: toMoment('2025-03-01 12:00') });
  expect(getDaysLeftText(endedAt)).toBe(text);
});

// A height of 0 and the unknown size 7 drop out together with their separators. The last author's
// role leaves just the description.
test.each([
  [{ city: '上海', height_inches: 165 }, 16, '上海 | 165cm | XXL码'],
  [{ city: '上海', height_inches: 0 }, 7, '上海'],
  [{ city: '上海', role: { type: 'platform_new_look' }, description: '每周上新' }, 6, '每周上新'],
])('the author %j with dress size %s is introduced as %s', (author, dress_size, subtitle) => {
  expect(getAuthorSubtitle(author, getDressSize({ dress_size }))).toBe(subtitle);
});
