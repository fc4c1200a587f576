/*
 * Holds the clock at 31 January in China time and checks the promised day on both sides of 16:00,
 * near the warehouses and far away.
 */
import { durationsOf } from './express';

test.each([
  ['15:59', '广东省', '预计2月1日送达'],
  ['16:00', '广东省', '预计2月2日送达'],
  ['23:59', '四川省', '预计2月3日送达'],
  ['00:01', '四川省', '预计2月2日送达'],
])('an express of a day that is ordered at %s arrives in %s: %s', (time, state, promise) => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse(`2027-01-31T${time}:00+08:00`));
  const express = durationsOf('1', { state }).find(({ title }) => title === '顺丰特快');
  expect(express?.predict_duration).toBe(promise);
});
