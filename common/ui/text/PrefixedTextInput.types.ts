import type { TextInputProps } from 'react-native';

/** `onChangeText` gets the whole text, with whatever is left of the prefix. */
export interface PrefixedTextInputProps extends Omit<TextInputProps, 'value' | 'children'> {
  prefix: string;
  prefixColor: string;
  /** What follows the prefix. */
  text: string;
}
