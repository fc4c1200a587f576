import { connectSdk } from './connectSdk';

const sdk = connectSdk('RNBugly', 'RNBugly');

/** The crash reporter. */
export const RNBugly = {
  /** On iOS the shell starts it. */
  initWithoutUpgrade: sdk.command('initWithoutUpgrade', { nativeName: { ios: null } }),
  setUserId: sdk.command<[id: string]>('setUserId', { nativeName: { ios: 'setUserIdentifier' } }),
};
