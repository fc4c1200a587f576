import { connectSdk } from './connectSdk';
import type { ConnectSdk } from './connectSdk.types';
import { vendors } from './vendors';

/** Connects an SDK that isn't ours: until she has agreed it is as if the phone had none. */
export const connectVendor: ConnectSdk = (...names) => {
  const sdk = connectSdk(...names);
  return {
    ...sdk,
    command(method, options) {
      const run = sdk.command(method, options);
      return (...args) => {
        if (vendors.mayRun) run(...args);
      };
    },
    query(method, options) {
      const ask = sdk.query(method, options);
      return async (...args) => (vendors.mayRun ? ask(...args) : options.unavailable);
    },
  };
};
