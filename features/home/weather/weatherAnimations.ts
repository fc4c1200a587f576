/*
 * Builds the moving weather icons as vector animation documents, once, when the module loads. Each
 * entry of the map names its length in frames and draws its layers from small shared shapes,
 * through `loop` or, for whatever drops from a cloud, through `falling`. A loop jumps unless its
 * last frame looks like its first, so the keyframes below end where they began, or at a point
 * where the eye can't tell.
 */
import times from 'lodash/times';
import {
  disc,
  fill,
  fixed,
  line,
  moving,
  stage,
  stroke,
  trim,
} from '@/common/ui/motion/animationShapes';
import type { AnimationDocument } from '@/platform/views/VectorAnimation.types';
import type { Maybe } from '@/stores/records';

const BLUE = [0.73, 0.89, 0.96, 1];
const YELLOW = [0.99, 0.82, 0.17, 1];
const PALE_YELLOW = [1, 0.91, 0.61, 1];

const SIDE = 32;
const MIDDLE = SIDE / 2;

type Layer = ReturnType<typeof stage>['layer'];
type Step = [frame: number, x: number, y: number];

/**
 * The layers and the document come from the same `stage`, so both share one length. Keyframes in
 * `draw` must fit within `frames`.
 */
function loop(frames: number, draw: (layer: Layer) => object[]) {
  const { layer, animation } = stage(SIDE, frames);
  return animation(draw(layer));
}

/**
 * Turns steps of frame, x and y into keyframes, whose positions carry a third coordinate that
 * stays 0.
 */
const path = (...steps: Step[]) =>
  moving(...steps.map(([frame, x, y]): [number, ...number[]] => [frame, x, y, 0]));

/** The icons' cloud, so far above the middle. */
const cloud = (up: number) => [
  disc(13, fixed([-0.5, -2.5 - up])),
  disc(10, fixed([-7, 3 - up])),
  disc(11, fixed([6.5, 2.5 - up])),
  { ty: 'rc', s: fixed([13.5, 8]), p: fixed([-0.25, 4 - up]), r: fixed(0) },
  fill(BLUE),
];

/** Three of a kind drop from under a still cloud, one after the other, and fade. */
const falling = (frames: number, shapes: () => object[], { drift = 0, turn = 0 } = {}) =>
  loop(frames, (layer) => [
    layer(cloud(5)),
    ...times(3, (place) => {
      const x = 9.5 + place * 6.5;
      // The last one starts at 0.44 of the loop and ends at 0.99, so all are gone before it
      // repeats. With 100 frames they fall during 0 to 55, 22 to 77 and 44 to 99.
      const start = place * frames * 0.22;
      const end = start + frames * 0.55;
      return layer(shapes(), {
        p: path([start, x, 17], [end, x + drift, 29]),
        r: moving([start, 0], [end, turn]),
        o: moving([(start + end) / 2, 100], [end, 0]),
      });
    }),
  ]);

const snowflake = () => [
  line([0, -2], [0, 2]),
  line([-1.7, -1], [1.7, 1]),
  line([-1.7, 1], [1.7, -1]),
  stroke(BLUE, fixed(0.9)),
];

/**
 * It is back at its start on frame 356, so it fits only a loop of that length.
 */
const swaying = (x: number, y: number, reach: number) => ({
  p: path([0, x, y], [90, x - reach, y], [250, x + 1.5 * reach, y], [356, x, y]),
});

/**
 * Eight places, 45 degrees apart, make the full ring. The sun turns its rays by just those 45
 * degrees, so each ends where its neighbour began.
 */
const ray = (place: number) => {
  const [x, y] = [Math.cos((place * Math.PI) / 4), Math.sin((place * Math.PI) / 4)];
  return line([10 * x, 10 * y], [13 * x, 13 * y]);
};

const flicker = [24, 40, 56, 72, 88].map((frame, place): [number, ...number[]] => [
  frame,
  ...(place % 2 ? PALE_YELLOW : YELLOW),
]);

/** By condition. The others keep their still icon. */
export const weatherAnimations = new Map<Maybe<string>, AnimationDocument>([
  [
    '多云',
    loop(356, (layer) => [
      layer(cloud(0), swaying(15, 18, 2)),
      layer([disc(13), fill(YELLOW)], swaying(22, 11.5, 1)),
    ]),
  ],
  [
    '阴',
    loop(242, (layer) => [
      layer(cloud(0), { p: path([0, 15, MIDDLE], [121, 18, MIDDLE], [242, 15, MIDDLE]) }),
    ]),
  ],
  [
    '雨',
    falling(70, () => [line([0.6, -1.8], [-0.6, 1.8]), stroke(BLUE, fixed(1.6))], { drift: -3 }),
  ],
  ['雪', falling(100, snowflake, { turn: 90 })],
  ['冰雹', falling(60, () => [disc(3.6), fill(BLUE)])],
  [
    '雷雨',
    loop(124, (layer) => [
      layer(
        [
          line([1.5, 1], [-2.5, 7], [2.5, 7], [-1.5, 13.5]),
          trim(moving([0, 0], [24, 100])),
          { ...stroke(YELLOW, fixed(2.2)), c: moving(...flicker) },
        ],
        { o: moving([100, 100], [120, 0]) },
      ),
      layer(cloud(5)),
    ]),
  ],
  [
    '晴',
    loop(240, (layer) => [
      layer([disc(14), fill(YELLOW)]),
      layer([...times(8, ray), stroke(YELLOW, fixed(2))], { r: moving([0, 0], [240, 45]) }),
    ]),
  ],
]);
