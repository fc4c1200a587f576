import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { navigationRef } from '@/common/navigation/navigationRef';
import { retryFailedPolls } from '@/common/requests/Poll';
import { finishAllOfViewableItems } from '@/common/viewability/viewabilityTracker';
import { rootStores } from '@/stores';

/** The lists in which the product in focus plays an animated picture. */
const ANIMATED_LISTS = ['Clothing', 'Brand', 'ProductsOccasion', 'Accessory'];

/** It outlives each navigator, as the next one may begin on another screen. */
let previous: ReturnType<typeof navigationRef.getCurrentRoute>;

/** What the page shows: new parameters alone make no other page of it. */
const identify = (route: NonNullable<typeof previous>) =>
  AnalyticsTracker.getCurrentRouteStateParams({ index: 0, routes: [route] });

/** Hears every change of the navigation state, also of what lies below the screen in front. */
export function trackNavigation() {
  const route = navigationRef.getCurrentRoute();
  if (!route) return;
  if (route.key === previous?.key && route.params === previous.params) return;
  const { appStore, modalStore, panelStore, viewableStore } = rootStores;

  // It waits, so that the redraws don't fall into the start of the transition.
  if (ANIMATED_LISTS.includes(previous?.name ?? '') && viewableStore.onFocusIndex !== -1) {
    setTimeout(() => viewableStore.updateOnfocusIndex(-1), 150);
  }

  if (!appStore.userAgreementAccepted) {
    modalStore.currentRoute = route.name;
  } else if (route.key !== previous?.key || identify(route) !== identify(previous)) {
    AnalyticsTracker.onPageStart(route.name, identify(route));
    if (previous) AnalyticsTracker.onPageEnd(previous.name);
    finishAllOfViewableItems();
  }
  if (panelStore.panelVisible) panelStore.hide();
  retryFailedPolls();
  previous = route;
}

/** Hears where a new navigator begins, which is no change to the toolkit. */
export function trackFirstRoute() {
  const route = navigationRef.getCurrentRoute();
  // The same page may only have been built anew.
  if (route?.name === previous?.name) previous = route;
  else trackNavigation();
}
