import { placeInFrame, withoutOverlaps } from './stickerRules';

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

// On a frame of 300 × 400. Its author saw the middle of a dot 12 points under the anchor, and where it
// points to the right, 10 beside it.
test.each([
  // photo, sticker → its dot, the side of its title and the room for that
  ['of 3:4', 300, 400, at(0.5, 0.5), [160, 212, 'right', 112]],
  ['of 3:4', 300, 400, at(0.5, 0.5, 180), [150, 212, 'left', 122]],
  ['wide', 800, 400, at(0.5, 0.25), [177, 132, 'right', 95]],
  ['wide', 800, 400, at(0.4, 0.25, 180), [70, 132, 'right', 130]],
  ['wide', 800, 400, at(0.2, 0.5), null],
  ['tall', 150, 400, at(0.5, 0.3), [170, 64, 'right', 102]],
  ['tall', 150, 400, at(0.9, 0.7), [290, 384, 'left', 130]],
  ['tall', 150, 400, at(0.5, 0.2), null],
] as const)('a photo %s, %i × %i, has %j at %j', (_, width, height, sticker, expected) => {
  const place = placeInFrame(sticker, { width, height }, { width: 300, height: 400 });
  const { y, pointsLeft, titleWidth } = place ?? {};
  expect(place && [Math.round(place.x), y, pointsLeft ? 'left' : 'right', titleWidth]).toEqual(
    expected,
  );
});
