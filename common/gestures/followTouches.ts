import type { GestureResponderEvent, ViewProps } from 'react-native';

export interface Point {
  x: number;
  y: number;
}

export interface TouchStep {
  /** The movement since the step before. */
  by: Point;
  /** The middle between the fingers, on the view. */
  at: Point;
  /** By which factor two fingers moved apart since the step before. */
  spread: number;
  fingers: number;
}

/** After `onTouch` comes either `onTap`, or moves and `onRelease`. */
export interface TouchListener {
  onTouch(): void;
  onMove(step: TouchStep): void;
  /** The speed is in points a millisecond. */
  onRelease(speed: Point): void;
  onTap(at: Point): void;
}

/** A shorter movement is still a tap. */
const TAP_REACH = 6;
/** The speed of a release is that of its last moments: a finger that paused throws nothing. */
const SPEED_MS = 100;
const STILL: Point = { x: 0, y: 0 };

/** Props that tell a listener what fingers, or the mouse, do on a view. See `useDragSurface`. */
export function followTouches(listener: TouchListener): ViewProps {
  let origin = STILL;
  let last = { ...STILL, gap: 0, fingers: 0 };
  let trail: (Point & { time: number })[] = [];
  let isTap = true;

  function read({ nativeEvent: { touches } }: GestureResponderEvent) {
    const [first, second = first] = touches;
    if (!first || !second) return last;
    return {
      x: (first.pageX + second.pageX) / 2 - origin.x,
      y: (first.pageY + second.pageY) / 2 - origin.y,
      gap: Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY),
      fingers: touches.length,
    };
  }

  // The middle jumps when a finger comes or goes, which is no movement.
  function recount(event: GestureResponderEvent) {
    const now = read(event);
    if (now.fingers !== last.fingers) trail = [];
    if (now.fingers > 1) isTap = false;
    last = now;
  }

  function speedAt(time: number): Point {
    const from = trail.find((point) => time - point.time <= SPEED_MS);
    if (!from || from.time === time) return STILL;
    return { x: (last.x - from.x) / (time - from.time), y: (last.y - from.y) / (time - from.time) };
  }

  return {
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant(event) {
      const { pageX, pageY, locationX, locationY } = event.nativeEvent;
      origin = { x: pageX - locationX, y: pageY - locationY };
      last = read(event);
      trail = [];
      isTap = true;
      listener.onTouch();
    },
    onResponderStart: recount,
    onResponderEnd: recount,
    onResponderMove(event) {
      const now = read(event);
      const by = { x: now.x - last.x, y: now.y - last.y };
      if (isTap && Math.hypot(by.x, by.y) < TAP_REACH) return;
      const spread = now.gap && last.gap ? now.gap / last.gap : 1;
      isTap = false;
      last = now;
      trail.push({ x: now.x, y: now.y, time: event.nativeEvent.timestamp });
      listener.onMove({ by, at: now, spread, fingers: now.fingers });
    },
    onResponderRelease({ nativeEvent }) {
      if (isTap) listener.onTap(last);
      else listener.onRelease(speedAt(nativeEvent.timestamp));
    },
    onResponderTerminate: () => listener.onRelease(STILL),
  };
}
