/*
 * Tells of a successful payment with a short animation that runs when the badge mounts. Two
 * animated values drive it in turn: `progress` widens the bar, and then `tickScale` makes the icon
 * spring up.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { useNativeDriver } from '@/common/ui/motion/fadeTo';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';

/** A green bar that opens once, and then ticks. */
export function PaymentSuccessBadge({ style }: { style?: StyleProp<ViewStyle> }) {
  // The initialiser keeps one value for the badge's life; a new one at each render would put the
  // bar back to its start.
  const [progress] = useState(() => new Animated.Value(0));
  const [tickScale] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const animation = Animated.sequence([
      Animated.timing(progress, {
        toValue: 1,
        duration: 500,
        easing: Easing.in(Easing.ease),
        useNativeDriver,
      }),
      Animated.spring(tickScale, { toValue: 1, friction: 6, tension: 150, useNativeDriver }),
    ]);
    animation.start();
    // Unmounting midway stops the sequence.
    return () => animation.stop();
  }, [progress, tickScale]);

  // The bar has no width until `progress` passes 0.8, and then opens over the last fifth: 0.9
  // gives a scale of 0.5.
  const scaleX = progress.interpolate({ inputRange: [0, 0.8, 1], outputRange: [0, 0, 1] });
  return (
    <Animated.View role="status" style={[styles.bar, style, { transform: [{ scaleX }] }]}>
      <Animated.View style={{ transform: [{ scale: tickScale }] }}>
        <Icon name="check-circle" color={colors.white} />
      </Animated.View>
      <Text style={styles.words}>{' 支付成功'}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.small,
    backgroundColor: '#3db870',
  },
  words: { fontSize: fontSize.body, color: colors.white },
});
