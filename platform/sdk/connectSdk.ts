import {
  DeviceEventEmitter,
  type EventSubscription,
  NativeEventEmitter,
  NativeModules,
  Platform,
} from 'react-native';
import type { Command, ConnectSdk, Query } from './connectSdk.types';
import { reportFault } from './sdkFaults';

type NativeMethod = (...args: unknown[]) => unknown;

function findMethod(
  nativeModule: string,
  method: string,
  nativeName: Command<[]>['nativeName'],
): NativeMethod | undefined {
  const name = nativeName?.[Platform.OS === 'ios' ? 'ios' : 'android'];
  if (name === null) return undefined;
  const module = NativeModules[nativeModule];
  const native = module?.[name ?? method];
  if (!native) return undefined;
  return (...args) => {
    try {
      return native.apply(module, args);
    } catch (error) {
      // Not the SDK fails here: the method doesn't take these parameters.
      reportFault(`${nativeModule}.${method}`, error);
      throw error;
    }
  };
}

export const connectSdk: ConnectSdk = (_name, nativeModule) => ({
  command:
    (method, options) =>
    (...args) => {
      const run = async () => {
        const native = findMethod(nativeModule, method, options?.nativeName);
        await (native ?? options?.unavailable)?.(...args);
      };
      // A failing SDK must not break the screen that merely told it something.
      run().catch((error) => reportFault(`${nativeModule}.${method}`, error));
    },

  query:
    <Args extends unknown[], Answer>(method: string, options: Query<Args, Answer>) =>
    async (...args: Args) => {
      const native = findMethod(nativeModule, method, options.nativeName);
      if (!native) return options.unavailable;
      if (!options.byCallback) return native(...args) as Answer;
      return new Promise<Answer>((resolve) => native(...args, resolve));
    },

  event: (name) => (listener) => {
    let subscription: EventSubscription | undefined;
    try {
      const module = NativeModules[nativeModule];
      // The module is told of its listeners, and keeps what nobody would hear.
      if (module) subscription = new NativeEventEmitter(module).addListener(name, listener);
    } catch (error) {
      // React Native refuses a module that declares a method as it can't be called.
      reportFault(`${nativeModule}.${name}`, error);
    }
    subscription ??= DeviceEventEmitter.addListener(name, listener);
    return () => subscription.remove();
  },
});
