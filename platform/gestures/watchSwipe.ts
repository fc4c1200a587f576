import { watchPull } from './watchPull';

/** 1 is on to the next page, -1 back to the previous one. */
export type Turn = -1 | 0 | 1;

interface SwipeHandlers {
  canStart(event: MouseEvent | TouchEvent): boolean;
  onStart?(): void;
  /** The distance is negative to the left. */
  onMove(distance: number): void;
  onEnd(turn: Turn): void;
}

/** A slow drag turns the page after this share of its width. */
const TURNING_SHARE = 1 / 3;
const FLICK = { distance: 30, ms: 300 };

/** Follows swipes over a page element that shows one page at a time. Returns the remover. */
export function watchSwipe(element: HTMLElement, handlers: SwipeHandlers) {
  const { canStart, onStart, onMove, onEnd } = handlers;
  let startedAt = 0;

  return watchPull(element, {
    isSideways: true,
    canStart(event) {
      startedAt = Date.now();
      return canStart(event);
    },
    onStart,
    onMove,
    onEnd(distance) {
      const isFlick = Date.now() - startedAt < FLICK.ms;
      const needed = isFlick ? FLICK.distance : element.clientWidth * TURNING_SHARE;
      if (Math.abs(distance) < needed) onEnd(0);
      else onEnd(distance < 0 ? 1 : -1);
    },
  });
}
