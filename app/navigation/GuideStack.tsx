import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { guideRoutes } from './guideRoutes';
import { stackRouter } from './stackRouter';
import { toScreens } from './toScreens';

const Stack = createStackNavigator();

// In a browser a card without `flex` grows with its content instead of scrolling it.
const defaults: StackNavigationOptions = { headerShown: false, cardStyle: { flex: 1 } };

export default function GuideStack() {
  return (
    <Stack.Navigator screenOptions={defaults} UNSTABLE_router={stackRouter}>
      {toScreens<StackNavigationOptions>(Stack.Screen, guideRoutes)}
    </Stack.Navigator>
  );
}
