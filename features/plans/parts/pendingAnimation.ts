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

const FRAMES = 114;
const WAITING_END = 33;

export const WAITING_FRAMES = [0, WAITING_END] as const;
export const SUCCESS_FRAMES = [WAITING_END, 100] as const;

const { layer, sparks, animation } = stage(150, FRAMES);

/** At a steady pace, so that the waiting stretch joins its own start. */
const oneTurn = {
  a: 1,
  k: [
    { t: 0, s: [0], o: { x: 0, y: 0 }, i: { x: 1, y: 1 } },
    { t: WAITING_END, s: [360] },
  ],
};

/** An arc that goes round on a white disc, then closes and gives way to a tick. */
export const pendingAnimation = animation([
  layer([
    line([-13, 1], [-4, 10], [14, -10]),
    trim(moving([52, 0], [68, 100])),
    stroke(WHITE, fixed(4.5)),
  ]),
  layer([disc(60), fill(ACCENT)], { s: scaling([42, 0], [54, 110], [62, 100]) }),
  layer([disc(52), trim(moving([WAITING_END, 30], [46, 100])), stroke(ACCENT, fixed(4))], {
    r: oneTurn,
  }),
  layer([disc(84), fill(WHITE)]),
  ...sparks(8, WHITE, () => ({
    dot: disc(5, moving([56, 0, -44], [84, 0, -66])),
    glow: moving([56, 0], [60, 100], [78, 100], [92, 0]),
  })),
]);
