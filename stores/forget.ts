import type { JsonObject } from './savedKinds';

export type Kept<Field extends string = string> = 'all' | readonly Field[];

const keptBy = new WeakMap<object, Kept>();
const forgotten = new WeakMap<object, readonly string[]>();

export function markKept(store: object, fields: Kept): void {
  keptBy.set(store, fields);
}

/** Empties what the store doesn't keep. */
export function forget(store: object): void {
  const keeps = keptBy.get(store);
  if (!keeps || keeps === 'all') return;
  forgotten.set(store, keeps);
  reset(store, (field) => keeps.includes(field));
}

/** Whether the field was emptied in this run: nothing older belongs there. */
export const hasForgotten = (store: object, field: string): boolean =>
  forgotten.get(store)?.includes(field) === false;

/** Gives the fields the values that they have on a fresh device. */
export function reset(store: object, isKept = (_field: string) => false): void {
  const fresh = new (store.constructor as new () => JsonObject)();
  for (const [field, value] of Object.entries(fresh)) {
    if (!isKept(field)) (store as JsonObject)[field] = value;
  }
}
