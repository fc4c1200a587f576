/*
 * Plays a quote in three steps and calls onComplete when the time has run out. A single linear
 * value counts the elapsed milliseconds, and during cuts from it a 0 to 1 stretch for the title,
 * the line and the name in turn. The name stands complete at 1800, which leaves 500 ms before the
 * end.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { useNativeDriver } from '@/common/ui/motion/fadeTo';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import { afterInteractions } from '@/platform/device/afterInteractions';

const LENGTH_MS = 2300;

export interface Quote {
  /** Two lines. */
  title: string;
  name: string;
}

export function PersonaQuoteView({ title, name, onComplete }: Quote & { onComplete(): void }) {
  const [time] = useState(() => new Animated.Value(0));
  // Lets the caller pass a new function on each render without restarting the effect.
  const complete = useEffectEvent(onComplete);

  useEffect(() => {
    const play = Animated.timing(time, {
      toValue: LENGTH_MS,
      duration: LENGTH_MS,
      easing: Easing.linear,
      useNativeDriver,
    });
    // Stopping ends the animation with finished false, so an unmounted quote doesn't call
    // complete; cancel covers the wait before play has started.
    const cancel = afterInteractions(() => play.start(({ finished }) => finished && complete()));
    return () => {
      cancel();
      play.stop();
    };
  }, [time]);

  // during(600, 1100) is 0 until 600, 0.5 at 850 and 1 from 1100 on. Without the clamp it would
  // run on past 1.
  const during = (...inputRange: [fromMs: number, toMs: number]) =>
    time.interpolate({ inputRange, outputRange: [0, 1], extrapolate: 'clamp' });

  return (
    <View style={styles.column}>
      <Animated.View style={{ opacity: during(0, 300) }}>
        <AppImage
          source={require('@/assets/images/onboarding/quotation_mark.svg')}
          style={styles.mark}
        />
        <Text style={styles.quote}>{title}</Text>
      </Animated.View>
      <Animated.View style={[styles.line, { transform: [{ scaleY: during(600, 1100) }] }]} />
      <Animated.View style={{ opacity: during(1300, 1800) }}>
        <Text style={styles.name}>{name}</Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { position: 'absolute', top: 110, left: 0, right: 0, alignItems: 'center', gap: 28 },
  mark: { position: 'absolute', left: -24, top: -20, width: 30, height: 24 },
  quote: {
    fontSize: 22,
    lineHeight: 38,
    fontWeight: '700',
    letterSpacing: 1,
    color: colors.text,
    textAlign: 'center',
  },
  line: { width: 1, height: 135, backgroundColor: '#d8d8d8', transformOrigin: 'top' },
  name: { fontSize: fontSize.body, color: colors.textSoft },
});
