import difference from 'lodash/difference';
import isPlainObject from 'lodash/isPlainObject';
import {
  type AnnotationMapEntry,
  configure,
  isObservable,
  makeObservable,
  observable,
  observe,
} from 'mobx';
import { type Kept, markKept } from './forget';
import { markSaved, type SavedDocument } from './persist';
import { followWrites } from './storeAnswer';

// Screens assign store fields directly, outside of any action.
configure({ enforceActions: 'never' });

type Field<Store> = keyof Store & string;

interface StoreOptions<Store> {
  /**
   * Fields whose inside changes. All others are only ever replaced whole: a change inside them would be
   * neither drawn nor saved, so they are frozen outside of a release.
   */
  changeInside?: Field<Store>[];
  /** Fields that can't be compared, such as elements, or whose every change counts: a toast. */
  opaque?: Field<Store>[];
  /** Fields that nothing redraws for. */
  unobserved?: Field<Store>[];
  /** The store's document on the device, which `rootStores` loads when it makes the store. */
  saved?: SavedDocument<Field<Store>>;
  /**
   * What outlives a customer's session, because it is the device's or anybody's. All the rest is
   * taken as hers, and returns to its initial value.
   */
  keeps?: Kept<Field<Store>>;
}

/**
 * Called in a store's constructor: its fields become observable, its getters computed, and its
 * methods actions that are bound to the instance.
 */
export function defineStore<Store extends object>(
  store: Store,
  { changeInside = [], opaque = [], unobserved = [], saved, keeps = [] }: StoreOptions<Store> = {},
): void {
  if (saved) markSaved(store, saved);
  markKept(store, keeps);

  const fields = Object.keys(store);
  const frozen =
    process.env.NODE_ENV === 'production'
      ? []
      : difference(fields, changeInside, opaque, unobserved);
  for (const field of frozen) freeze(Reflect.get(store, field));

  // True leaves the choice to mobx, like `makeAutoObservable`, which refuses a class with a base.
  const annotations: Record<string, AnnotationMapEntry> = {};
  for (const name of methodNames(store)) annotations[name] = true;
  for (const field of fields) annotations[field] = observable.ref;
  for (const field of changeInside) annotations[field] = observable;
  for (const field of unobserved) annotations[field] = false;
  makeObservable<object>(store, annotations, { autoBind: true });
  followWrites(store, opaque);
  for (const field of frozen) {
    observe(store, field as keyof Store, ({ newValue }) => freeze(newValue));
  }
}

/** What then refuses to change inside belongs in `changeInside`. */
function freeze(value: unknown): void {
  if (!(Array.isArray(value) || isPlainObject(value))) return;
  if (isObservable(value) || Object.isFrozen(value)) return;
  Object.freeze(value);
  Object.values(value as object).forEach(freeze);
}

/** Those of its base classes included. */
function methodNames(object: object): string[] {
  const prototype = Object.getPrototypeOf(object);
  if (prototype === Object.prototype) return [];
  const names = Object.getOwnPropertyNames(prototype).filter((name) => name !== 'constructor');
  return [...names, ...methodNames(prototype)];
}
