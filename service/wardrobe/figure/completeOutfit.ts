/*
 * Makes a full outfit out of whatever garments are given, ordered from the skin outwards. It takes
 * the first coat, the first top and, if legs are still bare, the first piece without a bodice, and
 * fills gaps with plain basics. The first garment's brightness decides the colours of those
 * basics. Tops are then tucked in where they can be, and that decides whether they go under or
 * over the bottom.
 */
import { nth } from '../../core/nth';
import { DYES, type DyeName } from '../cloth/dyes';
import type { Cut } from '../cuts/Cut';
import { pants, skirt, top } from '../cuts/families';
import type { Garment } from '../drawPiece';
import { brightness } from '../palette';
import { WAIST } from './proportions';

const basic = (dye: DyeName, cut: Cut): Garment => ({ dye, pattern: 'plain', cut });

const TOPS = [
  top('tee', 'boat', 'elbow', 'fitted'),
  top('tee', 'round', 'short', 'easy'),
  top('tank', 'square', 'none', 'fitted'),
];
const BOTTOMS = [
  pants('straight', 'full', 'creases'),
  skirt('pencil', 'midi'),
  pants('slim', 'cropped', 'creases'),
];
const PALE: DyeName[] = ['象牙色', '燕麦色'];
const DEEP: DyeName[] = ['炭灰', '藏蓝', '咖啡色', '黑色'];

/**
 * A bodice with a hem past 150 counts as a dress. A coat's length does not count, so something is
 * still worn beneath it.
 */
const hasBottom = ({ cut }: Garment) =>
  Boolean(cut.skirt || cut.trousers || (!cut.outer && (cut.bodice?.hem ?? 0) > 150));

/** Knitwear, waistcoats and tied blouses are worn over the waistband; other tops go into it. */
function tuckedIn(garment: Garment, covered: boolean): Garment {
  const { bodice } = garment.cut;
  if (!bodice || hasBottom(garment) || bodice.edge === 'points') return garment;
  const hangsOver = bodice.trims.includes('ribHem') || bodice.trims.includes('sideTie');
  if (hangsOver && !covered) return garment;
  const trims = bodice.trims.filter((trim) => trim !== 'ribHem');
  // Under a coat even knitwear is tucked in, without its ribbed hem, and sits close so as not to
  // bulge.
  const fit = covered || bodice.fit === 'fitted' ? 'darted' : 'tucked';
  return {
    ...garment,
    cut: { ...garment.cut, bodice: { ...bodice, fit, trims, hem: WAIST, edge: undefined } },
  };
}

/** A full skirt would stand out through the sides of a coat. */
function narrowed(garment: Garment): Garment {
  const { cut } = garment;
  return cut.skirt
    ? { ...garment, cut: { ...cut, skirt: { ...cut.skirt, shape: 'pencil' } } }
    : garment;
}

/** What she has on, from the skin outwards, with quiet basics where something is missing. */
export function completeOutfit(garments: Garment[], look: number): Garment[] {
  const lead = garments[0] ? brightness(DYES[garments[0].dye][1]) : 0;
  const dyes = lead > 0.78 ? DEEP : PALE;
  const outer = garments.find(({ cut }) => cut.outer);
  const longCoat = (outer?.cut.bodice?.hem ?? 0) > 150;
  const ownTop = garments.find(({ cut }) => cut.bodice && !cut.outer);
  // The limit is higher than the 0.78 for bottoms: a lead of 0.8 gets a deep bottom but still this
  // light top.
  const topDye = lead > 0.82 ? nth(DEEP, look) : '珍珠白';
  const upper = tuckedIn(ownTop ?? basic(topDye, nth(TOPS, outer ? 1 : look)), Boolean(outer));

  const complete = hasBottom(upper) || (outer && hasBottom(outer));
  // The index skips one after every third look (2 gives 2, 3 gives 4), so tops and bottoms do not
  // change in step. Under a long coat it is fixed at the straight trousers.
  const lower = complete
    ? []
    : [
        garments.find(({ cut }) => !cut.bodice) ??
          basic(nth(dyes, look), nth(BOTTOMS, longCoat ? 0 : look + Math.floor(look / 3))),
      ];
  // `tuckedIn` sets the hem to exactly `WAIST`, which marks a tucked top here. Such a top comes
  // first, so that the waistband covers it.
  const inner = upper.cut.bodice?.hem === WAIST ? [upper, ...lower] : [...lower, upper];
  if (!outer) return inner;
  return [...(longCoat ? inner.map(narrowed) : inner), outer];
}
