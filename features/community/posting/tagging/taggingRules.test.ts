/*
 * Checks in points how a sticker is held on a photo, turned round and measured. A title length of
 * 60 is used for the bounds throughout.
 */
import { keepInBounds, measureTitle, stickerAtCentre, toAnchors, turnRound } from './taggingRules';

const PHOTO = { width: 345, height: 460 };
const spot = (x: number, y: number, pointsLeft: boolean) => ({ x, y, pointsLeft });

// Pointing left, the least x is 60 + 25 = 85, so 50 is moved there and turned. The lowest y is 460
// - 20 = 440.
test.each([
  ['inside', spot(100, 200, false), spot(100, 200, false)],
  ['past the right bound', spot(300, 999, false), spot(250, 440, true)],
  ['past the left bound', spot(50, -5, true), spot(85, 10, false)],
  ['off the left edge', spot(-9, 200, false), spot(10, 200, false)],
  ['off the right edge', spot(400, 200, true), spot(325, 200, true)],
])('a sticker dragged %s', (_, dragged, held) => {
  expect(keepInBounds(dragged, PHOTO, 60)).toEqual(held);
});

test('one that is turned round makes room for its title', () => {
  expect(turnRound(spot(10, 200, false), PHOTO, 60)).toEqual(spot(85, 200, true));
});

// The bounds lie outside the 40 points here: pointing left, x is held at 85, and 85 / 40 is cut to
// 1.
test('on a very narrow photo the anchors stay on it', () => {
  const narrow = { width: 40, height: 460 };
  const anchors = [false, true].map(
    (pointsLeft) => toAnchors(keepInBounds(spot(20, 50, pointsLeft), narrow, 60), narrow).anchor_x,
  );
  expect(anchors).toEqual([0, 1]);
});

// At 0.9 the room is 34.5 - 40, below zero, so the least width of 60 holds and cuts the length
// too.
test.each([
  [0.9, '法式方领收腰连衣裙', { width: 60, length: 60 }],
  [0.1, '衬衫A', { width: 130, length: 30 }],
])('at %s the title %s measures %j', (anchor_x, title, measures) => {
  expect(measureTitle({ ...stickerAtCentre({ id: '7', title }), anchor_x }, 345)).toEqual(measures);
});
