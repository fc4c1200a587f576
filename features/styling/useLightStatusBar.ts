import { useFocusEffect } from '@react-navigation/native';
import { statusBar } from '@/platform/device/statusBar';

function lighten() {
  statusBar.setContent('light');
  return () => statusBar.setContent('dark');
}

/** For a screen whose colour reaches under the status bar. */
export const useLightStatusBar = () => useFocusEffect(lighten);
