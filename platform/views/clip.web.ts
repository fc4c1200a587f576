import type { ViewStyle } from 'react-native';

/** A browser scrolls a "hidden" view to whatever in it gets the focus, and leaves it so. */
export const clip = { overflow: 'clip' } as unknown as ViewStyle;
