/*
 * Builds the two celebration animations as data, once, when the module loads. burst lays out a
 * widening ring and eight sparks, and each animation gives it a colour and a spark shape.
 */
import range from 'lodash/range';
import {
  ACCENT,
  disc,
  fill,
  fixed,
  GOLD,
  heart,
  INK,
  line,
  moving,
  scaling,
  stage,
  stroke,
} from '@/common/ui/motion/animationShapes';

/**
 * 44 frames in 733 ms come to 60 a second, so the two numbers must change together.
 */
export const STREAK_ANIMATION_MS = 733;
const FRAMES = 44;
const MIDDLE = 90;
const { layer, animation } = stage(2 * MIDDLE, FRAMES);
/**
 * Full opacity up to frame 26, then down to nothing at 43, the last frame.
 */
const fading = () => moving([0, 100], [26, 100], [FRAMES - 1, 0]);

/** A ring widens, and small shapes fly out all round it. */
function burst(color: number[], drawSpark: (place: number) => object[]) {
  const sparks = range(8).map((place) => {
    // Steps of 45 degrees, clockwise from the top: at radius 30, place 0 lies at (90, 60) and
    // place 2 at (120, 90). Even places fly further and grow larger than odd ones.
    const angle = (place * Math.PI) / 4;
    const at = (radius: number) => [
      MIDDLE + radius * Math.sin(angle),
      MIDDLE - radius * Math.cos(angle),
      0,
    ];
    return layer(drawSpark(place), {
      p: moving([0, ...at(30)], [34, ...at(place % 2 ? 50 : 62)]),
      s: scaling([0, 0], [16, place % 2 ? 24 : 36]),
      o: fading(),
    });
  });
  const ring = layer([disc(60), stroke(color, moving([0, 5], [30, 0]))], {
    s: scaling([0, 100], [30, 160]),
  });
  return animation([...sparks, ring]);
}

export const CONTINUOUS_LIKE = burst(ACCENT, (place) => [heart(), fill(place % 2 ? GOLD : ACCENT)]);

/**
 * A cross made of two strokes, the same at each place.
 */
export const CONTINUOUS_DISLIKE = burst(INK, () => [
  line([-14, -14], [14, 14]),
  line([14, -14], [-14, 14]),
  stroke(INK, fixed(6)),
]);
