import type { ViewStyle } from 'react-native';

/** For a page that lies beyond the edge. On a phone nothing reaches it there. */
export const unseen: ViewStyle = {};
