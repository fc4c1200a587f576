import type { TextStyle } from 'react-native';

/** Else a browser keeps two lines. */
export const growing = { fieldSizing: 'content' } as TextStyle;
