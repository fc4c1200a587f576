import { StyleSheet } from 'react-native';
import type { PrefixedTextInputProps } from './PrefixedTextInput.types';
import { Text } from './Text';
import { TextInput } from './TextInput';

/** A box for several lines that fills its parent, and whose text begins in another colour. */
export function PrefixedTextInput({ prefix, prefixColor, text, ...props }: PrefixedTextInputProps) {
  return (
    <TextInput {...props} multiline style={[styles.input, props.style]}>
      <Text style={props.style}>
        <Text style={{ color: prefixColor }}>{prefix}</Text>
        {text}
      </Text>
    </TextInput>
  );
}

const styles = StyleSheet.create({
  input: { flex: 1, padding: 0, paddingTop: 0, textAlignVertical: 'top' },
});
