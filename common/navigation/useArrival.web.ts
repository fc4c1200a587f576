import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useLatest } from '@/platform/useLatest';

/** A browser's screens stand there at once, and some open the keyboard only within her tap. */
export function useArrival(listener: () => void) {
  const latest = useLatest(listener);
  useFocusEffect(useCallback(() => latest.current(), [latest]));
}
