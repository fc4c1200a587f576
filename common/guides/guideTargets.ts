import memoize from 'lodash/memoize';
import { type RefObject, useEffect, useState } from 'react';
import type { View } from 'react-native';

/** What a guide may point at. */
export type GuideTarget =
  | 'empty slot'
  | 'cart closet'
  | 'cart catalogue'
  | 'cart order'
  | 'cart raz switch'
  | 'product sizes'
  | 'product button'
  | 'product code'
  | 'share panel'
  | 'garments to buy'
  | 'tagged photo'
  | 'tagged products'
  | 'next tagged photo'
  | 'liked'
  | 'disliked';

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

type Measured = Pick<View, 'measureInWindow'>;

/** A screen may still be sliding in, and its pictures coming. */
const MEASURE_EVERY_MS = 100;

/** What may lie over a list's upper end. */
const FLOATING_BAR = 100;
const SPACE_BELOW = 12;

const views = new Map<GuideTarget, Measured>();

/** `<View {...guideTarget('cart order')}>` */
export const guideTarget = memoize((name: GuideTarget) => ({
  collapsable: false,
  ref(view: Measured | null) {
    if (view) views.set(name, view);
    return () => {
      if (views.get(name) === view) views.delete(name);
    };
  },
}));

/** Whether there is anything to point at. A step without targets explains itself. */
export const isShown = (names: readonly GuideTarget[]) =>
  names.length === 0 || names.some((name) => views.has(name));

const measure = (view: Measured) =>
  new Promise<Frame>((resolve) =>
    view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })),
  );

/** Around all of them, within the layer. */
function enclose(targets: Frame[], layer: Frame): Frame | null {
  if (targets.length === 0) return null;
  const left = Math.min(...targets.map(({ x }) => x)) - layer.x;
  const top = Math.min(...targets.map(({ y }) => y)) - layer.y;
  const right = Math.max(...targets.map(({ x, width }) => x + width)) - layer.x;
  const bottom = Math.max(...targets.map(({ y, height }) => y + height)) - layer.y;
  return {
    x: left,
    y: top,
    width: Math.min(right, layer.width) - left,
    height: Math.min(bottom, layer.height) - top,
  };
}

/** How much further a list in this box must be scrolled for the target to stand in it whole. */
export async function getWayTo(name: GuideTarget, box: Measured) {
  const view = views.get(name);
  if (!view) return 0;
  const [part, room] = await Promise.all([view, box].map(measure));
  if (!part || !room) return 0;
  const below = part.y + part.height + SPACE_BELOW - room.y - room.height;
  const isCovered = part.y < room.y + FLOATING_BAR;
  return below > 0 || isCovered ? below : 0;
}

/** Where the targets stand in the layer. Null if none of them is on the screen. */
export function useTargetFrame(layer: RefObject<View | null>, names: readonly GuideTarget[]) {
  const [frame, setFrame] = useState<Frame | null>();

  useEffect(() => {
    let isWanted = true;
    async function follow() {
      const targets = names.flatMap((name) => views.get(name) ?? []);
      if (!layer.current) return;
      const [around, ...frames] = await Promise.all([layer.current, ...targets].map(measure));
      if (!isWanted || !around) return;
      const next = enclose(frames, around);
      setFrame((last) => (JSON.stringify(last) === JSON.stringify(next) ? last : next));
    }
    follow();
    const timer = setInterval(follow, MEASURE_EVERY_MS);
    return () => {
      isWanted = false;
      clearInterval(timer);
    };
  }, [layer, names]);

  return frame;
}
