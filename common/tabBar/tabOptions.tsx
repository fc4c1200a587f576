import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { TabButton } from './getTabLook';
import { TabBarButton } from './TabBarButton';

export const tabOptions = (button: TabButton): BottomTabNavigationOptions => ({
  tabBarButton: ({ style, onPress, 'aria-selected': isFocused = false }) => (
    <TabBarButton button={button} isFocused={isFocused} style={style} onPress={onPress} />
  ),
});

const home = {
  title: '首页',
  normalIcon: require('@/assets/images/tabs/home_normal.svg'),
  selectedIcon: require('@/assets/images/tabs/home_selected.svg'),
};

export const HomeIcon = () => tabOptions(home);

/** The home tab's options while its feed is scrolled down. */
export const HomeScrollTopTopIcon = (pressAction: () => void) =>
  tabOptions({
    title: '回顶部',
    normalTitle: home.title,
    normalIcon: home.normalIcon,
    selectedIcon: require('@/assets/images/tabs/home_to_top.svg'),
    pressAction,
  });
