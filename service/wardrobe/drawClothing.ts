/*
 * Lays one piece out on a sheet 200 wide and 300 high, in one of four views. `extentOf` measures
 * the piece, `scaleOf` fits that to the sheet, and `framed` centres the drawing at a chosen
 * height. Three views show the piece laid flat and widened, with or without a hanger; the fourth
 * puts it on a figure. `onFrontView` repeats the front view's sums, so the two must change
 * together.
 */
import { SILHOUETTE } from './cloth/Cloth';
import { DYES } from './cloth/dyes';
import { bothSides, inked, type Point, place, stroke } from './cloth/shapes';
import type { Cut } from './cuts/Cut';
import { skirtReach } from './cuts/drawSkirt';
import { sleeveReach } from './cuts/sleeves';
import type { View } from './Design';
import { drawGround } from './drawGround';
import { drawPiece } from './drawPiece';
import { drawDressed } from './figure/drawDressed';
import { ON_HANGER } from './figure/proportions';
import type { Piece } from './Piece';
import { groundFor, outlineOf } from './palette';

const WOOD = '#dcb98c';
const BRASS = '#9a8260';

const hook = (y: number) => stroke(`M0 ${y}v-6c0-2.2 3.2-2.4 3.2-5.2c0-4-6.4-4-6.4-.2`, BRASS, 0.8);
const wood = (path: string) =>
  `<path d="${path}" fill="${WOOD}" stroke="${outlineOf(WOOD)}" stroke-width=".35"/>`;
const HANGER =
  hook(52) +
  wood(
    'M0 51.4Q3 51.4 5.5 55L15.4 60.4Q16 62.4 14 62.2Q6 58 0 57.6Q-6 58-14 62.2Q-16 62.4-15.4 60.4L-5.5 55Q-3 51.4 0 51.4Z',
  );
const CLIP_HANGER =
  hook(99) +
  wood('M-16 98.6H16Q17.4 100 16 101.4H-16Q-17.4 100-16 98.6Z') +
  bothSides(wood('M9.4 99.6h2.4v7.4h-2.4Z'));

/**
 * `top` is where the hook of the hanger ends: about 38 for shoulders, 85 for clips, and 53 for
 * clips raised by 32. It therefore has to follow `hangersOf`.
 */
function extentOf({ bodice, skirt, trousers }: Cut) {
  const hem = Math.max(bodice?.hem ?? 0, skirt?.hem ?? 0, trousers?.hem ?? 0);
  const half = Math.max(bodice ? sleeveReach(bodice.sleeve) : 30, skirt ? skirtReach(skirt) : 0);
  return {
    top: bodice ? (bodice.neck === 'sweetheart' ? 53 : 38) : 85,
    bottom: hem + 7,
    half: half * WIDENING,
  };
}

// Cloth that no body fills lies wider.
const WIDENING = 1.13;
const laidFlat = (content: string) => `<g transform="scale(${WIDENING} 1)">${content}</g>`;

/**
 * A wooden hanger goes behind the front of the garment, while clips grip the cloth and are painted
 * last. A sweetheart neck has no shoulders to hang by, so it gets the clips too.
 */
function hangersOf({ bodice }: Cut) {
  if (!bodice) return { behind: '', before: CLIP_HANGER };
  if (bodice.neck === 'sweetheart') return { behind: '', before: place(0, -32, 1, 0, CLIP_HANGER) };
  return { behind: HANGER, before: '' };
}

function drawHung(piece: Piece, withHanger: boolean) {
  const { defs, back, lower, body, sleeves } = drawPiece(piece, ON_HANGER);
  const { behind, before } = withHanger ? hangersOf(piece.cut) : { behind: '', before: '' };
  return defs + laidFlat(back + behind + lower + body + sleeves + before);
}

/**
 * The opacity is set on the whole group, so places where sleeve and body overlap come out no
 * darker than the rest.
 */
function drawShadow(piece: Piece) {
  const { lower, body, sleeves } = drawPiece(piece, ON_HANGER, SILHOUETTE);
  return `<g opacity=".08" transform="translate(2.4 2.4)">${laidFlat(lower + body + sleeves)}</g>`;
}

/** Puts the height `y` in the middle of the sheet. Lines grow less than the picture does. */
const framed = (y: number, scale: number, content: string) =>
  place(100, 150 - y * scale, scale, 0, inked(0.66 / Math.sqrt(scale), content));

function scaleOf(cut: Cut) {
  const { top, bottom, half } = extentOf(cut);
  // The tightest of height, width and a cap. A top from 38 to 137 with a half of 33.9 could grow
  // 2.65 by height and 2.63 by width, so 2.2 holds.
  return Math.min(262 / (bottom - top), 89 / half, 2.2);
}

/** Where a point of the piece lies on the sheet of its front view, and how much it is enlarged. */
export function onFrontView({ cut }: Piece, [x, y]: Point) {
  const { top, bottom } = extentOf(cut);
  const scale = scaleOf(cut);
  // With an extent of 38 to 137 and a scale of 2, the point 10 100 lands at 122.6 175.
  const at: Point = [100 + x * WIDENING * scale, 150 + (y - (top + bottom) / 2) * scale];
  return { at, scale };
}

export function drawClothing(piece: Piece, view: View) {
  const { cut, seed } = piece;
  const { top, bottom } = extentOf(cut);
  const ground = drawGround(groundFor(DYES[piece.dye][1], seed * 3), seed);
  const scale = scaleOf(cut);

  switch (view) {
    case 'front':
      return ground + framed((top + bottom) / 2, scale, drawShadow(piece) + drawHung(piece, true));
    case 'cutout':
      // There is no hanger here, so 12 of the room kept for it is left out and the centre moves
      // down by 6.
      return framed((top + 12 + bottom) / 2, scale, drawHung(piece, false));
    case 'detail': {
      // At a scale of 4 the sheet shows 75 units of height: around 82, that is 44.5 to 119.5.
      const closeUp = framed(cut.bodice ? 82 : 134, 4, drawShadow(piece) + drawHung(piece, false));
      return ground + place(-16, 0, 1, 0, closeUp);
    }
    case 'figure': {
      // A top is shown from the head to the thighs, as a photographer would.
      const [y, zoom] = bottom < 160 ? [98, 1.6] : [150, 1];
      return ground + framed(y, zoom, drawDressed([piece], seed));
    }
  }
}
