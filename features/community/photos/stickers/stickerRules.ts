import type { Maybe } from '@/stores/records';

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

/** Null when not even the narrowest title has room. */
export function getTitleWidth({ anchor_x, degree }: Placed, photoWidth: number, narrowest: number) {
  const x = anchor_x * photoWidth;
  const room = (degree > 0 ? x : photoWidth - x) - LEAD;
  if (room < narrowest) return null;
  return Math.trunc(room < WIDEST_TITLE ? room - 3 : WIDEST_TITLE);
}

/** The frame crops a photo of another shape. `ratio` is the photo's height over its width. */
export const isInVisibleBand = ({ anchor_x, anchor_y }: Placed, ratio: number) =>
  ratio > 4 / 3 ? Math.abs(anchor_y - 0.5) < 1 / (2 * ratio) : Math.abs(anchor_x - 0.5) < ratio / 2;
