import { type Permission, PermissionsAndroid, Platform } from 'react-native';
import type { Permissions } from './permissions.types';

/** From there on an app adds pictures without a permission. */
const ANDROID_11 = 30;
/** Before, every app shows notifications unless she forbids it in the settings. */
const ANDROID_13 = 33;

async function request(name: string, { from = 0, until = Number.POSITIVE_INFINITY } = {}) {
  if (Platform.OS !== 'android' || Platform.Version < from || Platform.Version >= until)
    return true;
  return (
    (await PermissionsAndroid.request(`android.permission.${name}` as Permission)) === 'granted'
  );
}

export const permissions: Permissions = {
  requestStorage: () => request('WRITE_EXTERNAL_STORAGE', { until: ANDROID_11 }),
  requestPosition: () => request('ACCESS_COARSE_LOCATION'),
  requestNotifications: () => request('POST_NOTIFICATIONS', { from: ANDROID_13 }),
};
