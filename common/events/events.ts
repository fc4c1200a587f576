import { callSafely } from '@/api/failures';
import type { AppEvents } from './AppEvents';

type EventName = keyof AppEvents;
type Payload<Name extends EventName> = AppEvents[Name] extends undefined ? [] : [AppEvents[Name]];

const listeners = new Map<EventName, Set<(payload: never) => void>>();

/** One listener's error keeps the event from no other. */
export function emit<Name extends EventName>(name: Name, ...[payload]: Payload<Name>): void {
  for (const listener of [...(listeners.get(name) ?? [])]) {
    callSafely(() => listener(payload as never));
  }
}

/** Outside a view. Returns the function that ends it. */
export function listenTo<Name extends EventName>(
  name: Name,
  listener: (payload: AppEvents[Name]) => void,
): () => void {
  const all = listeners.get(name) ?? new Set();
  listeners.set(name, all.add(listener));
  return () => void all.delete(listener);
}
