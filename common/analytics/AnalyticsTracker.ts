import { type AnalyticsProperties, analytics } from '@/platform/sdk/analytics';
import { push } from '@/platform/sdk/push';
import { RNMivoraIntent } from '@/platform/sdk/RNMivoraIntent';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import type { Maybe, Me } from '@/stores/records';
import { getCurrentRouteStateParams } from './getCurrentRouteStateParams';
import { getProfile } from './getProfile';
import { getSuperProperties } from './getSuperProperties';
import { toSinkName, toSinkProperties } from './reservedNames';

export interface AnalyticsEvent {
  id: string;
  /** Describes the event to whoever reads the code; it is not sent. */
  label?: string;
  attributes?: AnalyticsProperties;
  /** Has the SDK send its queue at once. */
  flush?: boolean;
}

let currentPage: { routeName: string; startedAt: number } | undefined;

function updateSuperProperties() {
  analytics.registerSuperProperties(getSuperProperties());
}

function track({ id, attributes, flush }: AnalyticsEvent) {
  analytics.track(toSinkName(id), attributes && toSinkProperties(attributes));
  if (flush) analytics.flush();
}

function reportDetailsStay() {
  if (currentPage?.routeName !== 'Details') return;
  const times = Math.floor((Date.now() - currentPage.startedAt) / 1000);
  AnalyticsTracker.onEvent({
    id: 'details_stay',
    label: '商品详情页停留时长',
    attributes: { times },
  });
}

/** The app's one road to the analytics SDK. */
export const AnalyticsTracker = {
  updateSuperProperties,
  getCurrentRouteStateParams,

  onEvent(event?: AnalyticsEvent) {
    if (!event) return;
    updateSuperProperties();
    track(event);
  },

  /** Sends the first event at once and each further one `gapMs` after the last. */
  onEvents(events: Maybe<readonly AnalyticsEvent[]>, gapMs = 100) {
    if (!events?.length) return;
    updateSuperProperties();
    events.forEach((event, place) => {
      if (place === 0) track(event);
      else setTimeout(() => track(event), place * gapMs);
    });
  },

  /** Also writes `durationTime` into the caller's `attributes`. */
  onEventDuration(event?: AnalyticsEvent & { durationTime: number }) {
    if (!event) return;
    const { attributes = {}, durationTime } = event;
    track({ ...event, attributes: Object.assign(attributes, { durationTime }) });
  },

  /** `remind` identifies what the page shows. */
  onPageStart(routeName: string, remind?: string | number | null) {
    // First, so that it still carries the name of the page being left.
    reportDetailsStay();
    rootStores.modalStore.currentRoute = routeName;
    updateSuperProperties();
    analytics.trackViewScreen(routeName, { screen_name: routeName, ...(remind && { remind }) });
    currentPage = { routeName, startedAt: Date.now() };
    push.pageEnterTo(routeName);
  },

  onPageEnd(routeName?: string) {
    push.pageLeave(routeName);
  },

  /** A sign-in calls `identifyCustomer`, which also tells the customer chat. */
  login(customerId: string) {
    analytics.login(customerId);
  },

  bindSensors(customer: Me) {
    // An account without a number is provisional until she binds one.
    if (customer.id && customer.telephone) analytics.login(customer.id);

    const { person } = session;
    RNMivoraIntent.isAllowReceiveNotification()
      .then((allowsNotifications) => {
        // After a sign-out her data would land on the visitor's profile.
        if (person !== session.person) return;
        AnalyticsTracker.profileSet(getProfile(customer, allowsNotifications));
      })
      // The next update of her record sets the profile.
      .catch(() => {});
  },

  unBindSensors() {
    analytics.logout();
  },

  profileSet(properties: AnalyticsProperties) {
    analytics.profileSet(toSinkProperties(properties));
  },

  profileIncrement(name: string, by = 1) {
    analytics.profileIncrement(toSinkName(name), by);
  },

  /** Also keeps the id in `appStore`. The callback gets "" when the SDK can't tell. */
  async getAnonymousId(callback?: (id: string) => void) {
    const id = await analytics.getAnonymousId().catch(() => null);
    if (id) rootStores.appStore.setAppAnonymousId(id);
    callback?.(id ?? '');
  },
};
