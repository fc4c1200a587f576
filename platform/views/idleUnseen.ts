import type { ViewStyle } from 'react-native';

/** For a row of a long list: a browser draws it only when she comes near it. */
export const idleUnseen = (_heightUntilSeen: number): ViewStyle => ({});
