/*
 * Both tags around New Year: 2021-01-01 falls in ISO week 53 of 2020, yet gives `anon_202153`.
 */
import { toMoment } from '@/platform/clocks';
import { visitorTags } from './visitorTags';

test.each([
  ['2024-03-17', ['anon_20240317', 'anon_202411']],
  ['2024-12-30', ['anon_20241230', 'anon_202401']],
  ['2021-01-01', ['anon_20210101', 'anon_202153']],
])('%s', (date, tags) => {
  jest.useFakeTimers({ now: toMoment(date) });
  expect(visitorTags()).toEqual(tags);
});
