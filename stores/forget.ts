import type { JsonObject } from './savedKinds';

/** Names of fields. */
export type Keeps<Field extends string = string> =
  'everything' | readonly Field[] | { allBut: readonly Field[] };

const keptBy = new WeakMap<object, Keeps>();

export function markKept(store: object, keeps: Keeps): void {
  keptBy.set(store, keeps);
}

/** Empties what the store doesn't keep. */
export function forget(store: object): void {
  const keeps = keptBy.get(store);
  if (!keeps || keeps === 'everything') return;
  reset(store, (field) =>
    'allBut' in keeps ? !keeps.allBut.includes(field) : keeps.includes(field),
  );
}

/** Gives the fields the values that they have on a fresh device. */
export function reset(store: object, isKept = (_field: string) => false): void {
  const fresh = new (store.constructor as new () => JsonObject)();
  for (const [field, value] of Object.entries(fresh)) {
    if (!isKept(field)) (store as JsonObject)[field] = value;
  }
}
