import { PermissionsAndroid, Platform } from 'react-native';
import type { Permissions } from './permissions.types';

const STORAGE = 'android.permission.WRITE_EXTERNAL_STORAGE';

/** From there on an app adds pictures without it. */
const ANDROID_11 = 30;

export const permissions: Permissions = {
  requestStorage: async () =>
    Platform.OS !== 'android' ||
    Platform.Version >= ANDROID_11 ||
    (await PermissionsAndroid.request(STORAGE)) === 'granted',
};
