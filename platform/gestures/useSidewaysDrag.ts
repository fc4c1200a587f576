/*
 * Claims clearly sideways drags through one `PanResponder`, created once and reading the newest
 * handlers through `latest`.
 */
import { useState } from 'react';
import { PanResponder } from 'react-native';
import { useLatest } from '../useLatest';
import type { UseSidewaysDrag } from './useSidewaysDrag.types';

/** A shorter movement is still a tap. */
const START_DISTANCE = 6;

export const useSidewaysDrag: UseSidewaysDrag = (handlers) => {
  const latest = useLatest(handlers);
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      // A drag by 8 across and 3 down is claimed; 8 across and 8 down is not.
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) =>
        Math.abs(dx) > Math.max(START_DISTANCE, Math.abs(dy)),
      // Refusing keeps a surrounding scroll view from taking over mid-drag.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => latest.current.onStart?.(),
      onPanResponderMove: (_event, { dx }) => latest.current.onMove(dx),
      onPanResponderRelease: (_event, { dx }) => latest.current.onEnd(dx),
      // A drag that is broken off still ends with its distance.
      onPanResponderTerminate: (_event, { dx }) => latest.current.onEnd(dx),
    }),
  );
  return panHandlers;
};
