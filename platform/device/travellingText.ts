import { File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import type { TravellingText } from './travellingText.types';

/** The package's browser types lack these. */
interface TextFile {
  exists: boolean;
  textSync(): string;
  write(text: string): void;
  delete(): void;
}

// A backup of an iPhone takes along what lies here. The app on Android refuses any.
const open = () => new File(Paths.document, 'addresses.json') as unknown as TextFile;

export const travellingText: TravellingText = {
  read() {
    try {
      return Platform.OS === 'ios' && open().exists ? open().textSync() : null;
    } catch {
      return null;
    }
  },

  write(text) {
    if (Platform.OS !== 'ios') return;
    try {
      if (text) open().write(text);
      else if (open().exists) open().delete();
    } catch {
      // The phone in her hand has its own copy, and the next change writes the text again.
    }
  },
};
