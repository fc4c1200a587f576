/*
 * Sorts a stream of touch steps into slide, pinch or pull and drives the motions that the views
 * are drawn from. The first move of a touch picks the gesture, later moves feed it, and the
 * release lets it glide to rest, turn the page or close. Taps run beside this on a timer that
 * tells one tap from two. The index kept here decides which page's zoom is at work, and whoever
 * draws the pager must keep `pager` up to date and call `dispose` at the end.
 */
import clamp from 'lodash/clamp';
import type { Point, TouchListener, TouchStep } from '../gestures/followTouches';
import { Motion } from '../gestures/Motion';
import { resistBeyond } from '../gestures/resistBeyond';
import { type Size, Zoom } from './Zoom';

/** The pager as it is drawn at the moment. */
interface Pager {
  count: number;
  scrollEnabled: boolean;
  onPage(index: number): void;
  onClose(): void;
}

type Gesture =
  /** Pans a zoomed picture; what goes past its edge moves the pages. */
  | { kind: 'slide'; place: Point; stripFrom: number }
  | { kind: 'pinch'; at: Point }
  | { kind: 'pull' };

const PAGE_GAP = 16;
const DOUBLE_TAP_MS = 300;
const CLOSING_MS = 180;
const CLOSING_PULL = 100;
const FLICK = { speed: 0.3, distance: 16 };

/** Turns touches into paging, zooming and closing. */
export class PagerGestures implements TouchListener {
  /** How far the row of pages has moved to the left. */
  readonly strip: Motion;
  /** How far the page has been pulled down. */
  readonly pull = new Motion(0);
  readonly opacity = new Motion(1);
  readonly pitch: number;

  /**
   * Filled on first use and kept from then on, so a page that is removed and drawn again gets the
   * same zoom back.
   */
  private readonly zooms: Zoom[] = [];
  private gesture?: Gesture;
  private tapTimer?: ReturnType<typeof setTimeout>;
  private closeTimer?: ReturnType<typeof setTimeout>;
  private followsTap = false;

  constructor(
    private readonly frame: Size,
    private index: number,
    public pager: Pager,
  ) {
    // With a frame 390 wide the pitch is 406, so page 2 rests at 812.
    this.pitch = frame.width + PAGE_GAP;
    this.strip = new Motion(index * this.pitch);
  }

  zoomOf(index: number): Zoom {
    this.zooms[index] ??= new Zoom(this.frame);
    return this.zooms[index];
  }

  jumpTo(index: number): void {
    // After a swipe the new index comes back from the owner while the strip is still gliding.
    // Without this check `set` would cut that glide short.
    if (index === this.index) return;
    this.zoom.reset();
    this.gesture = undefined;
    this.index = index;
    this.strip.set(index * this.pitch);
  }

  onTouch(): void {
    // Must be read before the timer is cleared: a tap still waiting makes this touch the second of
    // a pair, and clearing keeps the first from closing the pager.
    this.followsTap = this.tapTimer !== undefined;
    clearTimeout(this.tapTimer);
    this.tapTimer = undefined;
  }

  onTap(at: Point): void {
    if (this.followsTap) this.zoom.toggle(at);
    else this.tapTimer = setTimeout(() => this.close(), DOUBLE_TAP_MS);
  }

  onMove(step: TouchStep): void {
    if (this.closeTimer) return;
    // A second finger turns a slide or pull into a pinch, but a pinch stays one when a finger
    // lifts.
    if (!this.gesture || (step.fingers > 1 && this.gesture.kind !== 'pinch')) {
      this.gesture = this.begin(step);
    }
    const { gesture } = this;
    if (gesture.kind === 'pull') {
      this.pull.set(Math.max(0, this.pull.now + step.by.y));
    } else if (gesture.kind === 'pinch') {
      gesture.at = step.at;
      this.zoom.pinch(step.spread, step.at, step.by);
    } else {
      // The place runs on past the picture's edge, and the strip takes the rest. With a reach of
      // 100, a place of 130 pans to 100 and moves the strip by 30; on the way back the strip
      // returns first.
      gesture.place = { x: gesture.place.x + step.by.x, y: gesture.place.y + step.by.y };
      const rest = this.zoom.panTo(gesture.place);
      if (!this.pager.scrollEnabled) return;
      const end = (this.pager.count - 1) * this.pitch;
      this.strip.set(resistBeyond(gesture.stripFrom - rest, 0, end));
    }
  }

  onRelease(speed: Point): void {
    const { gesture } = this;
    this.gesture = undefined;
    if (gesture?.kind === 'pinch') this.zoom.zoomTo(this.zoom.scale.target, gesture.at);
    if (gesture?.kind === 'slide') this.endSlide(this.strip.target - gesture.stripFrom, speed);
    if (gesture?.kind === 'pull') this.endPull(this.pull.target, speed.y);
  }

  onMouseWheel(distance: number, at: Point): void {
    // Each 250 of wheel travel doubles or halves the scale: -250 takes 1.5 to 3. Ignored while
    // fingers are at work.
    if (!this.gesture) this.zoom.zoomTo(this.zoom.scale.target * 2 ** (-distance / 250), at, 150);
  }

  /** A late close would take away whatever shows in the pager's place by then. */
  dispose(): void {
    clearTimeout(this.tapTimer);
    clearTimeout(this.closeTimer);
  }

  private get zoom(): Zoom {
    return this.zoomOf(this.index);
  }

  private begin({ by, at, fingers }: TouchStep): Gesture {
    if (fingers > 1) {
      this.zoom.hold();
      this.strip.glideTo(this.index * this.pitch);
      this.pull.glideTo(0);
      return { kind: 'pinch', at };
    }
    if (this.zoom.isZoomed) this.zoom.hold();
    else if (Math.abs(by.y) > Math.abs(by.x)) return { kind: 'pull' };
    // The strip starts from where it is now, not from its target, so a finger can catch a page in
    // the middle of its glide.
    const place = { x: this.zoom.x.target, y: this.zoom.y.target };
    return { kind: 'slide', place, stripFrom: this.strip.now };
  }

  private endSlide(distance: number, speed: Point): void {
    const direction = Math.sign(distance);
    // The strip grows to the left while the finger's speed counts to the right, hence the minus.
    // In a frame 390 wide a slow drag turns past 130; a flick at 0.5 turns after 20, and one back
    // towards the start never does.
    const turns = goesThrough(Math.abs(distance), -speed.x * direction, this.frame.width / 3);
    const index = clamp(this.index + (turns ? direction : 0), 0, this.pager.count - 1);
    this.strip.glideTo(index * this.pitch);
    if (index === this.index) {
      this.zoom.throw(speed);
      return;
    }
    // Comes before the new index is stored, because `zoom` looks up the page by it.
    this.zoom.reset();
    this.index = index;
    this.pager.onPage(index);
  }

  private endPull(distance: number, speed: number): void {
    const closes = goesThrough(distance, speed, CLOSING_PULL);
    this.pull.glideTo(closes ? distance + this.frame.height / 3 : 0);
    if (closes) this.close();
  }

  private close(): void {
    this.opacity.glideTo(0, CLOSING_MS);
    // The first timer stays if closing is asked for twice. While it is set, `onMove` ignores
    // further moves, so the fade ends undisturbed.
    this.closeTimer ??= setTimeout(() => this.pager.onClose(), CLOSING_MS);
  }
}

/** A flick decides by its direction, a slow drag by how far it came. */
function goesThrough(distance: number, speed: number, farEnough: number): boolean {
  if (Math.abs(speed) < FLICK.speed) return distance > farEnough;
  return speed > 0 && distance > FLICK.distance;
}
