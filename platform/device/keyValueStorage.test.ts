/*
 * Plays a restart against a slow mocked storage under fake timers. One write is already under way
 * when `setLast` is called, and a write and a read follow it. These two have to wait until the
 * restart fails or the hold runs out.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { keyValueStorage } from './keyValueStorage';

jest.useFakeTimers();

test.each<[string, () => Promise<void>, number]>([
  ['fails', () => Promise.reject(new Error('no activity')), 0],
  ['never comes', () => Promise.resolve(), 10_000],
])(
  'nothing is under way as the script is to end, and all goes on if that %s',
  async (_, end, ms) => {
    const underWay = new Set<string>();
    const done: string[] = [];
    const take = (name: string) => async () => {
      underWay.add(name);
      // Calls that overlap end in the order they began: the first takes 50 ms, the second 100.
      await new Promise((resolve) => setTimeout(resolve, 50 * underWay.size));
      underWay.delete(name);
      done.push(name);
      return null;
    };
    jest.spyOn(AsyncStorage, 'getItem').mockImplementation((key) => take(`read ${key}`)());
    jest
      .spyOn(AsyncStorage, 'setItem')
      .mockImplementation((key) => take(`write ${key}`)() as Promise<never>);

    keyValueStorage.setItem('cart', '1');
    const restart = jest.fn(() => {
      expect([...underWay]).toEqual([]);
      return end();
    });
    const ending = keyValueStorage.setLast('mark', '1', restart).catch(() => {});
    keyValueStorage.setItem('drafts', '1');
    const reading = keyValueStorage.getItem('drafts');
    await jest.advanceTimersByTimeAsync(100);
    await ending;
    expect(restart).toHaveBeenCalledTimes(1);
    // Stops at 100 + 9,800 = 9,900 ms, just before the hold of 10,000 ends. The 400 ms below go
    // past that and let both held calls finish.
    if (ms) await jest.advanceTimersByTimeAsync(ms - 200);
    expect(done).toEqual(['write cart', 'write mark']);

    await jest.advanceTimersByTimeAsync(400);
    expect(await reading).toBeNull();
    expect(done.slice(2)).toEqual(['write drafts', 'read drafts']);
  },
);
