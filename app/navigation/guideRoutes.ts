import type { StackNavigationOptions } from '@react-navigation/stack';
import type { RouteName } from '@/common/navigation/ScreenProps';
import type { RouteTable } from './RouteTable';

const atOnce = { animation: 'timing', config: { duration: 0 } } as const;

/** The routes while the launch guide is unfinished. The stack starts with the first. */
export const guideRoutes = {
  Guide: { screen: 'GuideContainer' },
  WebPage: { screen: 'CommonWebPage' },
  AppAuthority: { screen: 'AppAuthorityContainer' },
  UserPersona: {
    screen: 'UserPersonaContainer',
    options: { gestureEnabled: false, transitionSpec: { open: atOnce, close: atOnce } },
  },
} as const satisfies Partial<RouteTable<StackNavigationOptions, RouteName>>;
