import {
  ACCENT,
  disc,
  fill,
  fixed,
  line,
  moving,
  scaling,
  stage,
  stroke,
  trim,
  WHITE,
} from '@/common/ui/motion/animationShapes';

const { layer, sparks, animation } = stage(60, 120);

/** An empty ring at first. It fills, and a tick draws itself in it. */
export const perfectMark = animation([
  layer([
    line([-5, 0], [-1.5, 3.5], [5, -3.5]),
    trim(moving([8, 0], [26, 100])),
    stroke(WHITE, fixed(2)),
  ]),
  layer([disc(22), fill(ACCENT)], { s: scaling([0, 0], [10, 125], [22, 100]) }),
  layer([disc(20), stroke([0.75, 0.75, 0.75, 1], fixed(1)), fill(WHITE)]),
  ...sparks(6, ACCENT, () => ({
    dot: disc(4, moving([10, 0, -12], [60, 0, -26])),
    glow: moving([10, 0], [16, 100], [50, 100], [80, 0]),
  })),
]);
