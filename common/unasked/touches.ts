let count = 0;
const note = () => {
  count += 1;
};

/** Grows with each touch, wherever it is. */
export const countTouches = () => count;

/** For the view around the whole app. */
export const touchWatch = {
  onTouchStartCapture: note,
  onTouchEndCapture: note,
  onTouchCancelCapture: note,
};
