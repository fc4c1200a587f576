import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { statusBar } from '@/platform/device/statusBar';
import { stackRouter } from './stackRouter';

const screenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  animation: 'slide_from_right',
  gestureEnabled: true,
  // The swipe back begins at the edge. From iOS 26 it would begin anywhere, and take the drags of all
  // that is pulled sideways within a screen.
  fullScreenGestureEnabled: false,
};

/** What the main stack and the guide's have in common. */
export const useStackDefaults = () => ({
  screenOptions: { ...screenOptions, ...statusBar.useScreenOptions() },
  UNSTABLE_router: stackRouter,
});
