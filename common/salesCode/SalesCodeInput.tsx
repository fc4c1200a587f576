import { type ComponentRef, useEffect, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '../theme';
import { scaleSize } from '../ui/scaleSize';
import { TextInput } from '../ui/text/TextInput';

const CODE_LENGTH = 6;
/** The screen or the dialog has come to rest by then. */
const FOCUS_AFTER_MS = 300;

interface Props extends Pick<TextInputProps, 'clearButtonMode'> {
  /** Only the first text: the field doesn't follow later changes. */
  value?: string | null;
  defaultValue?: string | null;
  onChange?(text: string): void;
  autoFocus?: boolean;
  isShowPlaceHolder?: boolean;
  /** Added to the standard look. */
  inputStyle?: StyleProp<TextStyle>;
  /** Replaces the standard look. */
  textInputStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

const getCorrectText = (text: unknown) =>
  typeof text === 'string' ? text.replace(/[^A-Za-z0-9]/g, '').slice(0, CODE_LENGTH) : '';

/** The field for a sales code: six letters or digits. */
export function SalesCodeInput({
  value,
  defaultValue,
  onChange,
  autoFocus,
  isShowPlaceHolder,
  clearButtonMode = 'while-editing',
  inputStyle,
  textInputStyle,
  containerStyle,
}: Props) {
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const [text, setText] = useState(value || defaultValue || '');

  useEffect(() => {
    if (!autoFocus) return;
    const timer = setTimeout(() => input.current?.focus(), FOCUS_AFTER_MS);
    return () => clearTimeout(timer);
  }, [autoFocus]);

  const change = (typed: string) => {
    const code = getCorrectText(typed);
    // A Chinese keyboard puts blanks between the letters that it composes, and would double them all
    // if they were taken away meanwhile.
    setText(/^\w*$/.test(typed) ? code : typed);
    onChange?.(code);
  };

  return (
    <View style={[styles.row, containerStyle]}>
      {/* No `maxLength`: it would cut a pasted code before its blanks and signs are gone. */}
      <TextInput
        ref={input}
        aria-label="推荐码"
        value={text}
        autoCapitalize="none"
        autoCorrect={false}
        placeholder={isShowPlaceHolder ? '请输入推荐码' : undefined}
        placeholderTextColor="#ccc"
        clearButtonMode={clearButtonMode}
        underlineColorAndroid="transparent"
        style={textInputStyle ?? [styles.input, inputStyle]}
        onChangeText={change}
        onBlur={() => setText(getCorrectText)}
      />
    </View>
  );
}

SalesCodeInput.maxLength = CODE_LENGTH;
SalesCodeInput.getCorrectText = getCorrectText;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  input: {
    width: scaleSize(295),
    height: 50,
    paddingHorizontal: 16,
    fontSize: 15,
    color: colors.text,
    backgroundColor: colors.wash,
  },
});
