import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ComponentType } from 'react';
import type { TopTabsProps } from './TopTabs.types';

const Tabs = createMaterialTopTabNavigator();

export function TopTabs({ screens, tabBar }: TopTabsProps) {
  return (
    <Tabs.Navigator tabBar={tabBar} screenOptions={{ lazy: true }}>
      {Object.entries(screens).map(([name, screen]) => (
        <Tabs.Screen key={name} name={name} component={screen as ComponentType} />
      ))}
    </Tabs.Navigator>
  );
}
