import type { ReactElement } from 'react';
import type { Animated } from 'react-native';

/** Around a list whose header answers to being pulled beyond the top. */
export interface OverscrollProps {
  /** The list's vertical offset, which is negative during the pull. */
  scrollY: Animated.Value;
  /** A list without a refresh control. */
  children: ReactElement;
}
