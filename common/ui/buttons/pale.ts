/** The look of a button that can't be tapped now. */
export const pale = { opacity: 0.4 };

/**
 * For each button with a ground that may turn pale. Android fades ground and label each by itself
 * otherwise, and the label can hardly be read. Set it always: a change of it alone redraws nothing.
 */
export const fadesWhole = { needsOffscreenAlphaCompositing: true };
