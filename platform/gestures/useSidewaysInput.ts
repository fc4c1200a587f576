/*
 * Only a drag by hand fires `onScrollBeginDrag`; a `scrollTo` does not.
 */
import type { UseSidewaysInput } from './useSidewaysInput.types';

export const useSidewaysInput: UseSidewaysInput = (_scrollView, { isEnabled, onMove }) => ({
  scrollEnabled: isEnabled,
  onScrollBeginDrag: onMove,
});
