import type { TextStyle } from 'react-native';
import { colors, fontSize } from '@/common/theme';

/** A text field without the frames that Android and a browser would draw. */
export const fieldStyle = {
  padding: 0,
  fontSize: fontSize.body,
  color: colors.text,
  outlineStyle: 'solid',
  outlineWidth: 0,
} as const satisfies TextStyle;

export const PLACEHOLDER_COLOR = '#bbb';
