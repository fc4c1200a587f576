import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** Lets the mouse drag a paged scroll view as a finger does. `onHold` tells while it does. */
export type UseMousePaging = (
  scrollView: RefObject<ScrollView | null>,
  onHold: (isHeld: boolean) => void,
  /** For pages that are narrower than the view. */
  pageWidth?: number,
) => void;
