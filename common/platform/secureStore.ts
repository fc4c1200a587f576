import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { SecureStore } from './secureStore.types';

let previous: Promise<unknown> = Promise.resolve();

// The native calls may overtake each other: a slow write would bring back a deleted secret.
function inTurn<Result>(call: () => Promise<Result>): Promise<Result> {
  const result = previous.then(call);
  previous = result.catch(() => {});
  return result;
}

export const secureStore: SecureStore = {
  isAvailable: true,
  get: (key) => inTurn(() => getItemAsync(key)),
  set: (key, value) => inTurn(() => setItemAsync(key, value)),
  remove: (key) => inTurn(() => deleteItemAsync(key)),
};
