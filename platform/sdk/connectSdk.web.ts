/*
 * Routes each operation to `standIns` under the SDK's name, and calls no native module.
 */
import type { ConnectSdk } from './connectSdk.types';
import { standIns } from './standIns';

export const connectSdk: ConnectSdk = (sdk) => ({
  command:
    (method) =>
    (...args) =>
      standIns.record(sdk, method, args),

  query:
    (method, { standIn, unavailable }) =>
    (...args) =>
      standIns.answer({ sdk, method, args }, () => (standIn ? standIn(...args) : unavailable)),

  event: (name) => (listener) => standIns.listen(sdk, name, listener),
});
