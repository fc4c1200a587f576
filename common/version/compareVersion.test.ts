/*
 * Pins down which of two versions counts as newer, above all where parts are missing.
 */
import { compareVersion } from './compareVersion';

// In `6.x.1` the `x` gives NaN and is skipped, so the patch decides: 1 - 0 is above 0.
test.each([
  ['6.99.0', '6.99.1', true],
  ['6.99.0', '6.100.0', true],
  ['6.99.0', '7', true],
  ['6.99.0', '6.99.0', false],
  ['6.99.0', '6.98.9', false],
  ['6.99.0', '5.100.1', false],
  ['6.99.0', '6.99', false],
  ['6.99.0', '6.99.0.1', false],
  ['6.99.0', '6.x.1', true],
  ['6.99', '6.99.1', false],
  ['', '1.0.0', false],
  ['6.99.0', null, false],
])('against %j, %j is newer: %s', (current, other, isNewer) => {
  expect(compareVersion(current, other)).toBe(isNewer);
});
