import type { TextStyle } from 'react-native';

/** For a field that is as high as its text. On a phone every `multiline` one is. */
export const growing: TextStyle = {};
