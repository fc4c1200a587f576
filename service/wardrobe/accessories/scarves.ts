/** Every scarf lies around a neck that is 44 wide at y = -70. */

import { times } from '../cloth/shapes';
import type { Accessory } from './Accessory';
import {
  around,
  at,
  cord,
  crease,
  darker,
  lighter,
  oval,
  patterned,
  shape,
  stroke,
  wash,
} from './pen';

/**
 * Threads 5 apart and 13 long that lean -1, 0 and 1 in turn, so that they don't hang like a comb.
 * Eight of them from x = -42 end at x = -7. The scarves below start a fringe 2 above the hem it
 * belongs to and draw it first, so that the cloth hides where the threads begin.
 */
const fringe = (x: number, y: number, count: number, wool: string) =>
  cord(
    times(count, (index) => `M${x + index * 5} ${y}l${(index % 3) - 1} 13`),
    wool,
    1.7,
  );

/**
 * Joins the front pieces from back to front and uses them for both pictures. Only the picture
 * without a wearer gets the dark oval, which is the far side of the loop; it has to come before
 * the front pieces, or it would cover them.
 */
function scarf(cloth: string, focus: Accessory['focus'], ...front: string[]): Accessory {
  const worn = front.join('');
  return { alone: shape(oval(0, -72, 32, 13), darker(cloth, 0.3)) + worn, worn, focus };
}

/**
 * Two hanging ends under one thick loop. The ribs and stripes are drawn once over the whole area,
 * and each end takes its part of them.
 */
export function woollenScarf(wool: string) {
  // The lines run from x = -56 to -56 + 23 * 5 = 59 and from y = -50 to 100, which is beyond both
  // ends on every side. A wider or longer end needs more of them.
  const ribs = stroke(
    times(24, (index) => `M${-56 + index * 5}-50V100`),
    darker(wool, 0.14),
    1,
  );
  const stripes = (y: number) => stroke(`M-60 ${y}H60M-60 ${y + 7}H60`, '#f1dfcf', 2.6);
  // The ends start at y = -44 and the loop, drawn after them, hangs down to about -24 in the
  // middle, so their cut tops never show. The left end is darker because it lies behind the right
  // one.
  return scarf(
    wool,
    [8, -30],
    fringe(-42, 56, 8, darker(wool, 0.1)) + fringe(7, 82, 9, wool),
    patterned('M-34-44H0L-4 58H-45Z', darker(wool, 0.12), ribs + stripes(40)),
    patterned('M2-44H36Q48 10 50 84H4Q6 10 2-44Z', wool, ribs + stripes(66)),
    shape(
      'M-32-75Q0-52 32-75C52-62 48-38 30-30Q0-18-30-30C-48-38-52-62-32-75Z',
      lighter(wool, 0.06),
    ),
    crease('M-40-62Q-10-36 36-62M-40-44Q0-22 42-52M-22-38Q-30-42-34-50'),
  );
}

/**
 * The same layering as the woollen scarf, with a knot as a fourth piece in front. One check is
 * drawn and then laid on each piece at its own angle.
 */
export function checkedScarf(wool: string) {
  // Nine lines each way, 24 apart. With an offset of 0 the upright ones stand at x = -92 to 100,
  // with 12 at x = -80 to 112, so the second grid falls midway between the lines of the first.
  const grid = (offset: number) =>
    times(9, (index) => `M${-92 + offset + index * 24}-90V100M-90 ${-90 + offset + index * 24}H90`);
  // The wide bands take 9 of every 24 units and leave gaps of 15, and the thin light line runs
  // down the middle of each gap. The bands are dark but faint, so that the wool's own colour shows
  // through.
  const check = `<g opacity=".28">${stroke(grid(0), darker(wool, 0.7), 9)}</g>${stroke(grid(12), '#f8f5ef', 1.2)}`;
  // The check is turned by 5, -8, 40 and 14, because pieces of one cloth with their lines in step
  // would look like a single flat piece. The order is again fringe, ends, loop, knot; the focus at
  // (0, -14) lies on the knot.
  return scarf(
    wool,
    [0, -14],
    fringe(-38, 80, 8, wool) + fringe(8, 66, 8, wool),
    patterned('M-14-24H6L0 82H-41Q-34 20-14-24Z', wool, at(0, 0, check, 1, 5)),
    patterned('M-4-24H16Q38 14 46 68H5Z', lighter(wool, 0.15), at(0, 0, check, 1, -8)),
    patterned(
      'M-32-76Q-18-60 0-54Q18-60 32-76C58-58 40-30 12-20H-12C-40-30-58-58-32-76Z',
      wool,
      at(0, 0, check, 1, 40),
    ),
    patterned(
      'M-20-46Q0-54 22-42Q26-24 17-10Q0-4-17-14Q-25-30-20-46Z',
      lighter(wool, 0.15),
      at(4, 0, check, 1, 14),
    ),
  );
}

/**
 * This one doesn't go through scarf, because its two pictures share no outline: alone it is spread
 * out flat as a square, worn it is folded and knotted. They have only the colours and the blossom
 * in common.
 */
export function silkSquare(silk: string): Accessory {
  const cream = '#fbf1de';
  const navy = '#3b4a6b';
  // Drawn around (0, 0), so that it can be placed anywhere; the navy heart comes last, over the
  // inner ends of the petals.
  const blossom = around(6, wash(oval(0, -5.5, 2.6, 4), cream)) + wash(oval(0, 0, 2.2, 2.2), navy);
  // Five rows of six blossoms, 21 apart both ways, with every other row moved by 10 so that they
  // don't stand in columns. Index 7 is column 1 of row 1: x = -55 + 21 + 10 = -24 and y = -70 + 21
  // = -49.
  const print = times(30, (index) =>
    at(
      -55 + (index % 6) * 21 + (Math.floor(index / 6) % 2) * 10,
      -70 + Math.floor(index / 6) * 21,
      blossom,
      0.7,
    ),
  );
  // Squares laid on each other from the largest to the smallest: the cream one reaches 53 and the
  // silk one 49, so a cream line of 4 remains inside the navy border. The ornaments need the silk
  // beneath them and come after it.
  const spread = [
    shape('M-60-60Q0-56 60-60Q56 0 60 60Q0 56-60 60Q-56 0-60-60Z', navy),
    wash('M-53-53H53V53H-53Z', cream) + wash('M-49-49H49V49H-49Z', silk),
    stroke(oval(0, 0, 35, 35), cream, 1, '.1 3.5'),
    around(4, at(36, 36, blossom)),
    around(
      8,
      wash('M0-12Q9-22 0-32Q-9-22 0-12Z', cream) + wash('M0-17Q3-22 0-27Q-3-22 0-17Z', navy),
    ),
    at(0, 0, blossom, 1.1),
  ].join('');
  // Both tails start at (12, -44). The knot is centred on that same point and drawn last, so it
  // hides where they and the neck piece come together.
  const worn = [
    patterned(
      'M12-44Q-18-24-14 22Q16-6 12-44Q22-4 52 8Q50-30 12-44Z',
      silk,
      print + stroke('M-30 4L10 22M30 14L60-10', navy, 9),
    ),
    patterned('M-25-72Q0-54 25-72Q36-54 14-40Q-10-36-28-52Q-32-62-25-72Z', silk, print),
    shape(oval(12, -44, 9, 8), darker(silk, 0.08)),
  ].join('');
  return { alone: at(0, 0, spread, 0.98, 38), worn, focus: [22, 22] };
}
