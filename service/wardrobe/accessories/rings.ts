/*
 * Builds three kinds of ring as an Accessory with two pictures, one lying alone and one on a
 * finger. Each exported function only composes a setting from pen strokes and hands it to ring,
 * which adds the metal and places the setting in both pictures. The parts of a setting are joined
 * in the order given, and in SVG what comes later covers what came before. A part in the wrong
 * place in that order disappears behind its neighbours.
 */
import { bothSides } from '../cloth/shapes';
import type { Accessory } from './Accessory';
import {
  around,
  at,
  beads,
  cord,
  crease,
  darker,
  dot,
  GOLD,
  lighter,
  oval,
  pearl,
  shape,
  shine,
  stroke,
  wash,
} from './pen';

/** A band under a setting that is drawn around (0, 0). Worn, the finger is 70 wide. */
function ring(metal: string, ...setting: string[]): Accessory {
  // The darker band comes first, so that the brighter one covers all of it but the part that shows
  // inside its opening.
  const band = [
    shape(oval(0, 19, 44, 42) + oval(0, 26, 39, 35), darker(metal, 0.22)),
    shape(oval(0, 24, 50, 48) + oval(0, 22, 42, 40), metal),
    shine('M-45 34Q-40 56-20 64', 2),
  ].join('');
  // The setting is used twice: alone it is lifted by 30 to the top of the band, worn it stays at
  // the origin. That is why a setting has to be drawn around (0, 0). The worn band runs from x =
  // -34 to 34, one unit inside each edge of the finger.
  return {
    alone: at(0, 0, band + at(0, -30, setting.join('')), 1, 14),
    worn: cord('M-34-2Q0 6 34-2', metal, 11) + setting.join(''),
    focus: [7, -20],
  };
}

/**
 * The gold plate is 48 by 56 and the gem over it 40 by 48, which leaves a rim of 4 on every side.
 * The facets follow, and the gold dots at the four cut corners come last, to lie over the edge of
 * the stone.
 */
export const gemRing = (gem: string) =>
  ring(
    GOLD,
    bothSides(dot(33, 17, 4.5, '#fff') + dot(27, 10, 6, '#fff')),
    shape('M-15-28H15L24-19V19L15 28H-15L-24 19V-19Z', GOLD),
    shape('M-13-24H13L20-17V17L13 24H-13L-20 17V-17Z', gem),
    wash('M-10-14H10V14H-10Z', lighter(gem, 0.25)) + wash('M-10-14H6L-10 6Z', lighter(gem, 0.5)),
    stroke(
      'M-10-14H10V14H-10ZM-10-14L-16-20M10-14L16-20M10 14L16 20M-10 14L-16 20',
      lighter(gem, 0.65),
      0.8,
    ),
    bothSides(dot(17, -21, 3, GOLD) + dot(17, 21, 3, GOLD)),
  );

/**
 * The petals all begin at (0, 0), so the two dots of the heart come last and cover the point where
 * they meet.
 */
export const flowerRing = (metal: string) =>
  ring(
    metal,
    bothSides(shape('M22 8Q36-8 50 8Q36 20 22 8Z', metal) + crease('M26 8H44')),
    around(
      5,
      shape('M0 0C-26-14-12-36 0-29C12-36 26-14 0 0Z', metal) +
        wash('M0-4C-19-15-9-30 0-25C9-30 19-15 0-4Z', '#fbeae4') +
        crease('M0-9V-18'),
    ),
    dot(0, 0, 7, metal) + dot(0, 0, 3.6, '#fff'),
  );

/**
 * The big pearl reaches 18 from the centre and the beads run along a circle of 21. Drawn last, it
 * overlaps their inner edge and leaves no gap.
 */
export const pearlRing = (metal: string) =>
  ring(
    metal,
    bothSides(pearl(33, 18, 4.5) + pearl(26, 11, 6)),
    beads(oval(0, 0, 21, 21), '#f1f5fa', 4.6),
    pearl(0, 0, 18),
  );
