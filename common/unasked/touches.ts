import type { GestureResponderEvent } from 'react-native';

/** Android tells no more of a finger once it scrolls. By then most lists rest again. */
const SCROLL_MS = 2000;

let count = 0;
let isHeld = false;
let scrollsUntil = 0;

type Touch = Pick<GestureResponderEvent, 'nativeEvent'>;

function note({ nativeEvent }: Touch) {
  count += 1;
  isHeld = nativeEvent.touches.length > 0;
}

/** Grows with each touch, wherever it is. */
export const countTouches = () => count;

/** A finger lies on the screen, or has just set it in motion. */
export const isTouched = () => isHeld || Date.now() < scrollsUntil;

/** For the view around the whole app. */
export const touchWatch = {
  onTouchStartCapture: note,
  onTouchEndCapture: note,
  onTouchCancelCapture(touch: Touch) {
    note(touch);
    scrollsUntil = Date.now() + SCROLL_MS;
  },
};
