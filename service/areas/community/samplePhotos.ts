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

/** Where each piece is on her, on the whole sheet, and to which side its tag points. */
const ACCESSORY_SPOTS: Record<number, Spot> = {
  [SLOTS.bag]: [132, 183, 0],
  [SLOTS.belt]: [100, 120, 180],
  [SLOTS.bracelet]: [130, 152, 0],
  [SLOTS.ring]: [132, 163, 0],
  [SLOTS.gloves]: [132, 163, 0],
  [SLOTS.hat]: [100, 45, 180],
  [SLOTS.glasses]: [95, 53, 180],
  [SLOTS.earrings]: [91, 61, 180],
  [SLOTS.necklace]: [100, 81, 180],
  [SLOTS.scarf]: [98, 86, 180],
  [SLOTS.brooch]: [110, 89, 180],
};
/** An anchor is the corner from which the app draws a tag to be placed: its dot lies so far inside. */
const DOT = { right: 6, down: 7 };

function spotOf(piece: Product): Spot {
  const spot = ACCESSORY_SPOTS[piece.design.slotId];
  return spot ?? (isBottom(piece) ? [94, 162, 180] : [106, 102, 0]);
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
    // She stands a little further left or right in each.
    const anchor = x + ((variant % 3) - 1) * 4 - (degree ? 0 : DOT.right);
    return {
      product,
      degree,
      anchor_x: (anchor - left) / width,
      anchor_y: (y - DOT.down - top) / height,
    };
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
