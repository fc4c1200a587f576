/*
 * Answers from a map in memory, whose operations finish at once, so calls need no queue.
 */
import type { SecureStore } from './secureStore.types';

const values = new Map<string, string>();

export const secureStore: SecureStore = {
  isAvailable: false,
  get: async (key) => values.get(key) ?? null,
  async set(key, value) {
    values.set(key, value);
  },
  async remove(key) {
    values.delete(key);
  },
};
