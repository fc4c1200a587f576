import type { JsonObject } from './savedKinds';

/** Names of fields. */
export type Keeps<Field extends string = string> =
  'everything' | readonly Field[] | { allBut: readonly Field[] };

const keptBy = new WeakMap<object, Keeps>();

export function markKept(store: object, keeps: Keeps): void {
  keptBy.set(store, keeps);
}

/** Gives every field that the store doesn't keep the value that it has on a fresh device. */
export function forget(store: object): void {
  const keeps = keptBy.get(store);
  if (!keeps || keeps === 'everything') return;
  const isKept = (field: string) =>
    'allBut' in keeps ? !keeps.allBut.includes(field) : keeps.includes(field);

  const fresh = new (store.constructor as new () => JsonObject)();
  for (const [field, value] of Object.entries(fresh)) {
    if (!isKept(field)) (store as JsonObject)[field] = value;
  }
}
