import type { Ref } from 'react';
import { TextInput as PlainTextInput, type TextInputProps } from 'react-native';

/** The app's text field: like `Text`, it ignores the system's font scale. */
export function TextInput(props: TextInputProps & { ref?: Ref<PlainTextInput> }) {
  return <PlainTextInput allowFontScaling={false} {...props} />;
}
