import type { ComponentType, ReactNode } from 'react';

export interface TopTabBarProps {
  state: { index: number; routes: { key: string; name: string }[] };
  navigation: { navigate(name: string): void };
}

/** A navigator of pages side by side. Each is built when it first shows, and then kept. */
export interface TopTabsProps {
  /** Route name → its screen, from left to right. */
  screens: Record<string, ComponentType<never>>;
  tabBar(props: TopTabBarProps): ReactNode;
}
