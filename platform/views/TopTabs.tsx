import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';
import type { TopTabsProps } from './TopTabs.types';

const Tabs = createMaterialTopTabNavigator();

const screenOptions = {
  lazy: true,
  // While a page slides, an iPhone loses a tap on the next tab, and Android ends the app if the screen closes.
  animationEnabled: false,
  // Android's pager takes a quick swipe over a row within a page for its own.
  swipeEnabled: Platform.OS !== 'android',
};

export function TopTabs({ screens, tabBar }: TopTabsProps) {
  return (
    <Tabs.Navigator tabBar={tabBar} screenOptions={screenOptions}>
      {Object.entries(screens).map(([name, screen]) => (
        <Tabs.Screen key={name} name={name} component={screen as ComponentType} />
      ))}
    </Tabs.Navigator>
  );
}
