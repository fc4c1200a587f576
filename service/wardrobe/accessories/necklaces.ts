/** Every necklace passes the sides of the neck at (±40, -60). */

import { bothSides } from '../cloth/shapes';
import type { Accessory } from './Accessory';
import {
  around,
  at,
  beads,
  box,
  chain,
  cord,
  crease,
  darker,
  dot,
  GOLD,
  lighter,
  oval,
  PEARL,
  pearl,
  SILVER,
  shape,
  shine,
  sparkle,
  stroke,
  wash,
} from './pen';

/**
 * The part behind the neck, rising to y = -84 in the middle, where the clasps are placed.
 */
const NAPE = 'M-40-60C-32-92 32-92 40-60';
/**
 * Both halves meet at (0, y) with their control points 22 higher, so the chain comes to a soft
 * point: y = 30 puts those controls at (±26, 8).
 */
const hangingTo = (y: number) => `M-40-60C-52-22-26 ${y - 22} 0 ${y}C26 ${y - 22} 52-22 40-60`;

function onChain(metal: string, length: number, ...pendant: string[]): Accessory {
  // Reaches from 2.5 above the end of the chain to 6.5 below it, so it loops over the chain and a
  // pendant can start just under it.
  const bail = cord(oval(0, 2, 2.5, 4.5), metal, 1.4);
  const worn = chain(hangingTo(length), metal, 1.9) + at(0, length, bail + pendant.join(''));
  const clasp =
    cord(oval(0, -84, 4, 3), metal, 1.4) +
    chain('M4-84Q14-80 13-64', metal, 1.5) +
    dot(13, -62, 2.4, metal);
  // The nape and the clasp belong to the loose view alone. The focus moves down with the length,
  // to stay on the top of the pendant.
  return { alone: chain(NAPE, metal, 1.9) + clasp + worn, worn, focus: [0, length + 4] };
}

export function pearlNecklace(): Accessory {
  const strand = 'M-40-60C-72-6-44 44 0 44S72-6 40-60';
  // The second stroke repeats the spacing of the beads, 10 + 0.7, so that a light spot falls on
  // each one, shifted up and to the left. If the bead size changes, the 10.7 must change too.
  const worn = [
    beads(strand, '#ebdfd5', 10),
    at(-0.7, -0.9, stroke(strand, PEARL, 7.6, '.01 10.7')),
    cord('M0 49V57', GOLD, 2),
    shape('M-6 60Q0 51 6 60Z', GOLD),
    pearl(0, 68, 10),
  ].join('');
  return {
    alone: beads(NAPE, PEARL, 7.5) + box(-7, -88, 14, 8, GOLD, 4) + worn,
    worn,
    focus: [10, 36],
  };
}

export const moonNecklace = (metal: string) =>
  onChain(
    metal,
    30,
    shape('M3 7A21 21 0 1 0 21 36A16.5 16.5 0 0 1 3 7Z', metal),
    shine('M-11 16Q-18 27-12 37'),
    at(13, 20, shape(sparkle(7.5), '#eaf3fa')),
  );

export function coinNecklace(metal: string): Accessory {
  // Centred on (0, 0) with radius 19; placed 25 below the chain, its top comes to 6 and meets the
  // loop.
  const face =
    dot(0, 0, 19, metal) +
    stroke(oval(0, 0, 15.5, 15.5), darker(metal, 0.4), 1.2, '.1 2.6') +
    around(12, crease('M0-7.5V-12')) +
    dot(0, 0, 4.5, lighter(metal));
  const long = onChain(metal, 42, at(0, 25, face));
  const short = chain('M-40-60C-46-24-24-6 0-6S46-24 40-60', metal, 3.6) + dot(0, 3, 6.5, metal);
  // The short chain joins both versions, while the focus stays on the long chain's coin.
  return { ...long, alone: long.alone + short, worn: long.worn + short };
}

/**
 * The side pearls are placed from the pendant's origin at y = 26, so they come out at y = -5 and
 * 12, close to the chain. Another length would bend the chain away from them.
 */
export const heartNecklace = (metal: string) =>
  onChain(
    metal,
    26,
    bothSides(pearl(29, -31, 3.4) + pearl(15, -14, 3.4)),
    shape('M0 12C10-4 30 8 21 25Q15 36 0 45Q-15 36-21 25C-30 8-10-4 0 12Z', metal),
    shape('M0 19C7 8 20 13 15 24Q11 31 0 38Q-11 31-15 24C-20 13-7 8 0 19Z', '#fbeeea'),
    shine('M-19 15Q-17 9-11 8', 1.4),
  );

/**
 * The wash and the facet lines share the corners (0, 28), (±8, 43) and (±5, 52), so they must be
 * moved together.
 */
export const gemNecklace = (gem: string) =>
  onChain(
    SILVER,
    24,
    beads('M0 12C8 24 19 33 19 45A19 19 0 0 1-19 45C-19 33-8 24 0 12', '#f4f6f9', 3.6),
    shape('M0 16C7 26 16 34 16 45A16 16 0 0 1-16 45C-16 34-7 26 0 16Z', gem),
    wash('M0 28L8 43L5 52H-5L-8 43Z', lighter(gem, 0.4)),
    stroke(
      'M0 18V28L8 43L5 52H-5L-8 43L0 28M8 43L15 41M-8 43L-15 41M5 52L9 57M-5 52L-9 57',
      lighter(gem, 0.65),
      0.7,
    ),
    pearl(0, 9, 3.5),
  );
