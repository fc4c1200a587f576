import clamp from 'lodash/clamp';
import type { Point, TouchListener, TouchStep } from '../gestures/followTouches';
import { Motion, THROW } from '../gestures/Motion';
import { resistBeyond } from '../gestures/resistBeyond';

export const ROW_HEIGHT = 44;
/** Rows to be seen above the chosen one, and below. */
export const ROWS_AROUND = 2;

/** The wheel as it is drawn at the moment. */
interface DrawnWheel {
  count: number;
  index: number;
  onTurn(index: number): void;
}

/** Turns a wheel by drag, throw, tap and mouse wheel, and always leaves it on a row. */
export class WheelGestures implements TouchListener {
  /** The row in the middle, with its fraction. */
  readonly position: Motion;

  /** Where the finger has taken the wheel, also past its ends. */
  private held = 0;
  private wasSpinning = false;
  private mouseTurn = 0;

  constructor(public wheel: DrawnWheel) {
    this.position = new Motion(wheel.index);
  }

  onTouch(): void {
    this.held = this.position.now;
    this.wasSpinning = Math.abs(this.position.target - this.held) > 0.5;
    this.position.set(this.held);
  }

  onMove({ by }: TouchStep): void {
    this.held -= by.y / ROW_HEIGHT;
    this.position.set(resistBeyond(this.held, 0, this.wheel.count - 1));
  }

  onRelease(speed: Point): void {
    this.turnTo(this.held - (speed.y * THROW.reach) / ROW_HEIGHT);
  }

  /** A tap takes the row under it, unless it was only to stop the wheel. */
  onTap({ y }: Point): void {
    const fromMiddle = y / ROW_HEIGHT - ROWS_AROUND - 0.5;
    this.turnTo(this.held + (this.wasSpinning ? 0 : fromMiddle));
  }

  /** A mouse's notch is one row; a touchpad's small steps add up to one. */
  onMouseWheel(distance: number): void {
    this.mouseTurn += distance;
    if (Math.abs(this.mouseTurn) < ROW_HEIGHT) return;
    this.step(Math.sign(this.mouseTurn));
    this.mouseTurn = 0;
  }

  step(rows: number): void {
    this.turnTo(this.position.target + rows);
  }

  /** The row counts as chosen at once, so confirming needn't wait for the wheel to rest. */
  private turnTo(position: number): void {
    const index = clamp(Math.round(position), 0, this.wheel.count - 1);
    const isFar = Math.abs(index - this.position.now) > ROWS_AROUND;
    this.position.glideTo(index, isFar ? THROW.duration : undefined);
    if (index !== this.wheel.index) this.wheel.onTurn(index);
  }
}
