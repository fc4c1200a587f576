import clamp from 'lodash/clamp';
import type { Point } from '@/common/gestures/followTouches';
import { getStringDisplayWidth } from '@/common/products/getStringDisplayWidth';
import { areOverlapping, LEAD, type Size, WIDEST_TITLE } from '../../photos/stickers/stickerRules';
import type { DraftPhoto, DraftSticker, TaggedProduct } from '../DraftPhoto';

export const MOST_STICKERS = 6;

/** Where a sticker lies on the drawn photo, in points. */
export interface Spot extends Point {
  pointsLeft: boolean;
}

export const stickerAtCentre = (product: TaggedProduct): DraftSticker => ({
  degree: 0,
  anchor_x: 0.5,
  anchor_y: 0.5,
  product,
});

/** The numbers, from 1, of the photos on which stickers overlap. */
export const findOverlaps = (photos: readonly DraftPhoto[]) =>
  photos.flatMap(({ stickers = [] }, index) =>
    stickers.some((one) => stickers.some((other) => areOverlapping(one, other))) ? index + 1 : [],
  );

/** The width that the title may take, and the length that it is reckoned to have. */
export function measureTitle({ anchor_x, degree, product }: DraftSticker, photoWidth: number) {
  const room = degree > 0 ? anchor_x * photoWidth - 30 : (1 - anchor_x) * photoWidth - 40;
  const width = clamp(room, 60, WIDEST_TITLE);
  return { width, length: Math.min(6 * getStringDisplayWidth(product.title ?? ''), width) };
}

const getBounds = (pointsLeft: boolean, width: number, titleLength: number) =>
  pointsLeft
    ? { least: titleLength + 25, most: width - 20 }
    : { least: 10, most: width - LEAD - titleLength };

/** Holds a dragged sticker on the photo. At the bound that its title faces, it turns round. */
export function keepInBounds({ x, y, pointsLeft }: Spot, photo: Size, titleLength: number): Spot {
  const { least, most } = getBounds(pointsLeft, photo.width, titleLength);
  const heldY = clamp(y, 10, photo.height - 20);
  if (x < least) return { x: least, y: heldY, pointsLeft: false };
  if (x > most) return { x: most, y: heldY, pointsLeft: true };
  return { x, y: heldY, pointsLeft };
}

export function turnRound({ x, y, pointsLeft }: Spot, photo: Size, titleLength: number): Spot {
  const { least, most } = getBounds(!pointsLeft, photo.width, titleLength);
  return { x: clamp(x, least, most), y, pointsLeft: !pointsLeft };
}

/** On a very narrow photo the bounds cross, and may lie beside it. */
export const toAnchors = ({ x, y, pointsLeft }: Spot, photo: Size) => ({
  degree: pointsLeft ? 180 : 0,
  anchor_x: clamp(x / photo.width, 0, 1),
  anchor_y: clamp(y / photo.height, 0, 1),
});
