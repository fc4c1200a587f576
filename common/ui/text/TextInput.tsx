import type { Ref } from 'react';
import { TextInput as PlainTextInput, type TextInputProps } from 'react-native';
import { numberFields } from './numberFields';

interface Props extends TextInputProps {
  ref?: Ref<PlainTextInput>;
  /** The field takes such a number alone, in any spelling. It needs its `value`. */
  number?: keyof typeof numberFields;
}

/** The app's text field: like `Text`, it ignores the system's font scale. */
export function TextInput({ number, onChangeText, ...props }: Props) {
  const { clean, ...ofNumber } = number ? numberFields[number] : { clean: undefined };
  const change = clean && ((text: string) => onChangeText?.(clean(text)));
  return (
    <PlainTextInput
      allowFontScaling={false}
      {...ofNumber}
      {...props}
      onChangeText={change ?? onChangeText}
    />
  );
}
