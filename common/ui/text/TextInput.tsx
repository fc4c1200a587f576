import type { Ref } from 'react';
import { TextInput as PlainTextInput, StyleSheet, type TextInputProps } from 'react-native';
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
  const style = [styles.frameless, props.style];
  const limited = useLengthLimit(props);
  if (!number) return <PlainTextInput allowFontScaling={false} {...limited} style={style} />;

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
      style={style}
      onChange={keepCaret}
      onChangeText={change}
    />
  );
}

const styles = StyleSheet.create({
  // A browser would frame the field while she types.
  frameless: { outlineStyle: 'solid', outlineWidth: 0 },
});
