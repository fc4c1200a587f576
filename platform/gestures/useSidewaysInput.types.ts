import type { RefObject } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

interface Options {
  /** How far an arrow key moves it. */
  step: number;
  isEnabled: boolean;
  /** She moves the view herself, by whatever means. Never called for a `scrollTo`. */
  onMove(): void;
}

/** Props for a horizontal scroll view. In a browser, mouse, wheel and arrow keys move it too. */
export type UseSidewaysInput = (
  scrollView: RefObject<ScrollView | null>,
  options: Options,
) => Pick<ScrollViewProps, 'scrollEnabled' | 'onScrollBeginDrag'>;
