import noop from 'lodash/noop';
import { comparer, reaction, runInAction } from 'mobx';
import { keyValueStorage } from '@/platform/device/keyValueStorage';
import { pause } from '@/platform/pause';
import { hasForgotten } from './forget';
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

/** The pause before another read grows to this in 8 seconds. Then the app goes on without the document. */
const PATIENT_PAUSE_MS = 900;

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
  isRead = false;
  private loading?: Promise<void>;

  constructor(
    private readonly store: JsonObject,
    private readonly key: string,
    private readonly fields: SavedField[],
    private readonly storage: DocumentStorage,
  ) {}

  load(): Promise<void> {
    this.loading ??= new Promise((resolve, reject) => {
      this.read(resolve).then(resolve, reject);
    });
    return this.loading;
  }

  private async read(goOn: () => void): Promise<void> {
    const saved = await this.readSaved(goOn);
    this.isRead = true;
    // Her record says whose it is, and another may have signed in since it was written.
    const isAnothers = saved.id && this.store.id && saved.id !== this.store.id;
    const untouched = isAnothers ? [] : this.fields.filter(this.isUntouched);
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

  /** What is damaged counts as nothing: the next change replaces it. */
  private async readSaved(goOn: () => void): Promise<JsonObject> {
    try {
      const saved: unknown = JSON.parse((await this.readText(goOn)) ?? '');
      return isJsonObject(saved) ? saved : {};
    } catch {
      return {};
    }
  }

  /** The phone may be locked, or the storage busy: asks ever less often until it answers. */
  private async readText(goOn: () => void): Promise<string | null> {
    for (let ms = 100; ; ms *= 1.1) {
      try {
        return await this.storage.getItem(this.key);
      } catch {
        if (ms > PATIENT_PAUSE_MS) goOn();
        await pause(ms);
      }
    }
  }

  /** A record counts by its saved members. `isWritten` misses a change inside a field. */
  private readonly isUntouched = ({ name, kind, initial }: SavedField): boolean => {
    const [now, before] = [this.store[name], initial].map((value) => toStored(kind, null, value));
    const isTouched = isWritten(this.store, name) || hasForgotten(this.store, name);
    return !isTouched && comparer.structural(now, before);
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

/** Whether the field's saved value may still come, as the document couldn't be read yet. */
export const isAwaited = (store: object, field: string): boolean =>
  documents.get(store)?.isRead === false && !hasForgotten(store, field);

/**
 * Loads the store's document, if it has one, and from then on rewrites it at every change of a saved
 * field. Await it before a decision that the initial values would get wrong: it loads only once.
 * Never rejects.
 */
export async function loadStore(store: object): Promise<void> {
  await documents.get(store)?.load();
}
