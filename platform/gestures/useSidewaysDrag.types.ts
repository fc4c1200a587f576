import type { Ref } from 'react';
import type { GestureResponderHandlers, View } from 'react-native';

/** Distances count from where the drag began, and are negative to the left. */
interface SidewaysDragHandlers {
  /** Phones alone tell: in a browser nothing else moves meanwhile. */
  onStart?(): void;
  onMove(distance: number): void;
  onEnd(distance: number): void;
}

/** Props for a view that follows drags to the left and right, and leaves taps and scrolls alone. */
export type UseSidewaysDrag = (
  handlers: SidewaysDragHandlers,
) => GestureResponderHandlers & { ref?: Ref<View> };
