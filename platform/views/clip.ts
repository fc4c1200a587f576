import type { ViewStyle } from 'react-native';

/** For a view whose content slides in from beyond its edges. */
export const clip: ViewStyle = { overflow: 'hidden' };
