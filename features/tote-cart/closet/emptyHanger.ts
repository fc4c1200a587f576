/** A hanger that draws itself and swings out, and the heart that it waits for. */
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
  trim,
} from '@/common/ui/motion/animationShapes';

const BLUSH = [0.99, 0.94, 0.92, 1];

const { layer, animation } = stage(200, 130);

// Both hang from the top of the hook.
const swinging = () => ({
  p: fixed([100, 48, 0]),
  r: moving([40, 0], [58, 9], [80, -6], [102, 3], [124, 0]),
});

// biome-ignore format: the corners, and the handles into and out of each
const hook = {
  c: false,
  v: [[-10, 10], [0, 0], [10, 10], [0, 26], [0, 31]],
  i: [[0, 0], [-6, 0], [0, -6], [0, -7], [0, 0]],
  o: [[0, -6], [6, 0], [0, 8], [0, 0], [0, 0]],
};

const spark = (x: number, y: number, size: number, frame: number) =>
  layer([disc(size), fill(GOLD)], {
    p: fixed([x, y, 0]),
    s: scaling([frame, 0], [frame + 12, 130], [frame + 24, 100]),
  });

export const emptyHanger = animation([
  layer([heart(), fill(ACCENT)], {
    p: fixed([100, 143, 0]),
    s: scaling([50, 0], [68, 78], [84, 58], [98, 64]),
  }),
  layer(
    [{ ty: 'sh', ks: fixed(hook) }, trim(moving([0, 0], [18, 100])), stroke(INK, fixed(2.5))],
    swinging(),
  ),
  layer(
    [
      line([0, 31], [54, 63], [51, 69], [-51, 69], [-54, 63], [0, 31]),
      trim(moving([14, 0], [48, 100])),
      stroke(INK, fixed(2.5)),
    ],
    swinging(),
  ),
  spark(150, 66, 7, 66),
  spark(48, 78, 5, 74),
  spark(134, 146, 4, 82),
  layer([disc(156), fill(BLUSH)], { s: scaling([0, 70], [30, 100]), o: moving([0, 0], [20, 100]) }),
]);
