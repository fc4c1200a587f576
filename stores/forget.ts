import type { JsonObject } from './savedKinds';

export type Kept<Field extends string = string> = 'all' | readonly Field[];

const keptBy = new WeakMap<object, Kept>();

export function markKept(store: object, fields: Kept): void {
  keptBy.set(store, fields);
}

/** Empties what the store doesn't keep. */
export function forget(store: object): void {
  const keeps = keptBy.get(store);
  if (keeps && keeps !== 'all') reset(store, (field) => keeps.includes(field));
}

/** Gives the fields the values that they have on a fresh device. */
export function reset(store: object, isKept = (_field: string) => false): void {
  const fresh = new (store.constructor as new () => JsonObject)();
  for (const [field, value] of Object.entries(fresh)) {
    if (!isKept(field)) (store as JsonObject)[field] = value;
  }
}
