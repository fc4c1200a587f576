/*
 * Runs one full count on a fake clock, and checks the label and the number of presses that got
 * through.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CountDownButton } from './CountDownButton';

jest.useFakeTimers();

test('it counts from the full time, and takes a press again a second after the end', () => {
  const onPress = jest.fn(() => true);
  const label = (seconds: number) => (seconds > 0 ? `${seconds}秒` : '');
  render(<CountDownButton time={60} text="发送" onPress={onPress} onChange={label} />);
  fireEvent.press(screen.getByText('发送'));

  // Each row advances the clock, presses, and gives the total so far. The count lasts 60.999
  // seconds: after 60 the label is back but the press is ignored, after 61 it is taken.
  for (const [seconds, text, presses] of [
    [0, '60秒', 1],
    [59, '1秒', 1],
    [1, '发送', 1],
    [1, '发送', 2],
  ] as const) {
    act(() => jest.advanceTimersByTime(seconds * 1000));
    fireEvent.press(screen.getByText(text));
    expect(onPress).toHaveBeenCalledTimes(presses);
  }
  expect(screen.getByText('60秒')).toBeTruthy();
});
