import AsyncStorage from '@react-native-async-storage/async-storage';

const LONGEST_HOLD_MS = 10_000;

/** What has been asked since the script's last call. */
let held: (() => void)[] | undefined;

const unlessHeld = <Answer>(call: () => Promise<Answer>): Promise<Answer> =>
  held ? new Promise((resolve) => held?.push(() => resolve(call()))) : call();

function release() {
  const calls = held ?? [];
  held = undefined;
  for (const call of calls) call();
}

/** Texts that outlive the app's run. The storage works its calls off in order on every platform. */
export const keyValueStorage = {
  getItem: (key: string): Promise<string | null> => unlessHeld(() => AsyncStorage.getItem(key)),
  setItem: (key: string, text: string): Promise<void> =>
    unlessHeld(() => AsyncStorage.setItem(key, text)),
  removeItem: (key: string): Promise<void> => unlessHeld(() => AsyncStorage.removeItem(key)),

  /**
   * The last call before `restart` ends this run of the script. Android's storage would find its file
   * locked by a call that is still under way then, and delete it. So all later ones wait, and go on
   * should the restart not come.
   */
  async setLast(key: string, text: string, restart: () => Promise<void>): Promise<void> {
    const writing = keyValueStorage.setItem(key, text);
    held ??= [];
    const timer = setTimeout(release, LONGEST_HOLD_MS);
    try {
      await writing;
      // Answered in order: nothing else is under way, unless this took so long that the others went on.
      if (held) await restart();
    } catch (error) {
      clearTimeout(timer);
      release();
      throw error;
    }
  },
};
