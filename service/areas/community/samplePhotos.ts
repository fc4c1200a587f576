import type { Answer } from '../../core/Answer';
import { nth } from '../../core/nth';
import { customerPhoto, productPhoto } from '../../pictures/addresses';
import { FRAMINGS, type Framing } from '../../pictures/drawCustomerPhoto';
import { SLOTS } from '../../wardrobe/accessories/Accessory';
import { inSlots, type Product } from '../catalogue/sampleProducts';

type Photo = Answer<'CustomerPhotoPicture'>;
type Spot = [x: number, y: number, degree: number];

const SHAPES: Framing[] = ['upright', 'tall', 'square'];
const isBottom = inSlots('半裙 短裤 七/九分裤 长裤 牛仔裤');

/** Where each piece is on her, on the whole sheet. */
const ACCESSORY_SPOTS: Record<number, Spot> = {
  [SLOTS.bag]: [126, 184, 0],
  [SLOTS.belt]: [106, 118, 180],
  [SLOTS.bracelet]: [124, 152, 0],
  [SLOTS.ring]: [126, 163, 0],
  [SLOTS.gloves]: [126, 163, 0],
  [SLOTS.hat]: [106, 52, 180],
  [SLOTS.glasses]: [100, 53, 180],
  [SLOTS.earrings]: [96, 60, 180],
};

function spotOf(piece: Product): Spot {
  if (piece.type === 'Accessory') return ACCESSORY_SPOTS[piece.design.slotId] ?? [104, 82, 180];
  return isBottom(piece) ? [100, 162, 180] : [100, 102, 0];
}

function figurePhoto(pieces: Product[], variant: number, framing: Framing): Photo {
  const { left, top, width, height } = FRAMINGS[framing];
  const url = customerPhoto(
    pieces.map(({ id }) => id),
    variant,
    framing,
  );
  const stickers = pieces.map((product) => {
    const [x, y, degree] = spotOf(product);
    return { product, degree, anchor_x: (x - left) / width, anchor_y: (y - top) / height };
  });
  return { url, mobile_url: url, width: width * 4, height: height * 4, stickers };
}

/** She in each shape of photo, then a closer look at each piece. */
export function samplePhotos(pieces: Product[], variant: number): Photo[] {
  const closerLooks = pieces.map((piece) => productPhoto(piece, 'detail', 'giant'));
  return [
    ...SHAPES.map((_shape, turn) => figurePhoto(pieces, variant, nth(SHAPES, variant + turn))),
    ...closerLooks.map((url) => ({ url, mobile_url: url, width: 800, height: 1200, stickers: [] })),
  ];
}
