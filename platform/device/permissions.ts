import { PermissionsAndroid, Platform } from 'react-native';
import type { Permission, Permissions } from './permissions.types';

const ANDROID_NAMES = {
  camera: 'android.permission.CAMERA',
  storage: 'android.permission.WRITE_EXTERNAL_STORAGE',
} as const;

/** From Android 11 on an app adds pictures without the storage permission. */
const ANDROID_11 = 30;

const isNeeded = (permission: Permission) =>
  Platform.OS === 'android' && (permission !== 'storage' || Platform.Version < ANDROID_11);

export const permissions: Permissions = {
  isGranted: async (permission) =>
    !isNeeded(permission) || PermissionsAndroid.check(ANDROID_NAMES[permission]),

  request: async (permission) =>
    !isNeeded(permission) ||
    (await PermissionsAndroid.request(ANDROID_NAMES[permission])) === 'granted',
};
