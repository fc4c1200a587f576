import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fontSize, radius } from '../../theme';
import { Text } from './Text';
import { TextInput } from './TextInput';

interface Props {
  maxLength: number;
  placeholder: string;
  /** Read once. The box keeps its own text, so that typing redraws nothing else. */
  defaultValue?: string;
  onChangeText(text: string): void;
  height?: number;
  /** One line without a counter, for as long as it is empty and not in use. */
  startsSmall?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A grey box for several lines, with the count of what she has typed. */
export function CountedTextInput({ maxLength, placeholder, height = 138, ...props }: Props) {
  const [text, setText] = useState(props.defaultValue ?? '');
  const [isFocused, setIsFocused] = useState(false);
  const isOpen = !props.startsSmall || isFocused || !!text;

  return (
    <View style={[styles.box, { height: isOpen ? height : 44 }, props.style]}>
      <TextInput
        multiline
        autoCorrect={false}
        maxLength={maxLength}
        placeholder={placeholder}
        placeholderTextColor="#b5b5b5"
        value={text}
        style={styles.input}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        onChangeText={(typed) => {
          setText(typed);
          props.onChangeText(typed);
        }}
      />
      {isOpen && (
        <Text style={styles.counter}>
          {text.length}/{maxLength}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 12, borderRadius: radius.medium, backgroundColor: colors.wash },
  input: {
    flex: 1,
    padding: 0,
    // iOS gives a field of several lines a top padding of its own.
    paddingTop: 0,
    fontSize: 13,
    lineHeight: 20,
    textAlignVertical: 'top',
    color: colors.text,
  },
  counter: { fontSize: fontSize.small, textAlign: 'right', color: colors.textFaint },
});
