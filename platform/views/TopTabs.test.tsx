/*
 * Checks that a page isn't built before its tab is chosen, with a tab bar that is one text leading
 * to the second screen.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '@/common/ui/text/Text';
import { TopTabs } from './TopTabs';

test('a page is built when its tab is first chosen', async () => {
  const Second = () => <Text>second page</Text>;
  render(
    <NavigationContainer>
      <TopTabs
        screens={{ First: () => <Text>first page</Text>, Second }}
        tabBar={({ navigation }) => <Text onPress={() => navigation.navigate('Second')}>next</Text>}
      />
    </NavigationContainer>,
  );
  await screen.findByText('first page');
  // Hidden elements count here, or a page built out of sight would go unnoticed.
  expect(screen.queryByText('second page', { includeHiddenElements: true })).toBeNull();

  fireEvent.press(screen.getByText('next'));
  await screen.findByText('second page');
});
