/*
 * Draws the word mark and the two entry controls of the guide screen over whatever its parent puts
 * behind them. One animated value, started on mount, drives the fade and the rise of both blocks,
 * so they arrive together. A press goes straight to the caller's handler, and the agreement check
 * lives in GuideContainer.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { GradientButton } from '@/common/ui/buttons/GradientButton';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { useInsets } from '@/common/ui/edges/useInsets';
import { springTo } from '@/common/ui/motion/fadeTo';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';

interface Props {
  onEnter(): void;
  onSignIn(): void;
}

/** The word mark and the two ways into the app, which rise into their places. */
export function GuideContent({ onEnter, onSignIn }: Props) {
  const { height } = useWindowDimensions();
  // The buttons take the larger of the bottom inset and space.large, so on a phone with no inset
  // they still keep off the edge.
  const insets = useInsets();
  // Made once in the state's initializer; a new value on a later redraw would put both blocks back
  // at their start, transparent and low.
  const [entry] = useState(() => new Animated.Value(0));
  useEffect(() => springTo(entry, 1), [entry]);

  // At 0 the blocks stand 40 below their places, at 0.5 they stand 20 below. Interpolation runs on
  // beyond its range by default, so 1.05 would lift them 2 too high for a moment.
  const translateY = entry.interpolate({ inputRange: [0, 1], outputRange: [40, 0] });
  const rising = { opacity: entry, transform: [{ translateY }] };

  return (
    <>
      <Animated.View style={[styles.titles, { top: height / 3.7 }, rising]}>
        <AppImage
          source={require('@/assets/images/brand/logo_white.webp')}
          description="米沃衣箱"
          style={styles.logo}
        />
        <Text style={styles.subtitle}>新女性时尚租衣平台</Text>
      </Animated.View>
      <Animated.View
        style={[styles.buttons, { bottom: Math.max(insets.bottom, space.large) }, rising]}
      >
        <GradientButton testID="enterApp" title="开启我的专属衣橱" onPress={onEnter} />
        <Touchable activeOpacity={0.6} style={styles.signIn} onPress={onSignIn}>
          <Text style={styles.signInText}>已有账号，立即登入</Text>
        </Touchable>
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  titles: { position: 'absolute', left: 0, right: 0, alignItems: 'center', gap: 14 },
  logo: { width: 180, height: 60 },
  // The spacing follows the last sign too; the padding keeps the line centred.
  subtitle: { paddingLeft: 5, fontSize: fontSize.body, letterSpacing: 5, color: colors.white },
  buttons: { position: 'absolute', alignSelf: 'center', width: '78%', maxWidth: 400, gap: 6 },
  signIn: { height: 44, alignItems: 'center', justifyContent: 'center' },
  signInText: { fontSize: fontSize.body, letterSpacing: 0.5, color: colors.white },
});
