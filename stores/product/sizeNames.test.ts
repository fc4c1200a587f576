/*
 * Checks the written forms of a size code side by side, so that one row shows how they differ.
 */
import { getDisplaySizeName, l10nChartSize, l10nForSize, l10nForSizeUI } from './sizeNames';

test.each([
  // code, plain, as a noun, in the chart's column, system
  ['Medium', 'M', 'M码', 'M', null],
  ['os', '均码', '均码', '均码', null],
  ['0', '美码0', '美码0码', '美码\n0', '美码'],
  ['28', '28', '28码', '28', null],
  ['cn-160', '160', '160码', '160', null],
  ['EU-36', '欧码36', '欧码36码', '欧码\n36', '欧码'],
  ['us-xxs', '美码XXS', '美码XXS码', 'us-xxs', '美码'],
  ['UK-7', 'UK-7', 'UK-7码', 'UK-7', null],
  ['', '', '码', '', undefined],
])('"%s"', (code, ...names) => {
  // An empty code has no chart entry at all, hence undefined in the last column, where an unknown
  // code such as "UK-7" gives null.
  expect([
    l10nForSize(code),
    getDisplaySizeName(code),
    l10nForSizeUI(code),
    l10nChartSize(code)?.type,
  ]).toEqual(names);
});
