import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { colors } from '../../theme';
import { Text } from '../text/Text';
import { type EndTime, useCountDown } from './useCountDown';

/** Each has at least two digits. */
export type TimeLeft = Record<'day' | 'hours' | 'minutes' | 'seconds', string>;

interface Props {
  time: EndTime;
  /** "MM" shows the minutes alone, "HH" puts the hours before minutes and seconds. */
  type?: 'MM' | 'HH';
  /** Replaces the style of the whole text. */
  style?: StyleProp<TextStyle>;
  /** Of the numbers. */
  fontStyle?: StyleProp<TextStyle>;
  /** Stands before the numbers. */
  extraString?: string;
  /** Stands after the numbers. */
  finishedString?: string;
  /** Draws the time in place of all the above. */
  renderTimeView?: (left: TimeLeft) => ReactNode;
  onEnd?: (() => void) | null;
}

function toTimeLeft(seconds: number): TimeLeft {
  const count = (unit: number, wrapsAt: number) =>
    String(Math.floor(seconds / unit) % wrapsAt).padStart(2, '0');
  return {
    day: count(86_400, 365),
    hours: count(3600, 24),
    minutes: count(60, 60),
    seconds: count(1, 60),
  };
}

export function CountDownTimer({
  time,
  type,
  style,
  fontStyle,
  extraString,
  finishedString,
  renderTimeView,
  onEnd,
}: Props) {
  const left = toTimeLeft(useCountDown(time, onEnd));
  if (renderTimeView) return renderTimeView(left);

  const textStyle = [styles.steady, style ?? styles.text];
  if (type === 'MM') return <Text style={textStyle}>{left.minutes}</Text>;

  const number = (digits: string) => <Text style={fontStyle}>{digits}</Text>;
  return (
    <Text style={textStyle}>
      {extraString}
      {type === 'HH' && <>{number(left.hours)}:</>}
      {number(left.minutes)}:{number(left.seconds)}
      {finishedString}
    </Text>
  );
}

const styles = StyleSheet.create({
  // Digits of one width keep what follows them from trembling.
  steady: { fontVariant: ['tabular-nums'] },
  text: { fontWeight: '700', color: colors.accent },
});
