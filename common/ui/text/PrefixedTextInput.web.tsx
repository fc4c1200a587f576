/*
 * Shows one string twice: on a coloured layer that ignores the pointer, and in a field above it
 * whose transparent text takes the typing. Both get the caller's style, so that their lines break
 * alike. The field's scroll position moves the layer along.
 */
import { useState } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import type { PrefixedTextInputProps } from './PrefixedTextInput.types';
import { Text } from './Text';
import { TextInput } from './TextInput';

/** A browser's box has one colour: the text shows on a layer under it, and its own is clear. */
export function PrefixedTextInput({ prefix, prefixColor, text, ...props }: PrefixedTextInputProps) {
  const [scrollTop, setScrollTop] = useState(0);
  // Read from the caller's style, because the caret would otherwise become as transparent as the
  // text.
  const caretColor = StyleSheet.flatten(props.style)?.color;
  // A scrollbar could narrow the field alone, and its lines would then break elsewhere than the
  // layer's.
  const clear = { color: 'transparent', caretColor, scrollbarWidth: 'none' } as TextStyle;

  return (
    <View style={styles.box}>
      <Text aria-hidden style={[props.style, styles.layer, { top: -scrollTop }]}>
        <Text style={{ color: prefixColor }}>{prefix}</Text>
        {text}
      </Text>
      <TextInput
        {...props}
        multiline
        value={prefix + text}
        style={[props.style, styles.input, clear]}
        onScroll={({ target }) => setScrollTop((target as unknown as HTMLElement).scrollTop)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, overflow: 'hidden' },
  layer: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  input: { flex: 1, padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
});
