/** A heart that fills with a little burst: the `animationSource` of a product page's button. */
import type { AnimationDocument } from '@/common/platform/views/VectorAnimation.types';

const SIDE = 100;
const FRAMES = 100;
const SPARKS = 8;

const INK = [0.14, 0.14, 0.14, 1];
const ACCENT = [0.91, 0.36, 0.25, 1];
const GOLD = [0.98, 0.72, 0.33, 1];

// A new one for each layer: the browser's player rewrites an outline as often as it meets it.
// biome-ignore format: the corners, and the handles into and out of each
const outline = () => ({
  c: true,
  v: [[0, 20], [-22, -7], [-10.5, -19], [0, -12.5], [10.5, -19], [22, -7]],
  i: [[9, -5], [0, 12], [-6.5, 0], [-2, -4], [-4.5, 0], [0, -7]],
  o: [[-9, -5], [0, -7], [4.5, 0], [2, -4], [6.5, 0], [0, 12]],
});

const fixed = (k: unknown) => ({ a: 0, k });

const moving = (...keys: [frame: number, ...value: number[]][]) => ({
  a: 1,
  k: keys.map(([t, ...s]) => ({ t, s, o: { x: 0.3, y: 0.3 }, i: { x: 0.6, y: 1 } })),
});

const scaling = (...keys: [frame: number, percent: number][]) =>
  moving(...keys.map(([t, size]): [number, ...number[]] => [t, size, size, 100]));

const heart = () => ({ ty: 'sh', ks: fixed(outline()) });
const disc = (size: number, p: object) => ({ ty: 'el', s: fixed([size, size]), p });
const fill = (color: number[]) => ({ ty: 'fl', c: fixed(color), o: fixed(100) });
const stroke = (color: number[], w: object) => ({
  ty: 'st',
  c: fixed(color),
  o: fixed(100),
  w,
  lc: 2,
  lj: 2,
});

/** Drawn around the middle of the picture. */
const layer = (shapes: object[], motion: object) => ({
  ty: 4,
  ip: 0,
  op: FRAMES,
  st: 0,
  shapes,
  ks: {
    a: fixed([0, 0, 0]),
    p: fixed([SIDE / 2, SIDE / 2, 0]),
    s: fixed([100, 100, 100]),
    r: fixed(0),
    o: fixed(100),
    ...motion,
  },
});

const spark = (_: unknown, place: number) =>
  layer([disc(6, moving([8, 0, -20], [55, 0, -45])), fill(place % 2 ? GOLD : ACCENT)], {
    r: fixed(((place + 0.5) * 360) / SPARKS),
    o: moving([8, 0], [14, 100], [45, 100], [70, 0]),
  });

export const closetHeart: AnimationDocument = {
  v: '5.7.0',
  fr: 60,
  ip: 0,
  op: FRAMES,
  w: SIDE,
  h: SIDE,
  // Front to back. The progress starts slowly, so the heart fills within the first frames.
  layers: [
    layer([heart(), fill(ACCENT), stroke(ACCENT, fixed(3))], {
      s: scaling([0, 0], [3, 85], [14, 122], [36, 94], [56, 100]),
    }),
    layer([heart(), stroke(INK, fixed(3))], { o: moving([0, 100], [3, 0]) }),
    layer([disc(80, fixed([0, 0])), stroke(ACCENT, moving([4, 12], [36, 0]))], {
      s: scaling([4, 40], [36, 100]),
      o: moving([3, 0], [8, 40], [36, 0]),
    }),
    ...Array.from({ length: SPARKS }, spark),
  ],
};
