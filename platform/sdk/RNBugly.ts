/*
 * Goes through `connectVendor`, so a call made before she has agreed is dropped, not queued.
 */
import { connectVendor } from './connectVendor';

const sdk = connectVendor('RNBugly', 'RNBugly');

/** The crash reporter. */
export const RNBugly = {
  initWithoutUpgrade: sdk.command('initWithoutUpgrade'),
  setUserId: sdk.command<[id: string]>('setUserId', { nativeName: { ios: 'setUserIdentifier' } }),
};
