/*
 * Builds the vector animation that the photo strip loops as its hint, from three layers whose
 * movements share one timing.
 */
import {
  disc,
  fill,
  fixed,
  INK,
  line,
  moving,
  stage,
  stroke,
  trim,
  WHITE,
} from '@/common/ui/motion/animationShapes';

const WIDTH = 180;
const HEIGHT = 90;
const MIDDLE = HEIGHT / 2;

const { layer, animation } = stage(WIDTH, 120);

const fading = (percent: number) => moving([0, 0], [15, percent], [85, percent], [105, 0]);
/**
 * The finger goes from x 145 to 45 between 20 and 75. The trail is centred at 90 and runs from 55
 * to -45, so it covers the same way; change both together.
 */
const sliding = () => moving([20, 145, MIDDLE, 0], [75, 45, MIDDLE, 0]);

/** A fingertip that slides to the left and leaves a trail. */
export const swipeHint = {
  ...animation([
    layer([line([4, -7], [-4, 0], [4, 7]), stroke(WHITE, fixed(2.5))], {
      p: sliding(),
      o: fading(100),
    }),
    layer([disc(36), fill(INK)], { p: sliding(), o: fading(70) }),
    layer([line([55, 0], [-45, 0]), trim(moving([20, 0], [75, 100])), stroke(INK, fixed(36))], {
      p: fixed([WIDTH / 2, MIDDLE, 0]),
      o: fading(15),
    }),
  ]),
  h: HEIGHT,
};
