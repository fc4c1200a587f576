import { connectVendor } from './connectVendor';
import { standIns } from './standIns';

export interface PushNotification {
  notificationEventType: 'notificationArrived' | 'notificationOpened';
  extras?: {
    /** A route of the app, or a web link. */
    route_name?: string;
    /** JSON text. */
    route_params?: string;
    event?: string;
    jpush_pri_rich_url?: string;
  };
}

/** The number by which the SDK tells requests apart. */
type Numbered<Request = unknown> = [request: Request & { sequence: number }];

const sdk = connectVendor('push', 'PushModule');

export const push = {
  init: sdk.command<[options: { appKey: string; channel: string; production: boolean }]>('init'),
  initCrashHandler: sdk.command('initCrashHandler'),

  setAlias: sdk.command<Numbered<{ alias: string }>>('setAlias'),
  deleteAlias: sdk.command<Numbered>('deleteAlias'),
  addTags: sdk.command<Numbered<{ tags: string[] }>>('addTags'),
  /** All of them. */
  deleteTags: sdk.command<Numbered>('deleteTags'),

  pageEnterTo: sdk.command<[name: string]>('pageEnterTo'),
  pageLeave: sdk.command<[name: string | undefined]>('pageLeave'),

  setBadge: sdk.command<[counts: { badge: number; appBadge: number }]>('setBadge', {
    nativeName: { android: null },
  }),

  /** Null without the SDK: no setting would then bring notifications, so don't ask for one. */
  isNotificationEnabled: sdk.query<[], boolean | null>('isNotificationEnabled', {
    byCallback: true,
    unavailable: null,
    standIn: () => !standIns.isOn('notificationsOff'),
  }),

  addNotificationListener: sdk.event<PushNotification>('notification'),
  addConnectEventListener: sdk.event<unknown>('connect'),
  addCustomMessageListener: sdk.event<unknown>('customMessage'),
  addLocalNotificationListener: sdk.event<unknown>('localNotification'),
  addInappMessageListener: sdk.event<unknown>('inappMessage'),
};
