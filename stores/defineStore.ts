import { type AnnotationMapEntry, configure, makeObservable, observable } from 'mobx';
import { type Keeps, markKept } from './forget';
import { type DocumentStorage, markSaved } from './persist';
import type { SavedKind } from './savedKinds';
import { followWrites } from './storeAnswer';

// Screens assign store fields directly, outside of any action.
configure({ enforceActions: 'never' });

type Field<Store> = keyof Store & string;

interface StoreOptions<Store> {
  /**
   * Fields that are only ever replaced whole: elements, functions and lists from the server. A
   * change inside them is neither drawn nor saved, which is why such lists are typed `readonly`.
   */
  byReference?: Field<Store>[];
  /** Fields that nothing redraws for. */
  unobserved?: Field<Store>[];
  /** The fields of the store's document on the device, once `bindStore` has given it a key. */
  saved?: { [Name in Field<Store>]?: SavedKind };
  /** Where that document is kept, if not in the key-value storage as it is. */
  storage?: DocumentStorage;
  /**
   * What outlives a customer's session, because it is the device's or anybody's. All the rest is
   * taken as hers, and returns to its initial value.
   */
  keeps?: Keeps<Field<Store>>;
}

/**
 * Called in a store's constructor: its fields become observable, its getters computed, and its
 * methods actions that are bound to the instance.
 */
export function defineStore<Store extends object>(
  store: Store,
  { byReference = [], unobserved = [], saved, storage, keeps = [] }: StoreOptions<Store> = {},
): void {
  if (saved) markSaved(store, saved, storage);
  markKept(store, keeps);

  // True leaves the choice to mobx, like `makeAutoObservable`, which refuses a class with a base.
  const annotations: Record<string, AnnotationMapEntry> = {};
  for (const name of [...Object.keys(store), ...methodNames(store)]) {
    if (name !== 'constructor') annotations[name] = true;
  }
  for (const field of byReference) annotations[field] = observable.ref;
  for (const field of unobserved) annotations[field] = false;
  makeObservable<object>(store, annotations, { autoBind: true });
  followWrites(store);
}

/** Those of its base classes included. */
function methodNames(object: object): string[] {
  const prototype = Object.getPrototypeOf(object);
  if (prototype === Object.prototype) return [];
  return [...Object.getOwnPropertyNames(prototype), ...methodNames(prototype)];
}
