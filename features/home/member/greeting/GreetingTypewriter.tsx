import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Text } from '@/common/ui/text/Text';
import { device } from '@/platform/device/device';
import { useScrollEffect } from '../../feed/feedHooks';

const KEYSTROKE_MS = 200;

/** Types its first text out, and shows any later one at once. */
export function GreetingTypewriter({ text }: { text: string }) {
  const [firstText, setFirstText] = useState(text);
  const [typed, setTyped] = useState(0);
  const translateY = useScrollEffect([0, -100]);
  if (!firstText && text) setFirstText(text);
  const isTyping = text === firstText && typed < text.length;

  useEffect(() => {
    if (!isTyping) return;
    const timer = setInterval(() => setTyped((count) => count + 1), KEYSTROKE_MS);
    return () => clearInterval(timer);
  }, [isTyping]);

  return (
    <Animated.View style={{ transform: [{ translateY }] }}>
      <Text
        testID="greeting"
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.75}
        style={styles.text}
      >
        {isTyping ? text.slice(0, typed) : text}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  text: {
    marginTop: 6,
    fontSize: device.os === 'ios' ? 12 : 10,
    color: 'rgba(255, 255, 255, 0.65)',
  },
});
