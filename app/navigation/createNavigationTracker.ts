import type { NavigationState, PartialState } from '@react-navigation/native';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { retryFailedPolls } from '@/common/requests/Poll';
import { finishAllOfViewableItems } from '@/common/viewability/viewabilityTracker';
import { rootStores } from '@/stores';

/** The lists in which the product in focus plays an animated picture. */
const ANIMATED_LISTS = ['Clothing', 'Brand', 'ProductsOccasion', 'Accessory'];

function getCurrentRoute(state: NavigationState | PartialState<NavigationState>): string {
  const route = state.routes[state.index ?? state.routes.length - 1];
  return route?.state ? getCurrentRoute(route.state) : (route?.name ?? '');
}

/** Makes the listener for every change of the navigation state. */
export function createNavigationTracker() {
  let previousRoute: string | undefined;

  return (state: NavigationState | undefined) => {
    if (!state) return;
    const { appStore, panelStore, viewableStore } = rootStores;
    const currentRoute = getCurrentRoute(state);

    // It waits, so that the redraws don't fall into the start of the transition.
    if (ANIMATED_LISTS.includes(previousRoute ?? '') && viewableStore.onFocusIndex !== -1) {
      setTimeout(() => viewableStore.updateOnfocusIndex(-1), 150);
    }

    if (appStore.userAgreementAccepted) {
      AnalyticsTracker.onPageStart(
        currentRoute,
        AnalyticsTracker.getCurrentRouteStateParams(state),
      );
      AnalyticsTracker.onPageEnd(previousRoute);
      finishAllOfViewableItems();
    }
    if (panelStore.panelVisible) panelStore.hide();
    retryFailedPolls();
    previousRoute = currentRoute;
  };
}
