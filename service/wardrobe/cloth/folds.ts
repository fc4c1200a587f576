import { first } from '../../core/nth';
import type { Cloth } from './Cloth';
import { between, type Point, through, times, widthAt } from './shapes';

/** Points on a line that hangs as the side does, `across` from -1 (left) to 1 (right). */
export const grain = (side: Point[], across: number, from: number, to: number): Point[] =>
  [0, 0.2, 0.45, 0.7, 1].map((share) => {
    const y = between(from, to, share);
    return [widthAt(side, y) * across, y];
  });

export const lineOf = (points: Point[]) => `M${first(points).join(' ')}${through(points)}`;

/** The area between two lines that both run downwards. */
export function stripOf(one: Point[], other: Point[]) {
  const back = [...other].reverse();
  return `${lineOf(one)}L${first(back).join(' ')}${through(back)}Z`;
}

/** A fold that opens towards the hem: a crease, its shadow, and light on the ridge beside it. */
export function fold(
  cloth: Cloth,
  side: Point[],
  across: number,
  from: number,
  to: number,
  width: number,
) {
  const crease = grain(side, across, from, to);
  const beside = (by: number) =>
    crease.map(([x, y]): Point => [x + (by * (y - from)) / (to - from), y]);
  return (
    cloth.shade(stripOf(crease, beside(width))) +
    cloth.light(stripOf(crease, beside(-width))) +
    cloth.seam(lineOf(crease.slice(1)))
  );
}

/** Short creases where cloth is gathered into a seam; a negative length runs upwards. */
export const gathers = (cloth: Cloth, y: number, half: number, length: number, count = 8) =>
  cloth.seam(
    times(count, (at) => {
      const x = half * ((2 * at + 1) / count - 1);
      const reach = length * (at % 2 ? 0.6 : 1);
      return `M${x} ${y}q${x * 0.05} ${reach / 2} ${(x * Math.abs(reach)) / half / 3.5} ${reach}`;
    }),
  );

/** A band round the body, bowed as it is seen from a little above. */
export const bandPath = (y: number, height: number, half: number, lowerHalf = half) =>
  `M${-half} ${y}Q0 ${y + 2} ${half} ${y}L${lowerHalf} ${y + height}Q0 ${y + height + 2.4} ${-lowerHalf} ${y + height}Z`;

export const ribs = (cloth: Cloth, half: number, from: number, to: number) =>
  `<g opacity=".55">${cloth.seam(times(Math.ceil(half * 1.4), (at) => `M${at * 1.5 - half} ${from}V${to}`))}</g>`;
