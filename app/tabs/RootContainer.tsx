/*
 * Draws the bottom tabs and keeps the content clear of the bar. The options in `tabs` become
 * screens through `toScreens`, and one height serves both the bar and `EdgesTaken`. Once the first
 * interactions are over, it has the later part of the home fetched.
 */
import {
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import type { TabName } from '@/common/navigation/ScreenProps';
import { HomeIcon, tabOptions } from '@/common/tabBar/tabOptions';
import { EdgesTaken } from '@/common/ui/edges/EdgesTaken';
import { useInsets } from '@/common/ui/edges/useInsets';
import { fetchLaterHome } from '@/features/home/tab/useLaterHome';
import { afterInteractions } from '@/platform/device/afterInteractions';
import { toScreens } from '../navigation/toScreens';
import { loadScreens } from '../screenLoader';

const Tabs = createBottomTabNavigator();

const tabs: Record<TabName, BottomTabNavigationOptions> = {
  // It brings links, pushes and popups, also where she begins on another tab.
  Home: { ...HomeIcon(), lazy: false },
  Products: tabOptions({
    title: '选衣',
    normalIcon: require('@/assets/images/tabs/products_normal.svg'),
    selectedIcon: require('@/assets/images/tabs/products_selected.svg'),
  }),
  Totes: tabOptions({
    title: '衣箱',
    normalIcon: require('@/assets/images/tabs/totes_normal.svg'),
    selectedIcon: require('@/assets/images/tabs/totes_selected.svg'),
  }),
  Mall: tabOptions({
    title: '商城',
    normalIcon: require('@/assets/images/tabs/mall_normal.svg'),
    selectedIcon: require('@/assets/images/tabs/mall_selected.svg'),
  }),
  Account: tabOptions({
    title: '我的',
    normalIcon: require('@/assets/images/tabs/mine_normal.svg'),
    selectedIcon: require('@/assets/images/tabs/mine_selected.svg'),
  }),
};

/**
 * Handed over as a function, so the screens are asked for only when `fetchLaterHome` calls it.
 */
const loadLaterHome = async () => (await loadScreens()).getLaterHome();

/** The toolkit's own height cuts our icons and labels off. */
const BAR_HEIGHT = 54;

export function RootContainer() {
  // A height of our own replaces the toolkit's, which includes the inset, so it is added here:
  // with an inset of 34 the bar is 88 high. Without it the labels would sit under the system's
  // home indicator.
  const height = BAR_HEIGHT + useInsets().bottom;
  // Runs once for each mount. React takes what `afterInteractions` returns as the clean-up.
  useEffect(() => afterInteractions(() => fetchLaterHome(loadLaterHome)), []);

  return (
    <EdgesTaken bottom={height}>
      <Tabs.Navigator screenOptions={{ headerShown: false, tabBarStyle: { height } }}>
        {toScreens(Tabs.Screen, tabs)}
      </Tabs.Navigator>
    </EdgesTaken>
  );
}
