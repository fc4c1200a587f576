/*
 * Checks the scaling of lengths and the height of pictures against tables of worked numbers. Each
 * scaling case runs in a window and on a system of its own.
 */
import { getAdoptiveImageHeight } from './pictures/getAdoptiveImageHeight';

function scaleSizeAt(width: number, height = 800, os = 'android') {
  // `scaleSize` keeps the window's side from its first call, so each case needs a fresh module,
  // required after the mocks are set.
  jest.resetModules();
  jest.doMock('react-native', () => ({ Dimensions: { get: () => ({ width, height }) } }));
  jest.doMock('@/platform/device/device', () => ({ device: { os } }));
  return (require('./scaleSize') as typeof import('./scaleSize')).scaleSize;
}

// In a window of 414, 100 becomes 100 × 414 / 375 = 110.4. In the last row 12 would grow to
// 13.248, so the lock returns 12 + 1 and the cap of 10 is never reached.
test.each([
  [414, 100, undefined, 110.4],
  [414, 12, { maxLock: true }, 12],
  [320, 12, { maxLock: true }, 10.24],
  [320, 12, { minLock: true }, 12],
  [414, 12, { minLock: true }, 13.248],
  [320, 12, { maxLock: true, minLock: true }, 10.24],
  [414, 81, { max: 120 }, 89.424],
  [414, 24, { max: 24, additional: 2 }, 26],
  [414, 100, { max: 0 }, 110.4],
  [414, 375, { additional: -32 }, 382],
  [414, 12, { maxLock: true, max: 10, additional: 1 }, 13],
])('in a window of %i, %i with %j is %d', (width, length, options, expected) => {
  expect(scaleSizeAt(width)(length, options)).toBeCloseTo(expected);
});

// 200 comes from a side of 750 and 320 from one of 1200.
test.each([
  ['ios', 1200, 750, 200],
  ['ios', 750, 1200, 200],
  ['android', 1200, 750, 320],
])('on %s, in a window of %i by %i, 100 is %i', (os, width, height, expected) => {
  expect(scaleSizeAt(width, height, os)(100)).toBe(expected);
});

// Without a target the width is 375, so 750 by 1000 gives 500. A missing or zero side gives 0
// instead of a division by zero.
test.each([
  [750, 1000, undefined, 500],
  [750, 1000, 343, 457.333],
  [0, 1000, undefined, 0],
  [null, 1000, undefined, 0],
  [750, undefined, undefined, 0],
])('a picture of %p by %p at the width %p is %d high', (width, height, target, expected) => {
  expect(getAdoptiveImageHeight(width, height, target)).toBeCloseTo(expected);
});
