import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { stackRouter } from './stackRouter';

const screenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  animation: 'slide_from_right',
  gestureEnabled: true,
};

/** What the main stack and the guide's have in common. */
export const stackDefaults = { screenOptions, UNSTABLE_router: stackRouter };
