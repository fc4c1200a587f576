import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';
import type { TopTabsProps } from './TopTabs.types';

const Tabs = createMaterialTopTabNavigator();

const screenOptions = {
  lazy: true,
  // Android's pager takes a quick swipe over a row within a page for its own, and ends the app when a
  // screen closes while a page still slides.
  ...(Platform.OS === 'android' && { swipeEnabled: false, animationEnabled: false }),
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
