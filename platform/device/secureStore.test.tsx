/*
 * Checks the order of calls against a mock store whose writes take 5 ms while removals are
 * immediate, so that a call that overtook another would leave the wrong value behind.
 */
import { secureStore } from './secureStore';

jest.mock('expo-secure-store', () => {
  const values = new Map<string, string>();
  return {
    async setItemAsync(key: string, value: string) {
      await new Promise((resolve) => setTimeout(resolve, 5));
      // The value itself asks for the failure, which comes as late as a good write.
      if (value === 'refused') throw new Error('locked');
      values.set(key, value);
    },
    getItemAsync: async (key: string) => values.get(key) ?? null,
    deleteItemAsync: async (key: string) => values.delete(key),
  };
});

test('a removal waits for the slow write before it', async () => {
  await Promise.all([secureStore.set('session', 'a'), secureStore.remove('session')]);
  expect(await secureStore.get('session')).toBeNull();
});

test('a failure rejects its own call and holds up no other', async () => {
  const failing = secureStore.set('session', 'refused');
  // Not awaited: the read below queues behind it and so finds 'b'.
  secureStore.set('session', 'b');
  await expect(failing).rejects.toThrow('locked');
  expect(await secureStore.get('session')).toBe('b');
});
