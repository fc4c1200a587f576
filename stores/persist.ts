import noop from 'lodash/noop';
import { comparer, reaction, runInAction } from 'mobx';
import { keyValueStorage } from '@/platform/device/keyValueStorage';
import { pause } from '@/platform/pause';
import { fromStored, isJsonObject, type JsonObject, type SavedKind, toStored } from './savedKinds';
import { ignoreEarlierWrites, isWritten } from './storeAnswer';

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
const PAUSES_MS = [100, 300, 600, 1000];

interface SavedField {
  name: string;
  kind: SavedKind;
  initial: unknown;
}

/** The one JSON object in which a store keeps its saved fields on the device. */
class StoreDocument {
  private state: 'unbound' | 'reading' | 'failed' | 'writing' = 'unbound';
  private isWriteOwed = false;
  /** She has signed out before the document was read: only these fields may still come from it. */
  private kept?: readonly string[];
  /** The latest one. */
  loading: Promise<void> = Promise.resolve();

  constructor(
    private readonly store: JsonObject,
    private readonly key: string,
    private readonly fields: SavedField[],
    private readonly storage: DocumentStorage,
  ) {}

  load(): Promise<void> {
    if (this.state !== 'reading') this.loading = this.read();
    return this.loading;
  }

  forget(keeps: readonly string[]): void {
    if (this.state === 'writing') return;
    this.kept = keeps;
    this.save();
  }

  private async read(): Promise<void> {
    if (this.state === 'unbound') this.watch();
    const hasFailed = this.state === 'failed';
    if (hasFailed) this.state = 'reading';
    try {
      const text = await this.readText();
      const stored: unknown = text && JSON.parse(text);
      // Read before the load's own changes count as one: they are in the storage already.
      const { isWriteOwed } = this;
      if (isJsonObject(stored)) this.apply(stored, hasFailed);
      this.isWriteOwed = isWriteOwed;
    } catch (error) {
      if (this.state === 'reading' && !hasFailed) {
        this.state = 'failed';
        if (!this.fields.every(this.isUntouched)) this.save();
      }
      // Unreadable once more, it is replaced by the next change.
      if (!hasFailed) throw error;
    }
    this.state = 'writing';
    this.kept = undefined;
    if (this.isWriteOwed) this.save();
    this.isWriteOwed = false;
  }

  /** Until it has failed for good nothing is written, or one bad moment would cost all that was saved. */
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

  private watch(): void {
    this.state = 'reading';
    let isWatching = false;
    reaction(
      () => {
        isWatching = true;
        return this.toText();
      },
      (text) => this.save(text),
    );
    // Within an action or a drawing it begins only after that, and may have missed a change.
    this.isWriteOwed ||= !isWatching;
  }

  /** After a failed load, what has been written since stays. */
  private apply(stored: JsonObject, hasFailed: boolean): void {
    // Another customer has signed in before it could be read.
    if (this.store.id && stored.id && stored.id !== this.store.id) return;
    const isOpen = (field: SavedField) =>
      (!this.kept || this.kept.includes(field.name)) && (!hasFailed || this.isUntouched(field));
    runInAction(() => {
      for (const { name, kind, initial } of this.fields.filter(isOpen)) {
        const value = fromStored(kind, initial, stored[name]);
        if (value !== undefined) this.store[name] = value;
      }
      if (!hasFailed) ignoreEarlierWrites();
    });
  }

  private readonly isUntouched = ({ name, initial }: SavedField): boolean =>
    !isWritten(this.store, name) && comparer.structural(this.store[name], initial);

  private toText(): string {
    const members = this.fields.map(({ name, kind, initial }) => [
      name,
      toStored(kind, initial, this.store[name]),
    ]);
    return JSON.stringify(Object.fromEntries(members));
  }

  /** Written before the document was read, the initial values would replace the saved ones. */
  private save(text = this.toText()): void {
    if (this.state === 'writing') {
      // A failure is not shown: the next change writes the whole document again.
      this.storage.setItem(this.key, text).catch(noop);
    } else {
      this.isWriteOwed = true;
      if (this.state === 'failed') this.loading = this.read();
    }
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
 * field. Calling it again only loads again. Rejects when the document can't be read or isn't JSON;
 * then it is read once more before the first write over it.
 */
export async function loadStore(store: object): Promise<void> {
  await documents.get(store)?.load();
}

/** After a sign-out: a document that is read only now brings back nothing but what the store keeps. */
export const forgetSaved = (store: object, keeps: readonly string[]): void =>
  documents.get(store)?.forget(keeps);

/** For a decision that the initial values would get wrong. Never rejects. */
export async function whenRead(store: object): Promise<void> {
  await documents.get(store)?.loading.catch(() => {});
}
