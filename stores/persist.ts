import { reaction, runInAction } from 'mobx';
import { keyValueStorage } from '@/platform/device/keyValueStorage';
import { fromStored, isJsonObject, type JsonObject, type SavedKind, toStored } from './savedKinds';
import { ignoreEarlierWrites } from './storeAnswer';

export interface DocumentStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
}

interface SavedField {
  name: string;
  kind: SavedKind;
  initial: unknown;
}

/** The one JSON object in which a store keeps its saved fields on the device. */
class StoreDocument {
  private state: 'unbound' | 'firstLoad' | 'writing' = 'unbound';
  private isWriteOwed = false;
  /** Of the latest load, whatever its outcome. */
  loaded: Promise<void> = Promise.resolve();

  constructor(
    private readonly store: JsonObject,
    private readonly fields: SavedField[],
    private readonly storage: DocumentStorage,
  ) {}

  async load(key: string): Promise<void> {
    if (this.state === 'unbound') this.watch(key);

    let stored: unknown;
    try {
      const text = await this.storage.getItem(key);
      if (text) stored = JSON.parse(text);
    } finally {
      // Read before the load's own changes count as one: they are in the storage already.
      const isWriteOwed = this.isWriteOwed;
      if (isJsonObject(stored)) this.apply(stored);
      this.state = 'writing';
      this.isWriteOwed = false;
      if (isWriteOwed) this.write(key, this.toText());
    }
  }

  private watch(key: string): void {
    this.state = 'firstLoad';
    reaction(
      () => this.toText(),
      (text) => {
        // Written before the first load, the initial values would replace the saved ones.
        if (this.state === 'firstLoad') this.isWriteOwed = true;
        else this.write(key, text);
      },
    );
  }

  private apply(stored: JsonObject): void {
    runInAction(() => {
      for (const { name, kind, initial } of this.fields) {
        const value = fromStored(kind, initial, stored[name]);
        if (value !== undefined) this.store[name] = value;
      }
      ignoreEarlierWrites();
    });
  }

  private toText(): string {
    const members = this.fields.map(({ name, kind, initial }) => [
      name,
      toStored(kind, initial, this.store[name]),
    ]);
    return JSON.stringify(Object.fromEntries(members));
  }

  private write(key: string, text: string): void {
    // A failure is not shown: the next change writes the whole document again.
    this.storage.setItem(key, text).catch(() => {});
  }
}

const documents = new WeakMap<object, StoreDocument>();

/** Notes the saved fields of a store that still holds its initial values; see `defineStore`. */
export function markSaved(
  store: object,
  kinds: Partial<Record<string, SavedKind>>,
  storage: DocumentStorage = keyValueStorage,
): void {
  const values = store as JsonObject;
  const fields = Object.entries(kinds).flatMap(([name, kind]) =>
    kind ? [{ name, kind, initial: values[name] }] : [],
  );
  documents.set(store, new StoreDocument(values, fields, storage));
}

/**
 * Loads the store's document and from then on rewrites it at every change of a saved field.
 * Calling it again only loads again. Rejects when the document can't be read or isn't JSON.
 */
export async function bindStore(key: string, store: object): Promise<void> {
  const document = documents.get(store);
  if (!document) throw new Error(`The store for "${key}" has no saved fields.`);
  const loading = document.load(key);
  document.loaded = loading.catch(() => {});
  await loading;
}

/** For a decision that the initial values would get wrong. Never rejects. */
export async function whenRead(store: object): Promise<void> {
  await documents.get(store)?.loaded;
}
