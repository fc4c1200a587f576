/*
 * Draws a title bar whose opacity follows the page's scroll position, and a back button that
 * doesn't fade. The caller owns `scrollY` and must feed it from its scroll view; here it is just
 * mapped to an opacity.
 */
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { colors } from '@/common/theme';
import { BarButtonItem } from '@/common/ui/buttons/BarButtonItem';
import { useInsets } from '@/common/ui/edges/useInsets';
import { NavigationBar } from '@/common/ui/NavigationBar';
import { scaleSize } from '@/common/ui/scaleSize';

interface Props {
  title: string;
  scrollY: Animated.Value;
  onBack(): void;
}

/** Lies over the page, and appears as the banner scrolls away. The back button is always there. */
export function FadingHeader({ title, scrollY, onBack }: Props) {
  const { top } = useInsets();
  const end = (scaleSize(200) * useWindowDimensions().width) / 750;
  // With an `end` of 100, the bar is invisible up to 75, half visible at 87.5 and full from 100.
  // Clamping holds it at 0 or 1 outside that range.
  const opacity = scrollY.interpolate({
    inputRange: [(end * 3) / 4, end],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });

  // The button is a sibling of the bar, as a child would fade along with it. The bar lets touches
  // through, so it doesn't block the banner while invisible.
  return (
    <>
      <Animated.View style={[styles.bar, { paddingTop: top, opacity }]}>
        <NavigationBar title={title} hasBottomLine={false} pointerEvents="none" />
      </Animated.View>
      <BarButtonItem buttonType="back" style={[styles.back, { top }]} onPress={onBack} />
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: colors.white,
    pointerEvents: 'none',
  },
  back: { position: 'absolute', left: 0, zIndex: 3 },
});
