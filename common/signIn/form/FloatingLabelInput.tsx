/*
 * Draws a text field and floats its placeholder above the text once there is any. The text is the
 * parent's `value` if given, otherwise the field's own state, and typing and clearing both pass
 * through one function that stores the text and tells the parent. Whether the text is empty drives
 * a single animated number, which moves label and input together.
 */
import {
  type ComponentProps,
  type ComponentRef,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { callSafely } from '@/api/failures';
import { colors, fontSize } from '../../theme';
import { Line } from '../../ui/Line';
import { fadeTo } from '../../ui/motion/fadeTo';
import { Text } from '../../ui/text/Text';
import { TextInput } from '../../ui/text/TextInput';

const FLOAT_MS = 230;

/**
 * `clear` acts like typing an empty text, so the parent hears of it. Where the parent supplies
 * `value`, the text goes only when the parent changes that.
 */
export interface FloatingLabelInputHandle {
  focus(): void;
  blur(): void;
  isFocused(): boolean;
  clear(): void;
}

/**
 * The handlers left out here are set by the field itself and offered below in a simpler form,
 * without the native event.
 */
type Passed = Omit<ComponentProps<typeof TextInput>, 'ref' | 'onFocus' | 'onBlur' | 'onChangeText'>;

interface Props extends Passed {
  ref?: Ref<FloatingLabelInputHandle>;
  /**
   * Added to the fixed 15, so 20 gives a padding of 35.
   */
  leftPadding?: number;
  noBorder?: boolean;
  onFocus?(): void;
  onBlur?(): void;
  onChangeTextValue?(text: string): void;
}

/** A text field whose placeholder turns into a small label above what she types. */
export function FloatingLabelInput({
  ref,
  value,
  defaultValue = '',
  leftPadding = 0,
  noBorder,
  onFocus,
  onBlur,
  onChangeTextValue,
  style,
  ...props
}: Props) {
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  // `defaultValue` counts only at the first render.
  const [typed, setTyped] = useState(defaultValue);
  const [isFocused, setIsFocused] = useState(false);
  // An empty `value` still counts as the parent's. Only null or undefined falls back to what was
  // typed.
  const text = value ?? typed;
  const { label, lowered } = useFloating(text !== '');

  // The state is set before the parent is told, so a handler that throws can't lose the text.
  const change = (newText: string) => {
    setTyped(newText);
    callSafely(() => onChangeTextValue?.(newText));
  };
  const changeFocus = (hasFocus: boolean) => {
    setIsFocused(hasFocus);
    callSafely(() => (hasFocus ? onFocus?.() : onBlur?.()));
  };

  // Without a dependency list the handle is rebuilt at each render, which keeps `isFocused` and
  // `clear` from using outdated state or handlers.
  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    isFocused: () => isFocused,
    clear: () => change(''),
  }));

  // The order of the input's props matters: a caller's props may replace the label for screen
  // readers and the colours, but not the text, the style merging or the handlers set after them.
  return (
    <View style={[styles.field, { paddingLeft: 15 + leftPadding }]}>
      {!noBorder && <Line at="bottom" color="#c8c7cc" />}
      <Animated.View aria-hidden style={[styles.labelBox, label]}>
        <Text style={[styles.label, isFocused && styles.focused]}>{props.placeholder}</Text>
      </Animated.View>
      <Animated.View style={lowered}>
        <TextInput
          ref={input}
          aria-label={props.placeholder}
          placeholderTextColor="#8e939a"
          underlineColorAndroid="transparent"
          {...props}
          value={text}
          style={[styles.input, style]}
          onChangeText={change}
          onFocus={() => changeFocus(true)}
          onBlur={() => changeFocus(false)}
        />
      </Animated.View>
    </View>
  );
}

function useFloating(hasText: boolean) {
  // Starts at its final place, so a field that opens with text doesn't animate.
  const [progress] = useState(() => new Animated.Value(hasText ? 1 : 0));
  // What fadeTo returns becomes the cleanup of the effect, so it has to be a function or nothing.
  useEffect(() => fadeTo(progress, hasText ? 1 : 0, FLOAT_MS), [progress, hasText]);

  // Takes the offsets for an empty and a filled field. Halfway, the label has risen from 9 to 7
  // while the input has sunk from 0 to 5.
  const move = (...outputRange: number[]) => [
    { translateY: progress.interpolate({ inputRange: [0, 1], outputRange }) },
  ];
  return {
    label: { opacity: progress, transform: move(9, 5) },
    lowered: { transform: move(0, 10) },
  };
}

const styles = StyleSheet.create({
  field: { height: 45, backgroundColor: colors.white },
  // Takes no room: the input reaches up behind it.
  labelBox: { height: 15, marginBottom: -15, pointerEvents: 'none' },
  label: { fontSize: 10, lineHeight: 15, color: '#b1b1b1' },
  focused: { color: '#1482fe' },
  input: {
    height: 40,
    padding: 0,
    fontSize: fontSize.large,
    color: '#111',
  },
});
