import type { StyleProp, TextStyle } from 'react-native';
import { readYuan, type Sum } from '../../yuan';
import { Text } from './Text';

interface Props {
  sum: Sum;
  sign?: string;
  style?: StyleProp<TextStyle>;
  digitsStyle: StyleProp<TextStyle>;
}

/** Large digits after a small sign. Nothing while the sum isn't known. */
export function LargePrice({ sum, sign = '¥', style, digitsStyle }: Props) {
  if (readYuan(sum) === null) return null;
  return (
    <Text style={style}>
      {sign}
      <Text style={digitsStyle}>{sum}</Text>
    </Text>
  );
}
