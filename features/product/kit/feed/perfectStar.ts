/*
 * Builds the star animation once, when the module loads: a drawn star and five sparks around it.
 */
import range from 'lodash/range';
import {
  ACCENT,
  disc,
  fill,
  fixed,
  GOLD,
  line,
  moving,
  scaling,
  stage,
  stroke,
} from '@/common/ui/motion/animationShapes';

const POINTS = 5;

/**
 * Outer corners at 25 alternate with inner ones at 12, beginning straight up at [0, -25]. The
 * eleventh corner returns to the first and so closes the outline.
 */
const corners = range(2 * POINTS + 1).map((corner): [number, number] => {
  const angle = (corner * Math.PI) / POINTS;
  const reach = corner % 2 ? 12 : 25;
  return [reach * Math.sin(angle), -reach * Math.cos(angle)];
});

const { layer, animation } = stage(100, 80);

/** A star that springs up among sparks. */
export const perfectStar = animation([
  layer([line(...corners), fill(GOLD), stroke(GOLD, fixed(5))], {
    s: scaling([0, 0], [16, 125], [36, 92], [52, 100]),
    r: moving([0, -50], [30, 0]),
  }),
  ...range(POINTS).map((spark) =>
    layer([disc(6, moving([8, 0, -18], [50, 0, -44])), fill(ACCENT)], {
      r: fixed(((spark + 0.5) * 360) / POINTS),
      o: moving([8, 0], [14, 100], [40, 100], [64, 0]),
    }),
  ),
]);
