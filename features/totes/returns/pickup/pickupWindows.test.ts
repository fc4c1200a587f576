import type { Dayjs } from 'dayjs';
import { readDate } from '@/platform/clocks';
import {
  getBookingDate,
  getBookingInformation,
  getCityDeadLine,
  getReturnTime,
} from './pickupWindows';

const WHOLE_DAY = '9-11 11-13 13-15 15-17 17-18';

// biome-ignore format: a table
test.each([
  ['17:00', '07:30', WHOLE_DAY, WHOLE_DAY],
  ['17:00', '09:00', '11-13 13-15 15-17 17-18', WHOLE_DAY],
  ['17:00', '10:20', '11-13 13-15 15-17 17-18', WHOLE_DAY],
  ['17:00', '14:59', '15-17 17-18', WHOLE_DAY],
  ['17:00', '15:00', '17-18', WHOLE_DAY],
  ['17:00', '15:59', '17-18', WHOLE_DAY],
  ['17:00', '16:00', undefined, WHOLE_DAY],
  ['18:00', '23:00', undefined, '9-11 11-13 13-15 15-17 17-19'],
  ['16:30', '15:10', '16-17', '9-11 11-13 13-15 15-17'],
  ['16:30', '15:30', undefined, '9-11 11-13 13-15 15-17'],
  ['8:00', '15:00', '17-18', WHOLE_DAY],
  ['傍晚', '15:00', '17-18', WHOLE_DAY],
])('with the cut-off %s, at %s today offers %s', (cutOff, time, today, tomorrow) => {
  const days = Object.assign({}, ...getBookingDate(cutOff, readDate(`2024-05-06 ${time}`) as Dayjs));
  const written = (windows?: object[]) =>
    windows?.map((window) => Object.entries(window).flat(2).join('-').replaceAll(':00', '')).join(' ');
  expect([written(days['05月06日']), written(days['05月07日'])]).toEqual([today, tomorrow]);
});

test.each([
  ['2024-05-06', '05月07日', '2024-05-07'],
  ['2024-12-31', '12月31日', '2024-12-31'],
  ['2024-12-31', '01月01日', '2025-01-01'],
])('on %s, %s is %s', (today, label, date) => {
  const pick = [label, '9:00', '11:00'] as const;
  expect(getReturnTime(pick, readDate(today) as Dayjs)).toBe(`${date} 9:00`);
  expect(getBookingInformation(pick, readDate(today) as Dayjs)).toBe(`${date}   9:00-11:00`);
});

test.each([
  ['no table', undefined, '17:00'],
  ['no place that fits', { 上海: '19:00' }, '17:00'],
  ['the last place that fits', { 南山: '20:00', 广东: '18:00', 上海: '19:00' }, '18:00'],
  ['a name that is no pattern', { 深圳: '20:00', '广东(': '18:00' }, '20:00'],
])('the cut-off with %s', (_case, table, cutOff) => {
  expect(getCityDeadLine({ state: '广东省', city: '深圳市', district: '南山区' }, table)).toBe(
    cutOff,
  );
});
