import type { Ref } from 'react';
import { TextInput as PlainTextInput, type TextInputProps } from 'react-native';
import { keepCaret } from './keepCaret';
import { changeNumber, type NumberField, type NumberKind, numberFields } from './numberFields';
import { useLengthLimit } from './useLengthLimit';

interface Props extends TextInputProps {
  ref?: Ref<PlainTextInput>;
  /** The field takes such a number alone, in any spelling. It needs its `value`. */
  number?: NumberKind;
}

/** The app's text field: like `Text`, it ignores the system's font scale. */
export function TextInput({ number, ...props }: Props) {
  const limited = useLengthLimit(props);
  if (!number) return <PlainTextInput allowFontScaling={false} {...limited} />;

  const { keyboardType, autoComplete }: NumberField = numberFields[number];
  const { value = '', onChangeText } = props;
  const change = (text: string) => {
    const kept = changeNumber(number, value, text);
    if (kept !== value) onChangeText?.(kept);
  };
  return (
    <PlainTextInput
      allowFontScaling={false}
      keyboardType={keyboardType}
      autoComplete={autoComplete}
      {...props}
      onChange={keepCaret}
      onChangeText={change}
    />
  );
}
