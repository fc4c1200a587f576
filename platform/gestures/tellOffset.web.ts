import type { TellOffset } from './tellOffset.types';

/** As if it were scrolled to where it stands. */
export const tellOffset: TellOffset = (scroller) => {
  if (scroller instanceof Element) scroller.dispatchEvent(new Event('scroll'));
};
