import { Clipboard as system } from 'react-native';
import type { Clipboard } from './clipboard.types';

/** The toolkit's old module: Expo's listens from the app's start on, before she has agreed to that. */
export const clipboard: Clipboard = {
  write: async (text) => system.setString(text),
  read: () => system.getString(),
};
