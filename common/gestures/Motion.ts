import { Animated, Easing } from 'react-native';
import { useNativeDriver } from '../ui/motion/fadeTo';

const easing = Easing.out(Easing.cubic);

/**
 * How long a thrown view glides, and how far for each point a millisecond of its speed. Together
 * they let the glide start as fast as the finger was.
 */
export const THROW = { duration: 600, reach: 200 } as const;

/** An animated number that a finger can catch on its way. */
export class Motion {
  readonly value: Animated.Value;
  /** The value at which it rests, or will come to rest. */
  target: number;
  private glide = { from: 0, startedAt: 0, duration: 0 };

  constructor(start: number) {
    this.value = new Animated.Value(start);
    this.target = start;
  }

  /** Read off the clock: on a phone the value moves on another thread, which answers too late. */
  get now(): number {
    const { from, startedAt, duration } = this.glide;
    const elapsed = Date.now() - startedAt;
    if (elapsed >= duration) return this.target;
    return from + (this.target - from) * easing(elapsed / duration);
  }

  set(target: number): void {
    this.target = target;
    this.glide.duration = 0;
    this.value.setValue(target);
  }

  glideTo(target: number, duration = 300): void {
    this.glide = { from: this.now, startedAt: Date.now(), duration };
    this.target = target;
    Animated.timing(this.value, {
      toValue: target,
      duration,
      easing,
      useNativeDriver,
    }).start();
  }
}
