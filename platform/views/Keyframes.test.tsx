/*
 * Checks that `Keyframes` starts from a fresh value when `loop` is switched on after a finished
 * run.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { Keyframes } from './Keyframes';

/**
 * Shared by both renders: a new track object would itself bring a new value and hide the effect of
 * `loop`.
 */
const TURN = { at: [0, 1], rotate: [0, 360] };

test('what turns again after a rest begins anew, as a phone repeats the way that is left', () => {
  const timing = jest.spyOn(Animated, 'timing');
  const moved = () => timing.mock.lastCall?.[0] as Animated.Value & { __getValue(): number };
  render(<Keyframes loop={false} track={TURN} duration={1000} />);
  // Puts the value where a finished run leaves it.
  act(() => moved().setValue(1));
  screen.rerender(<Keyframes loop track={TURN} duration={1000} />);
  expect(moved().__getValue()).toBe(0);
});
