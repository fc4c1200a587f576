import noop from 'lodash/noop';
import { comparer, reaction, runInAction } from 'mobx';
import { keyValueStorage } from '@/platform/device/keyValueStorage';
import { pause } from '@/platform/pause';
import { fromStored, isJsonObject, type JsonObject, type SavedKind, toStored } from './savedKinds';
import { isWritten, storeSaved } from './storeAnswer';

export interface DocumentStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
}

/** An update of the app must still find what an earlier version saved: don't respell the names. */
export interface SavedDocument<Field extends string = string> {
  key: string;
  fields: { [Name in Field]?: SavedKind };
  /** If not the key-value storage as it is. */
  storage?: DocumentStorage;
}

/** Before each further try of a read that fails: the phone may be locked, or the storage busy. */
const PAUSES_MS = [100, 300, 600, 1000, 2000, 4000];

interface SavedField {
  name: string;
  kind: SavedKind;
  initial: unknown;
}

/**
 * The one JSON object in which a store keeps its saved fields on the device. Nothing is written before
 * it was read, and what has changed by then stays as it is.
 */
class StoreDocument {
  private reading?: Promise<void>;

  constructor(
    private readonly store: JsonObject,
    private readonly key: string,
    private readonly fields: SavedField[],
    private readonly storage: DocumentStorage,
  ) {}

  load(): Promise<void> {
    this.reading ??= this.read();
    return this.reading;
  }

  private async read(): Promise<void> {
    const saved = await this.readSaved();
    const untouched = this.fields.filter(this.isUntouched);
    runInAction(() => {
      for (const { name, kind, initial } of untouched) {
        const value = fromStored(kind, initial, saved[name], this.store[name]);
        if (value !== undefined) storeSaved(this.store, name, value);
      }
    });
    reaction(
      () => this.toText(),
      (text) => this.save(text),
      { fireImmediately: untouched.length < this.fields.length },
    );
  }

  /** What is damaged, or can't be read for so long, counts as nothing: the next change replaces it. */
  private async readSaved(): Promise<JsonObject> {
    try {
      const saved: unknown = JSON.parse((await this.readText()) ?? '');
      return isJsonObject(saved) ? saved : {};
    } catch {
      return {};
    }
  }

  private async readText(): Promise<string | null> {
    for (const ms of PAUSES_MS) {
      try {
        return await this.storage.getItem(this.key);
      } catch {
        await pause(ms);
      }
    }
    return this.storage.getItem(this.key);
  }

  /** A record counts by its saved members. `isWritten` misses a change inside a field. */
  private readonly isUntouched = ({ name, kind, initial }: SavedField): boolean => {
    const [now, before] = [this.store[name], initial].map((value) => toStored(kind, null, value));
    return !isWritten(this.store, name) && comparer.structural(now, before);
  };

  private toText(): string {
    const members = this.fields.map(({ name, kind, initial }) => [
      name,
      toStored(kind, initial, this.store[name]),
    ]);
    return JSON.stringify(Object.fromEntries(members));
  }

  /** A failure is not shown: the next change writes the whole document again. */
  private save(text: string): void {
    this.storage.setItem(this.key, text).catch(noop);
  }
}

const documents = new WeakMap<object, StoreDocument>();

/** Notes the saved fields of a store that still holds its initial values; see `defineStore`. */
export function markSaved(
  store: object,
  { key, fields: kinds, storage = keyValueStorage }: SavedDocument,
): void {
  const values = store as JsonObject;
  const fields = Object.entries(kinds).flatMap(([name, kind]) =>
    kind ? [{ name, kind, initial: values[name] }] : [],
  );
  documents.set(store, new StoreDocument(values, key, fields, storage));
}

/**
 * Loads the store's document, if it has one, and from then on rewrites it at every change of a saved
 * field. Await it before a decision that the initial values would get wrong: it loads only once.
 * Never rejects.
 */
export async function loadStore(store: object): Promise<void> {
  await documents.get(store)?.load();
}
