/*
 * Builds the launch guide's stack from a table of routes and their options, on the defaults it
 * shares with the main stack.
 */
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { RouteName } from '@/common/navigation/ScreenProps';
import { useStackDefaults } from './stackDefaults';
import { toScreens } from './toScreens';

/**
 * Created once, outside the component: a new navigator at each drawing would remount its screens.
 */
const Stack = createNativeStackNavigator();

/** The stack starts with the first. */
const guideRoutes: Partial<Record<RouteName, NativeStackNavigationOptions>> = {
  Guide: {},
  WebPage: {},
  AppAuthority: {},
  UserPersona: { gestureEnabled: false, animation: 'none' },
};

/** While the launch guide is unfinished. */
export const GuideStack = () => (
  <Stack.Navigator {...useStackDefaults()}>{toScreens(Stack.Screen, guideRoutes)}</Stack.Navigator>
);
