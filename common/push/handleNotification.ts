/*
 * Reacts to a push notification when it arrives and when it is opened. An arrival can only mark
 * the totes as changed, while an opening is also tracked and then leads to a web link or a screen.
 * Facts about changed data are emitted before the navigation, and the parameters from the payload
 * are parsed leniently, so a malformed text doesn't stop the screen from opening.
 */
import isPlainObject from 'lodash/isPlainObject';
import type { PushNotification } from '@/platform/sdk/push';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import { emit } from '../events/events';
import { totesChanged } from '../events/facts';
import { fromOutside } from '../links/fromOutside';
import { isWebLink } from '../links/isWebLink';
import type { CurrentRoute } from '../links/Link';
import { openLink } from '../links/openLink';
import { openRouteByName } from '../links/openRouteByName';
import type { AppNavigation } from '../navigation/AppNavigation';

type Extras = NonNullable<PushNotification['extras']>;

const PICKUP_EVENTS = [
  'notify_scheduled_pickup_order_dispatch',
  'notify_scheduled_pickup_order_change',
  'notify_scheduled_pickup_order_cancel',
];

/** What isn't a JSON object counts as no parameters. */
function readParams(text = '{}'): object {
  try {
    const params = JSON.parse(text);
    // Text such as "[1]" or "null" is valid JSON but no set of parameters, so it ends up as {}
    // too.
    return isPlainObject(params) ? params : {};
  } catch {
    return {};
  }
}

function openTarget(extras: Extras, from: AppNavigation, route?: CurrentRoute) {
  // The rich link comes first, and an empty one falls through to the route name.
  const target = extras.jpush_pri_rich_url || extras.route_name;
  if (!target) return;
  const navigation = fromOutside(from);
  if (isWebLink(target)) return openLink({ url: target, navigation, route, push: true });

  const params = readParams(extras.route_params);
  // Spread last below, so that the payload can't overwrite it.
  const origin = { isFromNotification: true };
  const isPickup = PICKUP_EVENTS.includes(extras.event ?? '');
  if (isPickup || target === 'Totes') totesChanged();
  // Checked before the pickup events. It pushes, so a further photo opens on top of one already
  // shown.
  if (target === 'CustomerPhotoDetails') {
    emit('featuredPostsChanged');
    navigation.push(target, { ...params, ...origin });
  } else if (isPickup) {
    // A pickup event leads to the totes whatever route was named, with its parameters nested in
    // the action.
    navigation.navigate('Totes', { action: { scheduleReturn: params }, ...origin });
  } else {
    openRouteByName(navigation, target, { ...params, ...origin });
  }
}

export function handleNotification(
  { notificationEventType, extras }: PushNotification,
  navigation?: AppNavigation | null,
  route?: CurrentRoute,
): void {
  if (!extras) return;

  if (notificationEventType === 'notificationOpened') {
    const attributes = { event: extras.event, push_url: extras.route_name };
    AnalyticsTracker.onEvent({ id: 'click_notification', attributes });
    // The click is tracked even without a navigation, when nothing can be opened.
    if (navigation) openTarget(extras, navigation, route);
  } else if (notificationEventType === 'notificationArrived' && extras.route_name === 'Totes') {
    totesChanged();
  }
}
