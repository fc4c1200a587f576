import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { backKey } from '@/platform/device/backKey';
import { useLatest } from '@/platform/useLatest';

/** Hears the back key while this screen is in front. Answering true takes it from the navigator. */
export function useBackKey(handler: () => boolean) {
  const latest = useLatest(handler);
  useFocusEffect(useCallback(() => backKey.listen(() => latest.current()), [latest]));
}
