import { type AnnotationMapEntry, configure, makeObservable, observable } from 'mobx';
import { markKept } from './forget';
import { markSaved, type SavedDocument } from './persist';
import { followWrites } from './storeAnswer';

// Screens assign store fields directly, outside of any action.
configure({ enforceActions: 'never' });

type Field<Store> = keyof Store & string;

interface StoreOptions<Store> {
  /**
   * Fields that are only ever replaced whole, such as lists from the server. A change inside them is
   * neither drawn nor saved, which is why such lists are typed `readonly`.
   */
  byReference?: Field<Store>[];
  /** The same for what can't be compared, such as elements, or counts each time: a toast. */
  opaque?: Field<Store>[];
  /** Fields that nothing redraws for. */
  unobserved?: Field<Store>[];
  /** The store's document on the device, which `rootStores` loads when it makes the store. */
  saved?: SavedDocument<Field<Store>>;
  /**
   * What outlives a customer's session, because it is the device's or anybody's. All the rest is
   * taken as hers, and returns to its initial value.
   */
  keeps?: readonly Field<Store>[];
}

/**
 * Called in a store's constructor: its fields become observable, its getters computed, and its
 * methods actions that are bound to the instance.
 */
export function defineStore<Store extends object>(
  store: Store,
  { byReference = [], opaque = [], unobserved = [], saved, keeps = [] }: StoreOptions<Store> = {},
): void {
  if (saved) markSaved(store, saved);
  markKept(store, keeps);

  // True leaves the choice to mobx, like `makeAutoObservable`, which refuses a class with a base.
  const annotations: Record<string, AnnotationMapEntry> = {};
  for (const name of [...Object.keys(store), ...methodNames(store)]) {
    if (name !== 'constructor') annotations[name] = true;
  }
  for (const field of [...byReference, ...opaque]) annotations[field] = observable.ref;
  for (const field of unobserved) annotations[field] = false;
  makeObservable<object>(store, annotations, { autoBind: true });
  followWrites(store, opaque);
}

/** Those of its base classes included. */
function methodNames(object: object): string[] {
  const prototype = Object.getPrototypeOf(object);
  if (prototype === Object.prototype) return [];
  return [...Object.getOwnPropertyNames(prototype), ...methodNames(prototype)];
}
