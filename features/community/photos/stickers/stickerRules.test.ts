import { getTitleWidth, isInVisibleBand, withoutOverlaps } from './stickerRules';

const at = (anchor_x: number, anchor_y: number, degree = 0, id = 'a') => ({
  anchor_x,
  anchor_y,
  degree,
  product: { id },
});

test.each([
  ['near', at(0.55, 0.52, 0, 'b'), 1],
  ['near, but pointing the other way', at(0.55, 0.52, 180, 'b'), 2],
  ['near, but of the same product', at(0.55, 0.52), 2],
  ['further right', at(0.61, 0.5, 0, 'b'), 2],
  ['lower', at(0.5, 0.54, 0, 'b'), 2],
])('beside one at the centre, a sticker that is %s', (_, other, count) => {
  expect(withoutOverlaps([at(0.5, 0.5), other])).toEqual([at(0.5, 0.5), other].slice(0, count));
});

test.each([
  [0.5, 0, 130],
  [0.7, 0, 65],
  [0.95, 0, null],
  [0.3, 180, 65],
  [0.2, 180, null],
])('on 345 points a title at %s with degree %s is %s wide', (x, degree, width) => {
  expect(getTitleWidth(at(x, 0.5, degree), 345, 40)).toBe(width);
});

test.each([
  [3, at(0.1, 0.34), true],
  [3, at(0.5, 0.33), false],
  [0.5, at(0.74, 0.01), true],
  [0.5, at(0.75, 0.5), false],
])('a photo of ratio %s shows %j: %s', (ratio, sticker, shows) => {
  expect(isInVisibleBand(sticker, ratio)).toBe(shows);
});
