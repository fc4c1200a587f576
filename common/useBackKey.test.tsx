/*
 * Walks a screen in a native stack from page 1 to page 3 and back, to check that the back key
 * undoes one page at a time and that the swipe stays off until both uses of `useBackKey` have let
 * go.
 */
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
  useBackKey(() => setPage(2), page > 2);
  return <Text onPress={() => setPage(page + 1)}>{`page ${page}`}</Text>;
}

test.each([
  ['a route', {}, true],
  ['a route without the swipe', noSwipe, false],
])('on %s, the swipe is off while going back leads elsewhere', (_, options, swipes) => {
  // Newest first, and `some` stops at the first that handles the press. On page 3 both are
  // special: asked in the other order, the press would jump straight to page 1.
  const keys: (() => boolean)[] = [];
  jest.spyOn(backKey, 'listen').mockImplementation((press) => {
    keys.unshift(press);
    return () => {};
  });
  // `useBackKey` looks up here whether the route goes without the swipe anyway. If so it leaves
  // `gestureEnabled` alone, and the swipe is still off at the end.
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
  expect([maySwipe(), keys.some((press) => press())]).toEqual([swipes, false]);

  fireEvent.press(screen.getByText('page 1'));
  fireEvent.press(screen.getByText('page 2'));
  for (const page of ['page 2', 'page 1']) {
    expect(maySwipe()).toBe(false);
    act(() => void keys.some((press) => press()));
    expect(screen.getByText(page)).toBeTruthy();
  }
  expect(maySwipe()).toBe(swipes);
});
