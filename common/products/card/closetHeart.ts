/** A heart that fills with a little burst: the `animationSource` of a product page's button. */
import {
  ACCENT,
  disc,
  fill,
  fixed,
  GOLD,
  heart,
  INK,
  moving,
  scaling,
  stage,
  stroke,
  WHITE,
} from '../../ui/motion/animationShapes';

const SIDE = 100;
const FRAMES = 100;
const SPARKS = 8;

const { layer, animation } = stage(SIDE, FRAMES);

const spark = (_: unknown, place: number) =>
  layer([disc(6, moving([8, 0, -20], [55, 0, -45])), fill(place % 2 ? GOLD : ACCENT)], {
    r: fixed(((place + 0.5) * 360) / SPARKS),
    o: moving([8, 0], [14, 100], [45, 100], [70, 0]),
  });

// Front to back. The progress starts slowly, so the heart fills within the first frames.
const drawHeart = (empty: number[], full: number[]) =>
  animation([
    layer([heart(), fill(full), stroke(full, fixed(3))], {
      s: scaling([0, 0], [3, 85], [14, 122], [36, 94], [56, 100]),
    }),
    layer([heart(), stroke(empty, fixed(3))], { o: moving([0, 100], [3, 0]) }),
    layer([disc(80, fixed([0, 0])), stroke(full, moving([4, 12], [36, 0]))], {
      s: scaling([4, 40], [36, 100]),
      o: moving([3, 0], [8, 40], [36, 0]),
    }),
    ...Array.from({ length: SPARKS }, spark),
  ]);

export const closetHeart = drawHeart(INK, ACCENT);

/** For a red button. */
export const whiteClosetHeart = drawHeart(WHITE, WHITE);
