import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { statusBar } from '@/platform/device/statusBar';

/** For a screen whose colour reaches under the status bar, as long as it does. */
export function useLightStatusBar(isLight = true) {
  useFocusEffect(useCallback(() => (isLight ? statusBar.show('light') : undefined), [isLight]));
}
