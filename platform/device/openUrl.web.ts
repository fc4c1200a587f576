import { standIns } from '../sdk/standIns';
import type { OpenUrl } from './openUrl.types';

/** Others belong to a phone's apps, or would run as a script of this page. */
const OPENABLE = /^(https?|tel|sms|mailto):/i;

export const openUrl: OpenUrl = async (address) => {
  standIns.record('openUrl', 'open', [address]);
  try {
    if (OPENABLE.test(address)) globalThis.window?.open(address, '_blank', 'noopener,noreferrer');
  } catch {
    // The browser can't read the address.
  }
};
