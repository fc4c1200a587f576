import range from 'lodash/range';
import { nth } from '../../core/nth';
import { outfitFor } from '../catalogue/outfitFor';
import { inSampleSize, type Product } from '../catalogue/sampleProducts';

export interface Outfit {
  /** Names its film. */
  name: string;
  /** The garment that it is built around comes first. */
  pieces: Product[];
  /** Picks the stage, the model and the stylist's words. */
  variant: number;
}

const PICKS: [productId: string, color: string, looks: number][] = [
  ['101', '#b5634f', 2],
  ['102', '#7590a8', 7],
  ['117', '#46557a', 0],
  ['104', '#4f7566', 1],
  ['110', '#c2963f', 1],
  ['111', '#9481ad', 1],
  ['109', '#c98b94', 1],
  ['130', '#823c4a', 1],
  ['120', '#a08c72', 1],
  ['141', '#4b4a50', 1],
];

/** Each look has its own second garment and jewellery; all of a garment's looks share a bag. */
function outfitsAround(main: Product, count: number, place: number): Outfit[] {
  const { garments, accessories } = outfitFor(main);
  // A long coat would hide the garment that the look is about.
  const seconds = garments.filter(({ tote_slot }) => tote_slot === 1);
  const bags = accessories.filter(({ title }) => title.endsWith('包'));
  const others = accessories.filter((accessory) => !bags.includes(accessory));
  return range(count).map((turn) => ({
    name: `${main.id}_${turn + 1}`,
    pieces: [main, nth(seconds, turn), ...bags, nth(others, turn)],
    variant: place * 3 + turn,
  }));
}

/** What the stylist picks. After a change, `npx tsx scripts/filmLooks.ts` films it again. */
export const sampleOutfits = PICKS.map(([id, color, count], place) => {
  const { product } = inSampleSize(id);
  return { product, color, outfits: outfitsAround(product, count, place) };
});
