/*
 * Draws one accessory on the 200 × 300 sheet in one of four views. Three of them show the loose
 * piece, either whole and centred or enlarged around its focus. The figure view shows it in use:
 * kinds with an entry in SHOTS go to a wearer dressed in a garment that suits them, and the rest
 * go to the hand drawing. The seed goes into the ground and into the choice of look or hand
 * colours.
 */
import sortBy from 'lodash/sortBy';
import { chance } from '../../core/chance';
import { nth } from '../../core/nth';
import { clothingDesigns } from '../clothingDesigns';
import type { ColorFamily, View } from '../Design';
import { drawGround } from '../drawGround';
import { isClothing } from '../Piece';
import { groundFor } from '../palette';
import { type AccessoryDesign, SLOTS } from './Accessory';
import { drawOnHand } from './drawOnHand';
import { drawWearer } from './drawWearer';
import { at, outlined } from './pen';

const PALE: ColorFamily[] = ['white', 'cream', 'silver'];

interface Shot {
  /** The point of the figure in the middle of the picture, and how much it is enlarged. */
  frame: [x: number, y: number, zoom: number];
  /** Matches the names of the garments that set the piece off. */
  wornWith: RegExp;
  /** Wearers whose hair and stance leave it free. */
  looks: number[];
}

const EARS_FREE = [1, 3, 5, 8, 10, 12];
const ARMS_DOWN = [0, 2, 4, 6, 8, 10];

/**
 * Keyed by slot; a kind without an entry is drawn on a hand. The hat's looks avoid the pinned-up
 * hair for which drawWearer would switch to the next look.
 */
const SHOTS: Record<number, Shot> = {
  [SLOTS.earrings]: { frame: [100, 42, 4.2], wornWith: /吊带|方领|V领/, looks: EARS_FREE },
  [SLOTS.necklace]: { frame: [100, 50, 3.5], wornWith: /吊带|抹胸/, looks: [8, 10, 12, 22, 24] },
  [SLOTS.glasses]: { frame: [100, 44, 4], wornWith: /衬衣|西装外套/, looks: [3, 4, 1, 6, 12] },
  [SLOTS.hat]: { frame: [100, 46, 3.1], wornWith: /衬衣|连衣裙/, looks: [0, 4, 6, 2] },
  [SLOTS.scarf]: { frame: [100, 66, 2.4], wornWith: /大衣|风衣/, looks: ARMS_DOWN },
  [SLOTS.brooch]: { frame: [103, 56, 3.3], wornWith: /西装外套/, looks: EARS_FREE },
  [SLOTS.belt]: { frame: [100, 82, 2], wornWith: /(阔腿裤|铅笔裙|烟管裤)$/, looks: ARMS_DOWN },
  [SLOTS.bag]: { frame: [110, 109, 1.45], wornWith: /连衣裙|西装外套|大衣/, looks: ARMS_DOWN },
};

/** Puts this point of the content in the middle of the sheet. */
const framed = ([x, y, zoom]: Shot['frame'], content: string) =>
  at(100 - x * zoom, 150 - y * zoom, content, zoom);

function drawWorn(design: AccessoryDesign, seed: number) {
  const shot = SHOTS[design.slotId];
  if (!shot) return drawOnHand(design, seed);

  // Keeps plain or satin garments of another colour family, so that the accessory stands out
  // against them.
  const garments = clothingDesigns
    .filter(isClothing)
    .filter(({ piece }) => piece.pattern === 'plain' || piece.pattern === 'satin')
    .filter(({ title }) => shot.wornWith.test(title))
    .filter(({ colorFamily }) => colorFamily !== design.colorFamily);
  const shuffled = sortBy(garments, ({ title }) => chance(design.title, title));
  // slice gives an empty list when no garment matches, so the accessory is then passed on alone
  // instead of beside an undefined entry.
  const wearing = [...shuffled.slice(0, 1), design];
  // For a belt, the frame [100, 82, 2] doubles the figure and shifts it by (-100, -14), which
  // brings the point (100, 82) to the sheet's centre at (100, 150).
  return framed(
    shot.frame,
    drawWearer(wearing, nth(shot.looks, Math.floor(chance(seed) * shot.looks.length))),
  );
}

export function drawAccessory(design: AccessoryDesign, view: View, seed: number) {
  const tone = PALE.includes(design.colorFamily) ? '#ffffff' : '#808080';
  const ground = drawGround(groundFor(tone, seed * 3), seed);
  const { alone, focus } = design.sketch();
  const whole = framed([0, 0, 1], outlined(0.85, alone));

  switch (view) {
    case 'front':
      return ground + whole;
    case 'cutout':
      return whole;
    case 'detail':
      // Enlarging thickens the outline too: 0.6 comes out as 1.32 at this zoom, where the 0.85 of
      // the whole view would give 1.87.
      return ground + framed([...focus, 2.2], outlined(0.6, alone));
    case 'figure':
      return ground + drawWorn(design, seed);
  }
}
