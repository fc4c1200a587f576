import type { GestureResponderEvent } from 'react-native';
import type { GetTapProps } from './tapProps.types';

const ANYWHERE = { top: 100_000, left: 100_000, bottom: 100_000, right: 100_000 };

/** A finger that has gone further, in points, has thought better of it. */
const TAP_REACH = 50;

type Touch = GestureResponderEvent & {
  touchHistory?: {
    touchBank: { [finger: string]: Record<`${'start' | 'current'}Page${'X' | 'Y'}`, number> };
  };
};

function hasSlidAway(touch?: Touch) {
  // A screen reader's tap has no finger.
  const way = touch?.touchHistory?.touchBank[touch.nativeEvent.identifier];
  if (!way) return false;
  return (
    Math.hypot(way.currentPageX - way.startPageX, way.currentPageY - way.startPageY) > TAP_REACH
  );
}

/**
 * The toolkit drops a tap whose finger isn't where the script believes the button to be. It isn't there
 * while a sticky row sticks or a panel slides in. So the finger's own way says whether it was a tap.
 */
export const tapProps: GetTapProps = (onPress) => ({
  pressRetentionOffset: ANYWHERE,
  onPress: (touch) => {
    if (!hasSlidAway(touch)) onPress(touch);
  },
});
