import { rootStores } from '../../stores';
import { analytics } from '../platform/analytics';
import { device } from '../platform/device';
import { push } from '../platform/push';
import { settings } from '../settings';
import { initJVerification } from '../signIn/initJVerification';
import { postRecord } from '../viewability/viewabilityTracker';
import { getCurrentRouteStateParams } from './getCurrentRouteStateParams';
import { getSuperProperties } from './getSuperProperties';

export interface AnalyticsEvent {
  id: string;
  /** Describes the event to whoever reads the code; it is not sent. */
  label?: string;
  attributes?: Record<string, unknown>;
  /** Has the SDK send its queue at once. */
  flush?: boolean;
}

function updateSuperProperties() {
  analytics.registerSuperProperties(getSuperProperties());
}

function initAnalytics() {
  const { sinkOrigin, token } = settings.analytics;
  const isStaging = settings.environment === 'staging';
  analytics.init({
    server_url: `${sinkOrigin}/sa?project=${isStaging ? 'default' : 'production'}&token=${token}`,
    show_log: isStaging,
  });
}

let hasStartedAfterAgreement = false;

/** The app's one road to the analytics SDK. */
export const AnalyticsTracker = {
  updateSuperProperties,
  getCurrentRouteStateParams,

  /** Starts what has to wait for the user agreement. Once, though a rebuilt app asks again. */
  handleUserAgressedPrivacy() {
    if (hasStartedAfterAgreement) return;
    hasStartedAfterAgreement = true;

    if (device.os === 'android') {
      initAnalytics();
      initJVerification();
    }
    postRecord();
    rootStores.daqStore.submitRecommendServiceViewability();
  },

  onEvent({ id, attributes, flush }: AnalyticsEvent) {
    updateSuperProperties();
    analytics.track(id, attributes);
    if (flush) analytics.flush();
  },

  /** `remind` identifies what the page shows. */
  onPageStart(routeName: string, remind?: string | number | null) {
    rootStores.modalStore.currentRoute = routeName;
    updateSuperProperties();
    analytics.trackViewScreen(routeName, { screen_name: routeName, ...(remind && { remind }) });
    push.pageEnterTo(routeName);
  },

  onPageEnd(routeName?: string) {
    push.pageLeave(routeName);
  },

  bindSensors(customer: { id?: string | null; telephone?: string | null }) {
    if (customer.id && customer.telephone) analytics.login(customer.id);
  },

  unBindSensors() {
    analytics.logout();
  },
};
