/*
 * Shows the round button that opens the favourites drawer, and animates a look's garment being
 * collected into it. The parent calls collect through the ref; that stores where the touch was and
 * starts two values, one for the bounce of the button and one for the flight of the dot. The
 * styles are interpolated from these values, so the motion itself needs no render.
 */
import { observer } from 'mobx-react';
import { type Ref, useImperativeHandle, useState } from 'react';
import {
  Animated,
  Easing,
  type GestureResponderEvent,
  StyleSheet,
  useWindowDimensions,
} from 'react-native';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { useInsets } from '@/common/ui/edges/useInsets';
import { useNativeDriver } from '@/common/ui/motion/fadeTo';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { rootStores } from '@/stores';
import { CountBadge } from '../CountBadge';
import { follow } from '../resultLayout';

export interface LookClosetHandle {
  /** A dot flies from her finger into the button, which bounces. */
  collect(touch: GestureResponderEvent): void;
}

const SIDE = scaleSize(50);
const DOT = 20;

/**
 * The value stays at 1 after a run, so without the reset a second run would show nothing.
 * Resetting also stops a run still under way, so a quick second touch starts afresh.
 */
function play(value: Animated.Value, duration: number) {
  value.setValue(0);
  Animated.timing(value, { toValue: 1, duration, easing: Easing.linear, useNativeDriver }).start();
}

/** Opens the drawer with her favourites. */
export function LookClosetButton({
  ref,
  onPress,
}: {
  ref: Ref<LookClosetHandle>;
  onPress(): void;
}) {
  const insets = useInsets();
  const { height } = useWindowDimensions();
  const left = scaleSize(insets.bottom ? 16 : 8);
  const bottom = scaleSize(16) + insets.bottom;
  const [bounce] = useState(() => new Animated.Value(0));
  const [flight] = useState(() => new Animated.Value(0));
  const [from, setFrom] = useState({ x: 0, y: 0 });

  useImperativeHandle(ref, () => ({
    collect({ nativeEvent: { pageX = 0, pageY = 0 } }) {
      setFrom({ x: pageX - 60, y: pageY });
      play(bounce, 500);
      play(flight, 150);
    },
  }));

  // The dot stays mounted, and is invisible at both 0 and 1. It is at full size after a hundredth
  // of the flight, 1.5 of its 150 ms, and then shrinks to nothing on its way to the middle of the
  // button.
  const presence = follow(flight, [0, 0.01, 1], [0, 1, 0]);
  const flying = [
    { translateX: follow(flight, [0, 1], [from.x, left + (SIDE - DOT) / 2]) },
    { translateY: follow(flight, [0, 1], [from.y, height - bottom - (SIDE + DOT) / 2]) },
    { scale: presence },
  ];
  return (
    <>
      <Touchable aria-label="收藏夹" style={[styles.button, { left, bottom }]} onPress={onPress}>
        <Animated.View style={{ transform: [{ scale: follow(bounce, [0, 0.5, 1], [1, 1.3, 1]) }] }}>
          <AppImage source={require('@/assets/images/styling/closet.svg')} style={styles.picture} />
          <FavoriteCount />
        </Animated.View>
      </Touchable>
      <Animated.View style={[styles.dot, { opacity: presence, transform: flying }]} />
    </>
  );
}

/**
 * The button around it is no observer. Reading the store in here lets a change of the favourites
 * render the badge alone.
 */
const FavoriteCount = observer(() => (
  <CountBadge count={rootStores.recommendServiceStore.favoriteUnits.length} />
));

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIDE / 2,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  picture: { width: 26, height: 24 },
  dot: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    backgroundColor: colors.accent,
    pointerEvents: 'none',
  },
});
