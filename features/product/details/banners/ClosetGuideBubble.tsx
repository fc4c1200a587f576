/*
 * Draws the guide's bubble and runs its whole showing from one animated value. `time` grows
 * evenly, and `getMotion` derives opacity and height from it. `onClose` is called when the run is
 * complete or the cross is pressed; the parent has to take the bubble away.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { useInsets } from '@/common/ui/edges/useInsets';
import { useNativeDriver } from '@/common/ui/motion/fadeTo';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { useLatest } from '@/platform/useLatest';

/**
 * Both the length of the run and its end value, so `time` reads as milliseconds: 800 to fade in,
 * 8000 for four bobs of 2000 each, 800 to fade out. At 1300 the bubble is halfway up its first
 * bob, at -5.
 */
const SHOWN_MS = 9600;

/** It fades in, bobs four times and fades out. */
const getMotion = (time: Animated.Value) => ({
  opacity: time.interpolate({ inputRange: [0, 800, 8800, SHOWN_MS], outputRange: [0, 1, 1, 0] }),
  transform: [
    {
      translateY: time.interpolate({
        inputRange: [800, 1800, 2800, 3800, 4800, 5800, 6800, 7800, 8800],
        outputRange: [0, -10, 0, -10, 0, -10, 0, -10, 0],
        extrapolate: 'clamp',
      }),
    },
  ],
});

export function ClosetGuideBubble({ text, onClose }: { text: string; onClose(): void }) {
  const { bottom } = useInsets();
  // Made once and kept through redraws. A new value on each draw would start the showing over.
  const [time] = useState(() => new Animated.Value(0));
  const [motion] = useState(() => getMotion(time));
  // The parent passes a new function on each draw. With `onClose` itself among the effect's
  // dependencies, every redraw would stop the run and start it again.
  const close = useLatest(onClose);

  useEffect(() => {
    // The easing must be linear for `time` to match the milliseconds in `getMotion`.
    // `isInteraction: false` keeps these long seconds from holding up work that waits for
    // interactions to end.
    const showing = Animated.timing(time, {
      toValue: SHOWN_MS,
      duration: SHOWN_MS,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver,
    });
    // Stopping calls this too, with `finished` false, so an unmount doesn't report a close.
    showing.start(({ finished }) => finished && close.current());
    return () => showing.stop();
  }, [time, close]);

  return (
    <Animated.View style={[styles.bubble, { bottom: bottom + 40 }, motion]}>
      <AppImage
        source={require('@/assets/images/product/closet_guide.svg')}
        description=""
        style={styles.picture}
      >
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {text}
          </Text>
          <Text style={styles.text}>喜欢就先收藏吧</Text>
        </View>
      </AppImage>
      <Touchable aria-label="关闭" style={styles.close} onPress={onClose} {...touchSlop(10)}>
        <Icon name="close" size={14} color={colors.white} />
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Its foot lies over the closet button, which must stay within reach.
  bubble: { position: 'absolute', left: 13, pointerEvents: 'box-none' },
  picture: { width: 180, height: 124, pointerEvents: 'none' },
  texts: { position: 'absolute', top: 53, left: 25, right: 16, gap: 6 },
  title: { fontSize: fontSize.body, lineHeight: 18, fontWeight: '700', color: colors.white },
  text: { fontSize: fontSize.small, lineHeight: 16, color: colors.white },
  close: { position: 'absolute', top: 41, left: 152 },
});
