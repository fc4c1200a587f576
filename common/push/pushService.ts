import { permissions } from '@/platform/device/permissions';
import { badge } from '@/platform/sdk/badge';
import { push } from '@/platform/sdk/push';
import { settings } from '@/platform/settings';
import { rootStores } from '@/stores';
import { visitorTags } from '@/stores/customer/visitorTags';
import { whenDownloadChannelIsRead } from '../analytics/downloadChannel';
import type { CurrentRoute } from '../links/Link';
import type { AppNavigation } from '../navigation/AppNavigation';
import { handleNotification } from './handleNotification';

/** The listeners of the latest start: none yet while it waits, and undefined once it is stopped. */
let running: (() => void)[] | undefined;

function identifyDevice() {
  const { currentCustomerStore } = rootStores;
  const { id, hasTopic } = currentCustomerStore;
  push.setAlias({ alias: id ?? '', sequence: 1 });
  if (id || hasTopic) return;
  push.addTags({ tags: visitorTags(), sequence: 2 });
  currentCustomerStore.updateTopic(true);
}

const ignore = () => {};

/** Asked once in a run of the app: after two refusals Android never asks her again. */
let permissionAsked: Promise<unknown> | undefined;

/** Starts the push SDK in place of any earlier start. Tapped notifications use `navigation`. */
export async function initJPush(navigation?: AppNavigation | null, route?: CurrentRoute) {
  removeJPushEventListeners();
  const removers: (() => void)[] = [];
  running = removers;

  const channel = await whenDownloadChannelIsRead();
  if (running !== removers) return;

  // First, as a tapped notification that started the app arrives as soon as anybody listens.
  removers.push(
    push.addNotificationListener((event) => handleNotification(event, navigation, route)),
    // iOS warns of each event that nobody listens to.
    push.addConnectEventListener(ignore),
    push.addCustomMessageListener(ignore),
    push.addLocalNotificationListener(ignore),
    push.addInappMessageListener(ignore),
  );
  permissionAsked ??= permissions.requestNotifications().catch(ignore);
  await permissionAsked;
  if (running !== removers) return;

  const production = settings.environment !== 'staging';
  push.init({ appKey: settings.pushAppKey, channel, production });
  push.initCrashHandler();
  identifyDevice();
}

/** Also cancels a start that still waits for the download channel or for her permission. */
export function removeJPushEventListeners(): void {
  for (const remove of running ?? []) remove();
  running = undefined;
}

export function clearJPushBadge(): void {
  badge.clear();
}
