import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { backKey } from '@/platform/device/backKey';
import { noSwipe, route } from './navigation/route';
import { routeTable } from './navigation/routeTable';
import { Text } from './ui/text/Text';
import { useBackKey } from './useBackKey';

const Stack = createNativeStackNavigator();

function Pages() {
  const [page, setPage] = useState(1);
  useBackKey(() => setPage(1), page > 1);
  return <Text onPress={() => setPage(2)}>{`page ${page}`}</Text>;
}

test.each([
  ['a route', {}, true],
  ['a route without the swipe', noSwipe, false],
])('on %s, the swipe is off while going back leads elsewhere', (_, options, swipes) => {
  const listen = jest.spyOn(backKey, 'listen').mockReturnValue(() => {});
  routeTable.Pages = route({ options });
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ gestureEnabled: true }}>
        <Stack.Screen name="Pages" component={Pages} options={options} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const maySwipe = () =>
    screen.root.findAll(({ props }) => 'gestureEnabled' in props)[0]?.props.gestureEnabled;
  const pressBack = listen.mock.lastCall?.[0];
  expect([maySwipe(), pressBack?.()]).toEqual([swipes, false]);

  fireEvent.press(screen.getByText('page 1'));
  expect(maySwipe()).toBe(false);
  act(() => void expect(pressBack?.()).toBe(true));
  expect(screen.getByText('page 1')).toBeTruthy();
  expect(maySwipe()).toBe(swipes);
});
