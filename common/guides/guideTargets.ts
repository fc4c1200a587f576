import isEqual from 'lodash/isEqual';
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

/** What a target can be seen in. */
type Room = 'app' | 'cart' | 'product page' | 'purchase page';

/** Of those that scroll: the part of the screen that no bar or button covers. */
const ROOMS: Partial<Record<GuideTarget, Room>> = {
  'empty slot': 'cart',
  'cart raz switch': 'cart',
  'product sizes': 'product page',
  'garments to buy': 'purchase page',
};

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

type Measured = Pick<View, 'measureInWindow'> & { isConnected?: boolean };

/** A screen may still be sliding in, and its pictures coming. */
const MEASURE_EVERY_MS = 100;

/** The newest last: a covered screen keeps its views. */
const views = new Map<GuideTarget | Room, Measured[]>();
const find = (name: GuideTarget | Room) => views.get(name)?.at(-1);
const keep = (name: GuideTarget | Room, isKept: (view: Measured) => boolean) =>
  views.set(name, views.get(name)?.filter(isKept) ?? []);

/** `<View {...guideTarget('cart order')}>` */
export const guideTarget = memoize((name: GuideTarget | Room) => ({
  collapsable: false,
  ref(view: Measured | null) {
    if (view) views.set(name, [...(views.get(name) ?? []), view]);
    // The toolkit's browser side forgets what this returns, and says null just before a view goes.
    else queueMicrotask(() => keep(name, ({ isConnected }) => !!isConnected));
    return () => {
      keep(name, (other) => other !== view);
    };
  },
}));

/** Whether all of it is there. A step without targets explains itself. */
export const isThere = (names: readonly GuideTarget[]) => names.every(find);

const measure = (view: Measured) =>
  new Promise<Frame>((resolve) =>
    view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })),
  );

/** Layouts end on fractions of a pixel. */
const SLACK = 1;

const holds = (room: Frame, { x, y, width, height }: Frame) =>
  height > 0 &&
  x >= room.x - SLACK &&
  y >= room.y - SLACK &&
  x + width <= room.x + room.width + SLACK &&
  y + height <= room.y + room.height + SLACK;

/** Where each of these stands that can be seen whole. */
async function measureSeen(names: readonly GuideTarget[]): Promise<Frame[]> {
  const frames = await Promise.all(
    names.map(async (name) => {
      const [view, room] = [find(name), find(ROOMS[name] ?? 'app')];
      if (!view || !room) return [];
      const [frame, around] = await Promise.all([measure(view), measure(room)]);
      return holds(around, frame) ? [frame] : [];
    }),
  );
  return frames.flat();
}

/** Where these stand, or null unless all of them can be seen whole. */
export async function measureWhole(names: readonly GuideTarget[]): Promise<Frame[] | null> {
  const seen = await measureSeen(names);
  return seen.length === names.length ? seen : null;
}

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

export interface Explained {
  /** They stay bright. */
  targets: readonly GuideTarget[];
  /** So do these, where they can be seen. */
  whereSeen?: readonly GuideTarget[];
  /** What the note leaves free, if that is more. */
  around?: readonly GuideTarget[];
}

/**
 * A step with the places that it needs in the layer, from the top down. The last step stays until the
 * next has been measured: between them the screen would be dark without a word.
 */
export function usePlaced<Step extends Explained>(layer: RefObject<View | null>, step: Step) {
  const [placed, setPlaced] = useState<{ step: Step; lights: Frame[]; free: Frame | null }>();

  useEffect(() => {
    let isWanted = true;
    async function follow() {
      if (!layer.current) return;
      const room = await measure(layer.current);
      const measureAll = (names: readonly GuideTarget[]) =>
        Promise.all(names.flatMap((name) => find(name) ?? []).map(measure));
      const [targets, seen, around] = await Promise.all([
        measureAll(step.targets),
        measureSeen(step.whereSeen ?? []),
        measureAll(step.around ?? []),
      ]);
      if (!isWanted) return;
      const bright = [...targets, ...seen].sort((one, other) => one.y - other.y);
      const lights = bright.flatMap((frame) => enclose([frame], room) ?? []);
      const next = { step, lights, free: enclose(step.around ? around : bright, room) };
      setPlaced((last) => (isEqual(last, next) ? last : next));
    }
    follow();
    const timer = setInterval(follow, MEASURE_EVERY_MS);
    return () => {
      isWanted = false;
      clearInterval(timer);
    };
  }, [layer, step]);

  return placed;
}
