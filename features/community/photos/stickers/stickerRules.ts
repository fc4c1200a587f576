import clamp from 'lodash/clamp';
import type { Maybe } from '@/stores/records';

export interface Size {
  width: number;
  height: number;
}

/** The anchors are fractions of the photo. With a degree above 0 the title stands to the left. */
export interface Placed {
  anchor_x: number;
  anchor_y: number;
  degree: number;
  product?: Maybe<{ id?: Maybe<string> }>;
}

export const WIDEST_TITLE = 130;
/** What the dot and the line take before the title. */
export const LEAD = 35;
/** One with less room points the other way. */
const NARROWEST_TITLE = 55;
export const STICKER_HEIGHT = 24;
/** Of the room that the dot takes. */
export const DOT_RADIUS = 10;

export const areOverlapping = (one: Placed, other: Placed) =>
  one.product?.id !== other.product?.id &&
  one.degree === other.degree &&
  Math.abs(one.anchor_y - other.anchor_y) < 0.03 &&
  Math.abs(one.anchor_x - other.anchor_x) < 0.1;

/** Of two that overlap, the earlier stays. */
export function withoutOverlaps<Sticker extends Placed>(stickers: readonly Sticker[]) {
  const kept: Sticker[] = [];
  for (const sticker of stickers) {
    if (!kept.some((other) => areOverlapping(sticker, other))) kept.push(sticker);
  }
  return kept;
}

/** The largest size at which the whole photo fits. */
export function fitInFrame({ width, height }: Partial<Size>, frame: Size): Size {
  if (!width || !height) return frame;
  const scale = Math.min(frame.width / width, frame.height / height);
  return { width: width * scale, height: height * scale };
}

const getTitleWidth = (x: number, pointsLeft: boolean, frameWidth: number) =>
  Math.trunc(Math.min(WIDEST_TITLE, (pointsLeft ? x : frameWidth - x) + DOT_RADIUS - LEAD - 3));

/**
 * The middle of the dot, in points, on a frame that the photo fills: where the author saw it on the whole
 * photo. Null where that is cropped away.
 */
export function placeInFrame({ anchor_x, anchor_y, degree }: Placed, photo: Size, frame: Size) {
  const whole = fitInFrame(photo, frame);
  const zoom = Math.max(frame.width / whole.width, frame.height / whole.height);
  // She saw it drawn from the corner that the anchors name.
  const [right, down] = [degree > 0 ? 0 : DOT_RADIUS, STICKER_HEIGHT / 2];
  const x = frame.width / 2 + ((anchor_x - 0.5) * whole.width + right) * zoom;
  const y = frame.height / 2 + ((anchor_y - 0.5) * whole.height + down) * zoom;
  if (x < 0 || x > frame.width || y < 0 || y > frame.height) return null;

  const hasRoom = getTitleWidth(x, degree > 0, frame.width) >= NARROWEST_TITLE;
  const pointsLeft = degree > 0 === hasRoom;
  return {
    // At an edge it stays whole.
    x: clamp(x, DOT_RADIUS, frame.width - DOT_RADIUS),
    y: clamp(y, STICKER_HEIGHT / 2, frame.height - STICKER_HEIGHT / 2),
    pointsLeft,
    titleWidth: getTitleWidth(x, pointsLeft, frame.width),
  };
}
