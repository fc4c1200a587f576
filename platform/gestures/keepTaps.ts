import { type GestureResponderEvent, Platform } from 'react-native';

/** A scroll or a change of the selection, which may claim the touch under way. */
type Claim = GestureResponderEvent & { touchHistory: { numberActiveTouches: number } };

/** What the fingers on the screen came down on. */
let touched: Claim['target'][] = [];

/**
 * For the view around the whole app. An iPhone's toolkit gives a touch to whatever scrolls or is typed
 * into, also when a banner turns by itself or no finger is there: a tap elsewhere is then lost.
 */
export const keepTaps = Platform.select({
  ios: {
    onStartShouldSetResponderCapture({ target, nativeEvent }: GestureResponderEvent) {
      touched = nativeEvent.touches.length > 1 ? [...touched, target] : [target];
      return false;
    },
    onScrollShouldSetResponderCapture(scroll: Claim) {
      // Where a view was that has gone, nobody knows: a list may have dropped the row that she holds.
      const isHers =
        scroll.touchHistory.numberActiveTouches > 0 &&
        touched.some((view) => !view.isConnected || scroll.target.contains(view));
      if (!isHers) scroll.stopPropagation();
      return false;
    },
    onSelectionChangeShouldSetResponderCapture(typing: Claim) {
      if (typing.touchHistory.numberActiveTouches === 0) typing.stopPropagation();
      return false;
    },
  },
  default: {},
});
