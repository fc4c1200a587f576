/** A dress, a top and a skirt sink into a tote, one after the other. */
import {
  ACCENT,
  disc,
  fill,
  fixed,
  GOLD,
  INK,
  line,
  moving,
  stage,
  stroke,
  WHITE,
} from '@/common/ui/motion/animationShapes';

const TURN = 70;
const BLUE = [0.78, 0.82, 0.85, 1];
const BLUSH = [0.98, 0.94, 0.93, 1];
const CARD = [0.95, 0.85, 0.78, 1];

type Corners = [x: number, y: number][];

const { layer, animation } = stage(200, 3 * TURN);
const ink = stroke(INK, fixed(1.3));

/** A closed outline of which the right half is given, from top to bottom. */
function mirrored(...right: Corners) {
  const left = right.map(([x, y]): Corners[0] => [-x, y]).reverse();
  return line(...right, ...left, ...right.slice(0, 1));
}

const sinking = (outline: object, color: number[], turn: number) => {
  const start = turn * TURN;
  return layer([outline, ink, fill(color)], {
    p: moving([start, 100, 48, 0], [start + 26, 100, 60, 0], [start + TURN - 4, 100, 136, 0]),
    o: moving([start, 0], [start + 16, 100]),
  });
};

// biome-ignore format: one outline a line
export const packingTote = animation([
  layer([line([0, 29], [0, 32]), disc(6, fixed([0, 26])), mirrored([0, 32], [13, 42], [0, 42]), ink]),
  layer([mirrored([0, 8], [42, 8], [42, 62], [0, 62]), ink, fill(WHITE)]),
  layer([mirrored([0, 8], [42, 8], [56, 24], [0, 24]), ink, fill(CARD)]),
  sinking(mirrored([0, -17], [6, -25], [10, -24], [10, -14], [7, -5], [20, 24], [0, 25]), ACCENT, 0),
  sinking(mirrored([0, -14], [7, -19], [17, -15], [25, -3], [18, 1], [14, -4], [15, 19], [0, 19]), BLUE, 1),
  sinking(mirrored([0, -18], [11, -18], [11, -13], [21, 19], [0, 21]), GOLD, 2),
  layer([disc(176), fill(BLUSH)]),
]);
