import { comparer, intercept } from 'mobx';
import { answerAge } from '@/api/answerAge';

interface Write {
  time: number;
  /** Otherwise she has changed it on the device, or by a mutation. */
  isQuery: boolean;
  /** When the last mutation left whose answer was stored. */
  change?: number;
}

const lastWrites = new WeakMap<object, Map<PropertyKey, Write>>();
let ignoredUntil = 0;

/**
 * From now on, notes when each field of the store is written. What equals the stored value is noted
 * too, or an earlier answer could still undo it, but the store keeps what it has: nothing is drawn or
 * saved again.
 */
export function followWrites(store: object, opaque: readonly string[]): void {
  const writes = new Map<PropertyKey, Write>();
  lastWrites.set(store, writes);
  intercept(store, (change) => {
    const field = String(change.name);
    const stored: unknown = Reflect.get(store, field);
    if (change.type === 'remove') return change;
    writes.set(field, { time: answerAge.next(), isQuery: false });
    return !opaque.includes(field) && comparer.structural(stored, change.newValue) ? null : change;
  });
}

/** Whether anything has been written into the field, be it what it held already. */
export const isWritten = (store: object, field: string): boolean =>
  !!lastWrites.get(store)?.has(field);

/** From the device: older than any answer, so it keeps none out. */
export function storeSaved(store: object, field: string, value: unknown): void {
  Reflect.set(store, field, value);
  lastWrites.get(store)?.set(field, { time: 0, isQuery: false });
}

/** What has been written so far keeps no answer out: it was another customer's. */
export function ignoreEarlierWrites(): void {
  ignoredUntil = answerAge.next();
}

/**
 * Stores what an answer says, except for the fields that were written after its request had left: by
 * a later answer, or by what she has bought or tapped meanwhile. Returns whether the service should
 * be asked again, as the answer lacks a change of hers. `record` is the answer or any of its records,
 * as it came: a copy has no age. A mutation's is the latest word, unless that of a later mutation has
 * come before it. What is no answer, such as her tap, is assigned to the store as it is.
 */
export function storeAnswer<Store extends object>(
  store: Store,
  record: object,
  values: Partial<Store>,
): boolean {
  const writes = lastWrites.get(store);
  const left = answerAge.of(record);
  const time = left ?? answerAge.next();
  const change = answerAge.ofChange(record);
  if (!left && !change && process.env.NODE_ENV !== 'production') {
    throw new Error(`No answer, or a copy of one, for ${Object.keys(values)}`);
  }
  let lacksChange = false;
  for (const [field, value] of Object.entries(values)) {
    const last = writes?.get(field);
    if (change && last?.change && last.change > change) continue;
    if (last && last.time > Math.max(time, ignoredUntil)) lacksChange ||= !last.isQuery;
    else {
      Object.assign(store, { [field]: value });
      writes?.set(field, { time, isQuery: left !== undefined, change: change ?? last?.change });
    }
  }
  return lacksChange;
}
