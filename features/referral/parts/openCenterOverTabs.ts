import type { RouteName, ScreenProps } from '@/common/navigation/ScreenProps';

/** Closes all other screens, so that the centre's back button leads to the tabs. */
export function openCenterOverTabs(
  navigation: Pick<ScreenProps<RouteName>['navigation'], 'popToTop' | 'navigate'>,
) {
  navigation.popToTop();
  navigation.navigate('SalesmanCenter');
}
