import { nth } from '../core/nth';

export const INK = '#2b2627';
export const PAPER = '#fffdf9';
export const GOLD = '#d9b56a';

const GROUNDS = {
  blush: '#f7e9e5',
  sand: '#f3ebdf',
  mist: '#e5ecf1',
  sage: '#e7ede3',
  lilac: '#ece8f0',
  stone: '#edebe7',
  peach: '#f9ebdf',
  mint: '#e2eeeb',
};

function channelsOf(color: string): [red: number, green: number, blue: number] {
  const value = Number.parseInt(color.slice(1), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
}

/** Colours are "#rrggbb"; `share` is how much of the second one goes in, from 0 to 1. */
export function mix(color: string, other: string, share: number) {
  const target = channelsOf(other);
  const mixed = channelsOf(color).map((value, at) => value + (nth(target, at) - value) * share);
  return `#${mixed.map((value) => Math.round(value).toString(16).padStart(2, '0')).join('')}`;
}

export const darken = (color: string, share: number) => mix(color, '#24161c', share);
export const lighten = (color: string, share: number) => mix(color, '#ffffff', share);

/** From 0 for black to 1 for white. */
export function brightness(color: string) {
  const [red, green, blue] = channelsOf(color);
  return (0.3 * red + 0.59 * green + 0.11 * blue) / 255;
}

/** Ink with a little of the colour that it surrounds, which is softer than black. */
export const outlineOf = (color: string) => mix(darken(color, 0.45), INK, 0.55);

/** One of the calm grounds; pale things get a deeper one, to stand out. */
export function groundFor(color: string, seed: number) {
  const ground = nth(Object.values(GROUNDS), seed);
  return brightness(color) > 0.86 ? darken(ground, 0.045) : ground;
}
