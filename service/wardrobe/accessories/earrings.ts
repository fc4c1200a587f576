/*
 * Draws pairs of earrings from a single one, built downwards from its hook at (0, 0). Each design
 * lists its parts from back to front; `pair` joins them and sets the result twice for the loose
 * view, the second time mirrored. `worn` holds just one, because drawWearer places it once at each
 * ear.
 */
import { flipped, times } from '../cloth/shapes';
import type { Accessory } from './Accessory';
import {
  around,
  at,
  box,
  chain,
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
  sparkle,
  star,
  stroke,
  wash,
} from './pen';

/** Both of a pair, from one that hangs from (0, 0) and is about 110 long. */
function pair(...parts: string[]): Accessory {
  const one = parts.join('');
  return { alone: at(-39, -58, one) + at(39, -46, flipped(one)), worn: one, focus: [-41, -4] };
}

export const dropEarrings = (metal: string) =>
  pair(
    cord('M0 4V28', metal, 2),
    dot(0, 0, 8, metal),
    shine('M-4-1Q-4-4-1-4'),
    shape('M0 24C8 46 27 62 27 84A27 27 0 0 1-27 84C-27 62-8 46 0 24Z', metal),
    wash('M4 36C14 56 26 66 26 84A26 26 0 0 1-14 106C16 108 24 78 4 36Z', darker(metal, 0.14)),
    shine('M-9 58Q-19 72-19 85M-17 93L-16 95', 3.2),
  );

/**
 * Each hoop is two ovals in one path, and the even-odd fill leaves the inner one open. The inner
 * oval sits higher, so the big hoop is 4 thick at the top and 10 at the bottom. The short cord
 * redraws part of the lower hoop over the upper one, which makes them look linked.
 */
export const hoopEarrings = (metal: string) =>
  pair(
    shape(oval(0, 74, 31, 33) + oval(0, 71, 25, 26), metal),
    shape(oval(0, 27, 19, 22) + oval(0, 26, 14, 17), lighter(metal, 0.2)),
    cord('M-17 50Q-10 43 0 43', metal, 2.4),
    dot(0, 1, 6.5, metal),
    shine('M-27 82Q-22 98-8 102M-16 30Q-15 38-10 42'),
  );

/**
 * The chain stops at y = 84, behind the large pearl that spans y = 78 to 110, so its end does not
 * show.
 */
export const pearlEarrings = () =>
  pair(
    chain('M0 0V84', GOLD, 2),
    at(0, 0, around(5, shape(oval(0, -7, 4.5, 6.5), GOLD))),
    pearl(0, 0, 4.5) + pearl(0, 30, 7) + pearl(0, 55, 10),
    shape('M-7 80Q0 68 7 80Z', GOLD),
    pearl(0, 94, 16),
  );

/**
 * Seven threads spread from x = ±6 at the top to ±17.4 at the hem. The outer ones end at y = 109
 * and the middle one at 112, to follow the curved hem. The bead and band go on later and hide
 * their tops.
 */
export const tasselEarrings = (silk: string) =>
  pair(
    cord('M0 6V30', GOLD, 2),
    shape('M0-13L12 0L0 13L-12 0Z', GOLD) + shape('M0-7L6.5 0L0 7L-6.5 0Z', silk),
    shape('M-8 42H8Q18 74 23 110Q0 118-23 110Q-18 74-8 42Z', silk),
    stroke(
      times(
        7,
        (index) => `M${(index - 3) * 2} 46L${(index - 3) * 5.8} ${112 - Math.abs(index - 3)}`,
      ),
      darker(silk, 0.35),
      0.8,
    ),
    dot(0, 32, 10, silk),
    box(-9, 38, 18, 9, GOLD, 2),
    crease('M-9 41H9M-9 44H9'),
  );

/**
 * Each white facet covers half of one ray of the front star. The star's inner corner lies at about
 * (6.4, -6.4), close to the facet's (6, -6.5), so the two have to change together.
 */
export const starEarrings = (metal: string) =>
  pair(
    chain('M0 0V52', metal, 2.2),
    shape(sparkle(14), metal),
    pearl(0, 29, 4),
    at(
      0,
      78,
      at(0, 0, shape(star(4, 23, 7), darker(metal, 0.2)), 1, 45) +
        shape(star(4, 35, 9), metal) +
        around(4, wash('M0 0V-33L6-6.5Z', '#fff', 0.7)) +
        dot(0, 0, 5, '#dcebf5'),
    ),
  );

/**
 * Five blades turn about (0, 38) from -28° to 28° in alternating tints, each overlapping the one
 * before. The pearl covers the point where they meet.
 */
export const fanEarrings = (enamel: string) =>
  pair(
    cord('M0 6V40', GOLD, 2),
    dot(0, 0, 10, GOLD) + dot(0, 0, 6.5, enamel),
    at(
      0,
      38,
      times(5, (index) =>
        at(
          0,
          0,
          shape('M0 0L8 58Q0 70-8 58Z', GOLD) +
            wash('M0 14L5.5 57Q0 65-5.5 57Z', index % 2 ? lighter(enamel, 0.4) : enamel),
          1,
          (index - 2) * 14,
        ),
      ),
    ),
    pearl(0, 37, 6),
  );
