import type { RouteName, ScreenProps } from '@/common/navigation/ScreenProps';

/** So that the centre's back button leads to the tabs, and not to a page without a way out. */
export function openCenterOverTabs(
  navigation: Pick<ScreenProps<RouteName>['navigation'], 'popToTop' | 'navigate'>,
) {
  navigation.popToTop();
  navigation.navigate('SalesmanCenter');
}
