import { getStringAsync, setStringAsync } from 'expo-clipboard';
import type { Clipboard } from './clipboard.types';

export const clipboard: Clipboard = {
  async write(text) {
    await setStringAsync(text);
  },
  read: () => getStringAsync(),
};
