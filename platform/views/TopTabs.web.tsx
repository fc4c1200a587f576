import { createNavigatorFactory, TabRouter, useNavigationBuilder } from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';
import { SwipePages } from './SwipePages';
import type { TopTabsProps } from './TopTabs.types';

function Navigator({ tabBar, children }: Pick<TopTabsProps, 'tabBar'> & { children: ReactNode }) {
  const { state, navigation, descriptors, NavigationContent } = useNavigationBuilder(TabRouter, {
    children,
  });

  return (
    <NavigationContent>
      {tabBar({ state, navigation })}
      <SwipePages
        routes={state.routes}
        index={state.index}
        renderPage={({ key }) => descriptors[key]?.render()}
        onTurn={({ name }) => navigation.navigate(name)}
      />
    </NavigationContent>
  );
}

const Tabs = createNavigatorFactory(Navigator)();

/**
 * The phones' navigator won't do in a browser: it throws its hidden pages away whenever another
 * screen covers it, and takes the swipes that are meant for a row inside a page.
 */
export function TopTabs({ screens, tabBar }: TopTabsProps) {
  return (
    <Tabs.Navigator tabBar={tabBar}>
      {Object.entries(screens).map(([name, screen]) => (
        <Tabs.Screen key={name} name={name} component={screen as ComponentType} />
      ))}
    </Tabs.Navigator>
  );
}
