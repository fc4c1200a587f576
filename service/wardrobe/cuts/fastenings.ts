/*
 * Makes the small closures that garments share, as SVG markup strings. Belt and sash both build on
 * waistband, so they sit at the same waist height, and the sash adds a bow moved from the origin
 * to its knot.
 */
import type { Cloth } from '../cloth/Cloth';
import { bandPath } from '../cloth/folds';
import { between, bothSides, place, stroke, times } from '../cloth/shapes';
import { darken, GOLD, outlineOf } from '../palette';

export const LEATHER = '#6b4a3a';

export const buttonRow = (
  cloth: Cloth,
  x: number,
  from: number,
  to: number,
  gap: number,
  radius?: number,
) => {
  // The gap is a wish: it is rounded so that buttons land on both ends. From 116 to 192 at 13
  // gives 6 gaps and 7 buttons about 12.7 apart. The minimum of 1 prevents division by zero on
  // short rows.
  const gaps = Math.max(1, Math.round((to - from) / gap));
  return times(gaps + 1, (at) => cloth.button(x, between(from, to, at / gaps), radius));
};

/** Tied at the origin, with tails of this length. */
export function bow(cloth: Cloth, tails: number, color?: string) {
  const tail = (x: number, length: number) =>
    `M0 0Q${x * 0.2} ${length / 2} ${x - 1.6} ${length}L${x + 1.8} ${length - 2}Q${x * 0.9} ${length * 0.4} 0 0Z`;
  const loop =
    cloth.patch('M0 0C3 -4 8 -4.2 7.6 -.4C7.4 3.6 3 2.4 0 0Z', color) +
    cloth.seam('M1 -.1L4.4 -.6');
  return (
    cloth.shade(tail(5.4, tails + 1), 0.8) +
    cloth.patch(tail(-4, tails * 0.82), color) +
    cloth.patch(tail(4, tails), color) +
    bothSides(loop) +
    cloth.patch('M-1.3 -1.4Q0 -2 1.3 -1.4V1.4Q0 2 -1.3 1.4Z', color)
  );
}

/**
 * Centred on 107.5; the shadow, painted first, shows 2 below the band at every height.
 */
export const waistband = (cloth: Cloth, half: number, height: number, color?: string) =>
  cloth.shade(bandPath(108, height / 2 + 1.5, half, half + 0.8)) +
  cloth.patch(bandPath(107.5 - height / 2, height, half, half + 0.3), color);

export function belt(cloth: Cloth, half: number, height: number, color?: string) {
  const frame = `M-2.4 ${108.2 - height / 2}h4.8v${height + 0.8}h-4.8ZM0 108.6h2.6`;
  return (
    waistband(cloth, half, height, color) +
    stroke(frame, outlineOf(GOLD), 1.2) +
    stroke(frame, GOLD, 0.7)
  );
}

export const sash = (cloth: Cloth, half: number, knotX: number) =>
  waistband(cloth, half, 4.4) + place(knotX, 108.5, 1, -6, bow(cloth, 26));

/**
 * Butt caps keep the teeth apart, since round ones would fill the .45 gaps.
 */
export const zip = (path: string) =>
  `${stroke(path, darken('#c9c6c2', 0.5), 1.1)}<g stroke-dasharray=".35 .45" stroke-linecap="butt">${stroke(path, '#e6e2dc', 0.8)}</g>`;
