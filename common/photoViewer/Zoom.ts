import clamp from 'lodash/clamp';
import type { Point } from '../gestures/followTouches';
import { Motion, THROW } from '../gestures/Motion';
import { resistBeyond } from '../gestures/resistBeyond';

export interface Size {
  width: number;
  height: number;
}

const MAX_SCALE = 4;
const DOUBLE_TAP_SCALE = 2.5;

/** The largest box of this shape that fits the frame. */
export function fitInto(frame: Size, aspectRatio?: number): Size {
  if (!aspectRatio) return frame;
  const width = Math.min(frame.width, frame.height * aspectRatio);
  return { width, height: width / aspectRatio };
}

/** How large one page is drawn, and how far its middle is from the middle of its frame. */
export class Zoom {
  readonly scale = new Motion(1);
  readonly x = new Motion(0);
  readonly y = new Motion(0);
  /** Width over height of what is to be seen, once known: only that much can be panned over. */
  aspectRatio?: number;

  constructor(private readonly frame: Size) {}

  get isZoomed(): boolean {
    return this.scale.target > 1.01;
  }

  /** Stops a glide where it is. */
  hold(): void {
    for (const motion of [this.scale, this.x, this.y]) motion.set(motion.now);
  }

  /** Moves to a place, as far as the picture reaches. Returns what is left of the sideways way. */
  panTo(place: Point): number {
    const reach = this.reachAt(this.scale.target);
    this.x.set(clamp(place.x, -reach.x, reach.x));
    if (reach.y) this.y.set(resistBeyond(place.y, -reach.y, reach.y));
    return place.x - this.x.target;
  }

  /** Keeps the spot between the fingers under them, also a little past the limits. */
  pinch(spread: number, at: Point, by: Point): void {
    const wanted = this.scale.target * spread;
    const isWithin = wanted >= 1 && wanted <= MAX_SCALE;
    const scale = isWithin ? wanted : this.scale.target * spread ** 0.4;
    const place = this.placeAt(scale, { x: at.x - by.x, y: at.y - by.y });
    this.scale.set(scale);
    this.x.set(place.x + by.x);
    this.y.set(place.y + by.y);
  }

  /** Glides to the nearest allowed scale and place, around a spot of the frame. */
  zoomTo(wanted: number, around: Point, duration?: number): void {
    const scale = clamp(wanted, 1, MAX_SCALE);
    this.glideTo(scale, this.placeAt(scale, around), duration);
  }

  toggle(around: Point): void {
    this.zoomTo(this.isZoomed ? 1 : DOUBLE_TAP_SCALE, around);
  }

  throw(speed: Point): void {
    const place = {
      x: this.x.target + speed.x * THROW.reach,
      y: this.y.target + speed.y * THROW.reach,
    };
    const scale = clamp(this.scale.target, 1, MAX_SCALE);
    this.glideTo(scale, place, speed.x || speed.y ? THROW.duration : undefined);
  }

  reset(): void {
    this.glideTo(1, { x: 0, y: 0 });
  }

  private glideTo(scale: number, place: Point, duration?: number): void {
    const reach = this.reachAt(scale);
    this.scale.glideTo(scale, duration);
    this.x.glideTo(clamp(place.x, -reach.x, reach.x), duration);
    this.y.glideTo(clamp(place.y, -reach.y, reach.y), duration);
  }

  /** The place at which a spot of the frame shows the same detail at another scale. */
  private placeAt(scale: number, spot: Point): Point {
    const growth = scale / this.scale.target;
    const x = spot.x - this.frame.width / 2;
    const y = spot.y - this.frame.height / 2;
    return { x: x - (x - this.x.target) * growth, y: y - (y - this.y.target) * growth };
  }

  private reachAt(scale: number): Point {
    const picture = fitInto(this.frame, this.aspectRatio);
    return {
      x: Math.max(0, (picture.width * scale - this.frame.width) / 2),
      y: Math.max(0, (picture.height * scale - this.frame.height) / 2),
    };
  }
}
