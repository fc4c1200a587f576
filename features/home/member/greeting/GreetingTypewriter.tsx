/*
 * Shows the greeting line and types out the first text that isn't empty. The line is first drawn
 * transparent to learn its width, then wrapped in Typing, which uncovers it step by step. A
 * different text later is drawn plainly. Scrolling fades the whole line out.
 */
import range from 'lodash/range';
import { type ReactNode, useMemo, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Text } from '@/common/ui/text/Text';
import { device } from '@/platform/device/device';
import { Keyframes } from '@/platform/views/Keyframes';
import { useScrollEffect } from '../../feed/feedHooks';

const KEYSTROKE_MS = 200;

/** By then the rows that pass under the header have come to it. */
const GONE_AT = 16;

/** Shows its first text letter by letter, and any later one at once. */
export function GreetingTypewriter({ text }: { text: string }) {
  const [firstText, setFirstText] = useState(text);
  const [width, setWidth] = useState(0);
  const opacity = useScrollEffect([1, 0], [0, GONE_AT]);
  // The greeting is usually still empty on mount. Setting state while drawing makes React draw
  // again at once, and the check on firstText ends it after one round.
  if (!firstText && text) setFirstText(text);

  // Only the first width above zero is kept, so the layout of an empty line doesn't count. Until
  // then the line is transparent, else the full text would flash up before it is typed.
  const line = (
    <Text
      testID="greeting"
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.75}
      style={[styles.text, !width && styles.unmeasured]}
      onLayout={({ nativeEvent: { layout } }) => !width && layout.width && setWidth(layout.width)}
    >
      {text}
    </Text>
  );
  return (
    <Animated.View style={[styles.line, { opacity }]}>
      {text && text === firstText && width ? (
        <Typing letters={text.length} width={width}>
          {line}
        </Typing>
      ) : (
        line
      )}
    </Animated.View>
  );
}

interface TypingProps {
  letters: number;
  width: number;
  children: ReactNode;
}

/** A window that slides over its resting content, a letter at a time, without a redraw. */
function Typing({ letters, width, children }: TypingProps) {
  // The window moves left by what is still hidden and its content right by as much, so the letters
  // stay put while the window's edge uncovers them. All letters count as equally wide.
  const { opening, resting } = useMemo(() => {
    const steps = range(letters);
    // Every step's end is repeated as the next one's start, which makes the shift jump instead of
    // glide. Two letters give 0, 0.5, 0.5, 1, 1.
    const at = [...steps.flatMap((step) => [step / letters, (step + 1) / letters]), 1];
    // For two letters 2, 2, 1, 1, 0 are hidden; at a width of 20 the shifts are 20, 20, 10, 10, 0.
    // The last letter appears at the very end.
    const hidden = [...steps.flatMap((step) => [letters - step, letters - step]), 0];
    const shifts = hidden.map((count) => (count * width) / letters);
    return {
      opening: { at, translateX: shifts.map((shift) => -shift) },
      resting: { at, translateX: shifts },
    };
  }, [letters, width]);
  // Two letters take 400 ms. Both tracks must share the duration, or the text would wander.
  const shared = { duration: letters * KEYSTROKE_MS };

  return (
    <Keyframes {...shared} track={opening} style={styles.window}>
      <Keyframes {...shared} track={resting}>
        {children}
      </Keyframes>
    </Keyframes>
  );
}

const styles = StyleSheet.create({
  line: { marginTop: 6, alignItems: 'flex-start' },
  window: { overflow: 'hidden' },
  text: {
    fontSize: device.os === 'ios' ? 12 : 10,
    color: 'rgba(255, 255, 255, 0.65)',
  },
  unmeasured: { opacity: 0 },
});
