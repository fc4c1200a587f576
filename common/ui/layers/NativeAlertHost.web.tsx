/*
 * Draws one alert at a time, the queue's first text, and mounts a new one when that text changes.
 */
import { type ReactNode, useSyncExternalStore } from 'react';
import { alertQueue } from '@/platform/device/alertQueue';
import { InPageAlert } from './InPageAlert';

/** Draws what `nativeAlert` shows. */
export function NativeAlertHost(): ReactNode {
  const text = useSyncExternalStore(alertQueue.subscribe, alertQueue.first);
  return text === undefined ? null : <InPageAlert key={text} text={text} />;
}
