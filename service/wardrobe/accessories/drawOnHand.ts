/*
 * Draws a raised hand with a ring, a bracelet or a glove. The seed picks the colours, the sketch
 * supplies its `worn` part or else the loose drawing, and the slot decides the layers and the
 * framing. Layers are painted in the order hand, jewel, sleeve, and a glove takes the place of the
 * bare hand.
 */
import { nth } from '../../core/nth';
import { times } from '../cloth/shapes';
import { skinLine } from '../figure/drawHead';
import { type AccessoryDesign, SLOTS } from './Accessory';
import { HAND } from './gloves';
import { at, crease, darker, outlined, shape, wash } from './pen';

const SKINS = ['#f8dfcd', '#f1d0b5', '#e6bb98'];
const POLISHES = ['#e7a9a0', '#b8504c', '#fbeee6', '#c98f80'];
const SLEEVES = ['#f4ebdd', '#59627a', '#a9b8a2', '#c9a276', '#4a4548'];

// biome-ignore format: a table
const NAILS = [[-40.4, -17, -26], [-20.3, -71, -2], [-4, -81, 1], [12.6, -73, 6], [28, -54.5, 14]] as const;

function drawHand(skin: string, polish: string) {
  const nail = wash('M-3 6Q-3.6-3 0-4Q3.6-3 3 6Q0 8-3 6Z', polish);
  // HAND is open at the wrist, so the path goes on down the forearm to y = 150 and back to its
  // start at (-18, 52). The stroke of this group overrides the ink set by the `outlined` group
  // around it.
  return `<g stroke="${skinLine(skin)}">${
    shape(`${HAND}Q19 90 26 150H-26Q-19 90-18 52Z`, skin) +
    wash(
      'M25-12C24 14 18 34 17.5 52Q18.5 90 25 150H16Q11 80 13 50Q22 20 25-12Z',
      darker(skin, 0.06),
    ) +
    crease('M-25 0Q-23 8-19 13M-22-48h5M-7-54h5M8-50l5 .5M22-37l4 1')
  }</g>${NAILS.map(([x, y, turn]) => at(x, y, nail, 1, turn)).join('')}`;
}

const drawCuff = (wool: string) =>
  shape('M-25 100Q-44 120-42 190H42Q44 120 25 100Z', wool) +
  shape('M-24 78Q0 84 24 78L26 102Q0 108-26 102Z', wool) +
  crease(times(9, (index) => `M${-20 + index * 5} 83V101`));

/** A ring, a bracelet or a glove on a raised hand, which fills the sheet of 200 × 300. */
export function drawOnHand({ slotId, sketch }: AccessoryDesign, seed: number) {
  const { alone, worn = alone } = sketch();
  const hand = drawHand(nth(SKINS, seed), nth(POLISHES, seed));
  // Seeds 0 to 2 share one sleeve index and 3 to 5 the next, while skin and polish move on with
  // each seed.
  const cuff = drawCuff(nth(SLEEVES, Math.floor(seed / 3)));
  const jewel = (x: number, y: number, scale: number, turn: number) =>
    at(x, y, outlined(1.4, worn), scale, turn);

  if (slotId === SLOTS.gloves) return at(104, 146, outlined(0.6, worn, cuff), 1.35, -8);
  // The sleeve is left out: at this scale its top would lie at about 212 + 78 × 2.05 ≈ 372, below
  // the sheet's edge at 300.
  if (slotId === SLOTS.ring)
    return at(114, 212, outlined(0.4, hand, jewel(9.3, -37, 0.19, 5)), 2.05, -10);
  return at(106, 142, outlined(0.55, hand, jewel(0, 54, 0.34, 4), cuff), 1.4, -8);
}
