import { DeviceEventEmitter, NativeEventEmitter, NativeModules, Platform } from 'react-native';
import type { Command, ConnectSdk, Query } from './connectSdk.types';

type NativeMethod = (...args: unknown[]) => unknown;

function findMethod(
  nativeModule: string,
  method: string,
  nativeName: Command<[]>['nativeName'],
): NativeMethod | undefined {
  const name = nativeName?.[Platform.OS === 'ios' ? 'ios' : 'android'];
  if (name === null) return undefined;
  const module = NativeModules[nativeModule];
  return module?.[name ?? method]?.bind(module);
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
      run().catch(() => {});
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
    const module = NativeModules[nativeModule];
    // An iOS module sends its events only once it was told of a listener.
    const emitter =
      Platform.OS === 'ios' && module ? new NativeEventEmitter(module) : DeviceEventEmitter;
    const subscription = emitter.addListener(name, listener);
    return () => subscription.remove();
  },
});
