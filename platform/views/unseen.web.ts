import type { ViewStyle } from 'react-native';

/** Out of the keyboard's reach, yet with its size and its scroll position. */
export const unseen = { visibility: 'hidden' } as ViewStyle;
