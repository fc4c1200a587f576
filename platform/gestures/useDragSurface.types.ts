import type { Ref } from 'react';
import type { View, ViewProps } from 'react-native';

/** `distance` is in points, positive downward; `at` is where the mouse is on the view. */
type MouseWheelHandler = (distance: number, at: { x: number; y: number }) => void;

/**
 * Props for a view that follows fingers itself. The places of its touches are then relative to it,
 * and a browser neither scrolls, zooms nor selects there.
 */
export type UseDragSurface = (
  onMouseWheel: MouseWheelHandler,
) => Pick<ViewProps, 'pointerEvents'> & { ref?: Ref<View> };
