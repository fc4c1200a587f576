/** What the app's own vector animations are put together from. */
import type { AnimationDocument } from '@/platform/views/VectorAnimation.types';

export const INK = [0.14, 0.14, 0.14, 1];
export const ACCENT = [0.91, 0.36, 0.25, 1];
export const GOLD = [0.98, 0.72, 0.33, 1];
export const WHITE = [1, 1, 1, 1];

export const fixed = (k: unknown) => ({ a: 0, k });

export const moving = (...keys: [frame: number, ...value: number[]][]) => ({
  a: 1,
  k: keys.map(([t, ...s]) => ({ t, s, o: { x: 0.3, y: 0.3 }, i: { x: 0.6, y: 1 } })),
});

export const scaling = (...keys: [frame: number, percent: number][]) =>
  moving(...keys.map(([t, size]): [number, ...number[]] => [t, size, size, 100]));

export const disc = (size: number, p: object = fixed([0, 0])) => ({
  ty: 'el',
  s: fixed([size, size]),
  p,
});

// A new one for each layer: the browser's player rewrites an outline as often as it meets it.
// biome-ignore format: the corners, and the handles into and out of each
const heartOutline = () => ({
  c: true,
  v: [[0, 20], [-22, -7], [-10.5, -19], [0, -12.5], [10.5, -19], [22, -7]],
  i: [[9, -5], [0, 12], [-6.5, 0], [-2, -4], [-4.5, 0], [0, -7]],
  o: [[-9, -5], [0, -7], [4.5, 0], [2, -4], [6.5, 0], [0, 12]],
});

/** 44 wide. */
export const heart = () => ({ ty: 'sh', ks: fixed(heartOutline()) });

/** Straight lines from corner to corner. */
export const line = (...corners: [x: number, y: number][]) => {
  const handles = () => corners.map(() => [0, 0]);
  return { ty: 'sh', ks: fixed({ c: false, v: corners, i: handles(), o: handles() }) };
};

/** Shows only this stretch, in percent, of the shapes before it: a line that draws itself. */
export const trim = (end: object, start: object = fixed(0)) => ({
  ty: 'tm',
  s: start,
  e: end,
  o: fixed(0),
  m: 1,
});

export const fill = (color: number[]) => ({ ty: 'fl', c: fixed(color), o: fixed(100) });

export const stroke = (color: number[], w: object) => ({
  ty: 'st',
  c: fixed(color),
  o: fixed(100),
  w,
  lc: 2,
  lj: 2,
});

/** A square picture that lasts so many frames, 60 a second. */
export function stage(side: number, frames: number) {
  /** Drawn around the middle. `motion` may hold position `p`, scale `s`, turn `r` and opacity `o`. */
  const layer = (shapes: object[], motion: object = {}) => ({
    ty: 4,
    ip: 0,
    op: frames,
    st: 0,
    shapes,
    ks: {
      a: fixed([0, 0, 0]),
      p: fixed([side / 2, side / 2, 0]),
      s: fixed([100, 100, 100]),
      r: fixed(0),
      o: fixed(100),
      ...motion,
    },
  });

  /** Dots that fly out to all sides, every second one golden. Each layer gets objects of its own. */
  const sparks = (count: number, color: number[], draw: () => { dot: object; glow: object }) =>
    Array.from({ length: count }, (_, place) => {
      const { dot, glow } = draw();
      const turn = fixed((place * 360) / count);
      return layer([dot, fill(place % 2 ? GOLD : color)], { r: turn, o: glow });
    });

  /** Layers go front to back. */
  const animation = (layers: object[]): AnimationDocument => ({
    v: '5.7.0',
    fr: 60,
    ip: 0,
    op: frames,
    w: side,
    h: side,
    layers,
  });

  return { layer, sparks, animation };
}
