import { Linking } from 'react-native';
import type { OpenUrl } from './openUrl.types';

export const openUrl: OpenUrl = async (address) => {
  try {
    // Asking `canOpenURL` first would refuse every scheme that the native shell doesn't list.
    await Linking.openURL(address);
  } catch {
    // No app takes the address, as with "tel:" on a tablet.
  }
};
