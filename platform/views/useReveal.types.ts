import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/**
 * Runs before the view is drawn, also when it has been hidden or has got another size: a browser
 * scrolls no hidden view. A phone remembers the offset by itself.
 */
export type UseReveal = (scrollView: RefObject<ScrollView | null>, onReveal: () => void) => void;
