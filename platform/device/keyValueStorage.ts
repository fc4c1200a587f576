import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts that outlive the app's run. The storage works its calls off in order on every platform. */
export const keyValueStorage = {
  getItem: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  setItem: (key: string, text: string): Promise<void> => AsyncStorage.setItem(key, text),
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
};
