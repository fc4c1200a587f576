import { createHash } from 'node:crypto';
import { first, nth } from '../../core/nth';

export type Point = [x: number, y: number];

/** Named after its content, so that pictures on one sheet share an id only where they agree. */
export const idOf = (content: string) =>
  `w${createHash('sha1').update(content).digest('hex').slice(0, 10)}`;

export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

export const between = (from: number, to: number, share: number) => from + (to - from) * share;

export const fill = (path: string, color: string, opacity = 1) =>
  `<path d="${path}" fill="${color}" fill-opacity="${opacity}" stroke="none"/>`;

export const stroke = (path: string, color: string, width: number, opacity = 1) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-opacity="${opacity}"/>`;

export const dot = (x: number, y: number, radius: number, color: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}" stroke="none"/>`;

export const place = (x: number, y: number, scale: number, turn: number, content: string) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${content}</g>`;

export const flipped = (content: string) => `<g transform="scale(-1 1)">${content}</g>`;
export const bothSides = (content: string) => content + flipped(content);

export function clipped(path: string, content: string) {
  const id = idOf(path);
  return `<clipPath id="${id}"><path d="${path}"/></clipPath><g clip-path="url(#${id})">${content}</g>`;
}

/** Rounded ends and corners, and the width of every outline that names none. */
export const inked = (width: number, content: string) =>
  `<g stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round">${content}</g>`;

/** The whole shape from its right half: absolute M, L, Q and C, from the top downwards. */
export function symmetric(half: string) {
  const steps = (half.match(/[MLQC][^MLQC]*/g) ?? []).map((step) => {
    const numbers = (step.match(/-?\d*\.?\d+(e-?\d+)?/g) ?? []).map(Number);
    const mirrored = numbers.flatMap((x, at) => (at % 2 ? [] : [`${-x} ${numbers[at + 1]}`]));
    return { command: step[0], controls: mirrored.slice(0, -1), end: mirrored.at(-1) };
  });
  const back = steps
    .slice(1)
    .map(
      ({ command, controls }, at) =>
        `${command}${[...controls.reverse(), nth(steps, at).end].join(' ')}`,
    );
  return `${half}L${steps.at(-1)?.end}${back.reverse().join('')}Z`;
}

const distance = (from: Point, to: Point) => Math.hypot(to[0] - from[0], to[1] - from[1]);

/** A smooth line through the points, going on from the first of them. */
export function through(points: Point[]) {
  const handle = (from: number, towards: number) => {
    const [here, there] = [nth(points, from), nth(points, towards)];
    const [before, after] = [points[from - 1] ?? here, points[from + 1] ?? here];
    const reach = (distance(here, there) / distance(before, after) / 3) * (towards - from);
    const x = here[0] + (after[0] - before[0]) * reach;
    const y = here[1] + (after[1] - before[1]) * reach;
    return `${x.toFixed(2)} ${y.toFixed(2)}`;
  };
  return times(
    points.length - 1,
    (at) => `C${handle(at, at + 1)} ${handle(at + 1, at)} ${nth(points, at + 1).join(' ')}`,
  );
}

/** How far out a side, given from the top downwards, is at this height. */
export function widthAt(side: Point[], y: number) {
  const next = side.findIndex((point) => point[1] >= y);
  if (next === 0) return first(side)[0];
  // Below its end a side goes on as its last stretch does.
  const [from, to] = [nth(side, next - 1), nth(side, next)];
  return between(from[0], to[0], (y - from[1]) / (to[1] - from[1]));
}

/** The side as far as the hem. */
export const cutAt = (side: Point[], hem: number): Point[] => [
  ...side.filter(([, y]) => y < hem - 5),
  [widthAt(side, hem), hem],
];
