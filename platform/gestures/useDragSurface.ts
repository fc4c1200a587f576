import type { UseDragSurface } from './useDragSurface.types';

// A phone gives a touch's place relative to the child that was hit, so no child may be.
export const useDragSurface: UseDragSurface = () => ({ pointerEvents: 'box-only' });
