import { useMemo } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { AppImage } from '../../ui/pictures/AppImage';

/** Of the distance pulled: what keeps the grown picture at the top of the screen. */
const RISE = 0.45;

interface Props {
  /** The list's vertical offset. */
  scrollY: Animated.Value;
  height: number;
  uri?: string | null;
}

/** Heads a list, and grows into the gap that opens when the list is pulled down. */
export function StretchingBanner({ scrollY, height, uri }: Props) {
  const transform = useMemo(() => {
    const byPull = (atRest: number, atFullHeight: number) =>
      scrollY.interpolate({
        inputRange: [-height, 0],
        outputRange: [atFullHeight, atRest],
        extrapolateRight: 'clamp',
      });
    return [{ scale: byPull(1, 2) }, { translateY: byPull(0, -RISE * height) }];
  }, [scrollY, height]);

  return (
    <Animated.View testID="banner" style={{ height, transform }}>
      {!!uri && <AppImage source={{ uri }} resizeMode="cover" style={styles.picture} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  picture: { flex: 1 },
});
