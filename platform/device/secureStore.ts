import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
} from 'expo-secure-store';
import { createQueue } from '../createQueue';
import type { SecureStore } from './secureStore.types';

// The native calls may overtake each other: a slow write would bring back a deleted secret.
const inTurn = createQueue();

export const secureStore: SecureStore = {
  isAvailable: true,
  get: (key) => inTurn(() => getItemAsync(key)),
  set: (key, value) =>
    inTurn(() =>
      setItemAsync(key, value, {
        // An iPhone may also lock while the app starts. A value keeps the setting of its first write.
        keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
      }),
    ),
  remove: (key) => inTurn(() => deleteItemAsync(key)),
};
