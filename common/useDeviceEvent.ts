import { useEffect } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { useLatest } from '@/platform/useLatest';

/** Hears one of the events that screens broadcast, for as long as the view exists. */
export function useDeviceEvent<Payload = undefined>(
  name: string,
  listener: (payload: Payload) => void,
) {
  const latest = useLatest(listener);
  useEffect(() => {
    const subscription = DeviceEventEmitter.addListener(name, (payload) => latest.current(payload));
    return () => subscription.remove();
  }, [name, latest]);
}
