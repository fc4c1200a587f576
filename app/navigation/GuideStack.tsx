import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { RouteName } from '@/common/navigation/ScreenProps';
import { stackRouter } from './stackRouter';
import { toScreens } from './toScreens';

const Stack = createStackNavigator();

// In a browser a card without `flex` grows with its content instead of scrolling it.
const defaults: StackNavigationOptions = { headerShown: false, cardStyle: { flex: 1 } };

const atOnce = { animation: 'timing', config: { duration: 0 } } as const;

/** The stack starts with the first. */
const guideRoutes: Partial<Record<RouteName, StackNavigationOptions>> = {
  Guide: {},
  WebPage: {},
  AppAuthority: {},
  UserPersona: { gestureEnabled: false, transitionSpec: { open: atOnce, close: atOnce } },
};

export default function GuideStack() {
  return (
    <Stack.Navigator screenOptions={defaults} UNSTABLE_router={stackRouter}>
      {toScreens(Stack.Screen, guideRoutes)}
    </Stack.Navigator>
  );
}
