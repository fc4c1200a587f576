import { Linking } from 'react-native';
import { connectSdk } from './connectSdk';
import { standIns } from './standIns';

const sdk = connectSdk('RNMivoraIntent', 'RNMivoraIntent');

const askNotificationsAllowed = sdk.query<[], boolean | boolean[]>('isAllowReceiveNotification', {
  unavailable: false,
  standIn: () => !standIns.isOn('notificationsOff'),
});

/** The app's own native module. */
export const RNMivoraIntent = {
  /** The store that this Android build was made for, if it names one. */
  getChannel: sdk.query<[], string | null>('getChannel', { unavailable: null }),

  async isAllowReceiveNotification(): Promise<boolean> {
    const answer = await askNotificationsAllowed();
    // iOS wraps its answer in a list.
    return Boolean(Array.isArray(answer) ? answer[0] : answer);
  },

  /** The link that the app was started from; empty or missing without one. */
  getDeepLinkParamsFromSensors: sdk.query<[], string | null | undefined>(
    'getDeepLinkParamsFromSensors',
    { byCallback: true, unavailable: null },
  ),
  /** Links that arrive while the app runs. */
  addDeepLinkListener: sdk.event<string>('sensors_deeplink'),

  /** Opens the system's page of the app's permissions and notifications. */
  gotoPermissionSetting: sdk.command('gotoPermissionSetting', {
    unavailable: () => Linking.openSettings(),
  }),
  /** Opens a screen of Android's settings, such as "android.settings.LOCATION_SOURCE_SETTINGS". */
  openActivity: sdk.command<[action: string]>('openActivity', {
    unavailable: (action) => Linking.sendIntent(action),
  }),
};
