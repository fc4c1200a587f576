import { brightness, darken, GOLD, lighten, mix, outlineOf } from '../palette';
import { type PatternName, patternNamed } from './patterns';
import { clipped, fill, idOf, stroke } from './shapes';

/** The pen that a garment is drawn with. Every method answers SVG. */
export interface Cloth {
  color: string;
  accent: string;
  /** The gradient and the pattern that its panels refer to. */
  defs: string;
  /** A piece of cloth with its outline; `marks` are cut off at its edge. */
  panel(path: string, marks?: string): string;
  /** A small piece in one colour, with a finer outline: a strap, a cuff, a buckle. */
  patch(path: string, color?: string, marks?: string): string;
  /** The wrong side, seen through an opening. */
  inside(path: string): string;
  seam(path: string): string;
  stitches(path: string): string;
  shade(path: string, strength?: number): string;
  light(path: string): string;
  button(x: number, y: number, radius?: number): string;
}

type Stop = [offset: number, color: string, opacity: number];

/** Light from the upper left, falling round a body. */
function roundness(color: string, shiny: boolean) {
  const deep = darken(color, 0.6);
  const depth = brightness(color) > 0.85 ? 0.6 : 1;
  const stops: Stop[] = [
    [0, deep, 0.2 * depth],
    [0.14, deep, 0],
    [0.16, '#fff', 0],
    [0.32, '#fff', (shiny ? 0.4 : 0.16) * (0.35 + brightness(color))],
    [0.52, '#fff', 0],
    [0.6, deep, 0],
    [1, deep, 0.3 * depth],
  ];
  return stops
    .map(
      ([at, tint, opacity]) =>
        `<stop offset="${at}" stop-color="${tint}" stop-opacity="${opacity}"/>`,
    )
    .join('');
}

export function clothOf(color: string, accent: string, pattern: PatternName = 'plain'): Cloth {
  const { tile, shiny = false, tossed } = patternNamed(pattern);
  const id = idOf(color + accent + pattern);
  const [width, height, repeat] = tile?.(color, accent) ?? [];
  const dark = brightness(color) < 0.3;
  const outline = outlineOf(color);
  const thread = dark ? lighten(color, 0.3) : mix(color, outline, 0.7);
  const paint = (path: string) => fill(path, color) + (repeat ? fill(path, `url(#${id}p)`) : '');
  const marked = (path: string, marks: string) => marks && clipped(path, marks);

  return {
    color,
    accent,
    defs:
      `<linearGradient id="${id}g">${roundness(color, shiny)}</linearGradient>` +
      (repeat
        ? `<pattern id="${id}p" x="${-(width ?? 0) / 2}" width="${width}" height="${height}" patternUnits="userSpaceOnUse" patternTransform="rotate(${tossed ? 24 : 0})">${repeat}</pattern>`
        : ''),
    panel: (path, marks = '') =>
      `${paint(path)}${marked(path, marks)}<path d="${path}" fill="url(#${id}g)" stroke="${outline}"/>`,
    patch: (path, own, marks = '') =>
      (own ? fill(path, own) : paint(path) + fill(path, '#fff', 0.07)) +
      marked(path, marks) +
      stroke(path, dark && !own ? thread : outline, 0.38),
    inside: (path) => `<path d="${path}" fill="${darken(color, 0.2)}" stroke="${outline}"/>`,
    seam: (path) => stroke(path, thread, 0.3, 0.85),
    stitches: (path) =>
      `<g stroke-dasharray=".9 .9">${stroke(path, pattern === 'denim' ? '#f0d5a0' : thread, 0.26, 0.85)}</g>`,
    shade: (path, strength = 1) =>
      fill(path, darken(color, 0.65), (0.3 - 0.2 * brightness(color)) * strength),
    light: (path) => fill(path, '#fff', (shiny ? 0.3 : 0.13) * (0.3 + brightness(color))),
    button: (x, y, radius = 0.9) =>
      `<circle cx="${x}" cy="${y}" r="${radius}" fill="${radius > 1 ? GOLD : '#fbf4e6'}" stroke="${outline}" stroke-width=".26"/>`,
  };
}

const nothing = () => '';
const flat = (path: string) => fill(path, '#4a3530');

/** Draws only the shape of a garment, for the shadow that it casts. */
export const SILHOUETTE: Cloth = {
  ...{ color: '#4a3530', accent: '#4a3530', defs: '' },
  ...{ panel: flat, patch: flat, inside: flat },
  ...{ seam: nothing, stitches: nothing, shade: nothing, light: nothing, button: nothing },
};
