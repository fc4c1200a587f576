/** The strokes that accessories and places are made of. Shapes take their outline from `outlined`. */
import { clipped, times } from '../cloth/shapes';
import { darken, INK, lighten } from '../palette';

export const GOLD = '#e2bf6e';
export const SILVER = '#d3d7dd';
export const ROSE_GOLD = '#e6b19d';
export const PEARL = '#fcf8f0';

export const darker = (color: string, share = 0.16) => darken(color, share);
export const lighter = (color: string, share = 0.3) => lighten(color, share);

const round = (value: number) => Math.round(value * 100) / 100;

/** Outlines its content in lines of this width. */
export const outlined = (width: number, ...content: string[]) =>
  `<g stroke="${INK}" stroke-width="${round(width)}" stroke-linecap="round" stroke-linejoin="round">${content.join('')}</g>`;

/**
 * Sets no stroke, so the outline comes from the group around it. The even-odd fill turns an inner
 * loop into a hole, as in the hoop earrings.
 */
export const shape = (path: string, fill: string) =>
  `<path d="${path}" fill="${fill}" fill-rule="evenodd"/>`;
/** A shape without an outline. */
export const wash = (path: string, fill: string, opacity = 1) =>
  `<path d="${path}" fill="${fill}" opacity="${opacity}" stroke="none"/>`;
export const dot = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(radius)}" fill="${fill}"/>`;
/**
 * Two half arcs, because an SVG arc that ends where it starts is not drawn. Returns path data, so
 * ovals can be joined with other paths.
 */
export const oval = (x: number, y: number, rx: number, ry: number) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;
export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  radius = 0,
) =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}" rx="${radius}" fill="${fill}"/>`;

export const line = (path: string) => `<path d="${path}" fill="none"/>`;
/**
 * Inside `outlined` the line caps are round, so a dash of almost no length, such as '.1 8', shows
 * as a dot as wide as the stroke.
 */
export const stroke = (path: string, color: string, width: number, dashes = 'none') =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-dasharray="${dashes}"/>`;
/**
 * Sets just the opacity; colour and width come from the group around it.
 */
export const crease = (path: string) => `<path d="${path}" fill="none" stroke-opacity=".38"/>`;
export const stitches = (path: string, cloth: string) =>
  stroke(path, lighter(cloth, 0.55), 0.7, '2 2.2');
export const shine = (path: string, width = 1.8) =>
  `<g opacity=".7">${stroke(path, '#fff', width)}</g>`;

/** An outlined strap or wire. */
export const cord = (path: string, color: string, width: number) =>
  stroke(path, INK, width + 1.8) + stroke(path, color, width);
/**
 * Round dots a little further apart than their size: a size of 10 repeats every 10.71, with 0.7 of
 * ink showing around each bead.
 */
export const beads = (path: string, color: string, size: number) =>
  stroke(path, INK, size + 1.4, `.01 ${size + 0.7}`) +
  stroke(path, color, size, `.01 ${size + 0.7}`);
/**
 * Dash and gap both equal the width, and the round caps add half a width at each end, so the links
 * just touch: at width 4, a link of 4 + 2 + 2 fills the period of 8. The three strokes share one
 * dash pattern to stay aligned, the thin dark one marking the middle of each link.
 */
export const chain = (path: string, metal: string, width: number) =>
  stroke(path, darker(metal, 0.6), width + 1.1, `${width} ${width}`) +
  stroke(path, metal, width, `${width} ${width}`) +
  stroke(path, darker(metal, 0.5), width * 0.3, `${width} ${width}`);

/**
 * SVG applies these from right to left: scale, then turn, then shift, so x and y are not scaled
 * but line widths inside are. The scale keeps four decimals because two could not hold a value
 * such as 0.145.
 */
export const at = (x: number, y: number, content: string, scale = 1, turn = 0) =>
  `<g transform="translate(${round(x)} ${round(y)}) rotate(${round(turn)}) scale(${+scale.toFixed(4)})">${content}</g>`;
/**
 * Copies turn about (0, 0) and start with the content as drawn; a count of 12 puts them 30° apart.
 */
export const around = (count: number, content: string) =>
  times(count, (index) => at(0, 0, content, 1, (360 / count) * index));

/**
 * The outline is drawn last, since the pattern would otherwise cover its inner half.
 */
export const patterned = (path: string, fill: string, pattern: string) =>
  wash(path, fill) + clipped(path, pattern) + line(path);

/**
 * The shading is drawn for a radius of 10 and scaled to fit, by 0.5 for a radius of 5. The ball
 * itself stays outside that scaling, so its outline keeps the full width.
 */
export const pearl = (x: number, y: number, radius: number) =>
  at(
    x,
    y,
    dot(0, 0, radius, PEARL) +
      at(
        0,
        0,
        wash('M9-2A9.2 9.2 0 0 1-6 7Q7 8 9-2Z', '#e3d5cc') + wash(oval(-3, -3.5, 2.8, 2.4), '#fff'),
        radius / 10,
      ),
  );

/**
 * Four points whose sides bend in towards the centre: for a size of 14 the control points lie at
 * (±2, ±2).
 */
export const sparkle = (size: number) =>
  `M0 ${-size}Q${size / 7} ${-size / 7} ${size} 0Q${size / 7} ${size / 7} 0 ${size}Q${-size / 7} ${size / 7} ${-size} 0Q${-size / 7} ${-size / 7} 0 ${-size}Z`;

/**
 * Even corners take the outer radius and odd ones the inner, starting from the top. With 5 points
 * there are 10 corners, 36° apart, the first at (0, -outer).
 */
export function star(points: number, outer: number, inner: number) {
  const corners = times(2 * points, (index) => {
    const angle = (Math.PI * index) / points;
    const radius = index % 2 ? inner : outer;
    return ` ${round(radius * Math.sin(angle))} ${round(-radius * Math.cos(angle))}`;
  });
  // After M, further pairs of numbers count as line-to commands, so the corners need no letters of
  // their own.
  return `M${corners}Z`;
}
