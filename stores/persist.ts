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

const parse = (text: string | null): unknown => text && JSON.parse(text);

interface SavedField {
  name: string;
  kind: SavedKind;
  initial: unknown;
}

/** The one JSON object in which a store keeps its saved fields on the device. */
class StoreDocument {
  private state: 'unbound' | 'firstLoad' | 'failed' | 'writing' = 'unbound';
  private isWriteOwed = false;
  /** The latest one. */
  loading: Promise<void> = Promise.resolve();

  constructor(
    private readonly store: JsonObject,
    private readonly key: string,
    private readonly fields: SavedField[],
    private readonly storage: DocumentStorage,
  ) {}

  load(): Promise<void> {
    if (this.state !== 'firstLoad') this.loading = this.read();
    return this.loading;
  }

  private async read(): Promise<void> {
    if (this.state === 'unbound') this.watch();
    if (this.state === 'failed') this.state = 'firstLoad';
    try {
      const stored = parse(await this.readText());
      // Read before the load's own changes count as one: they are in the storage already.
      const { isWriteOwed } = this;
      runInAction(() => {
        if (this.apply(stored, this.fields)) ignoreEarlierWrites();
      });
      this.beginWriting(isWriteOwed);
    } catch (error) {
      if (this.state === 'firstLoad') {
        this.state = 'failed';
        if (!this.fields.every(this.isUntouched)) this.loading = this.readOnceMore();
      }
      throw error;
    }
  }

  /** After a failed load, before the first write over the document. What has changed since stays. */
  private async readOnceMore(): Promise<void> {
    this.state = 'firstLoad';
    await this.storage
      .getItem(this.key)
      .then((text) => this.apply(parse(text), this.fields.filter(this.isUntouched)))
      .catch(noop);
    this.beginWriting(true);
  }

  /** Also what a sign-out has emptied was written, though it looks untouched. */
  private readonly isUntouched = ({ name, initial }: SavedField): boolean =>
    !isWritten(this.store, name) && comparer.structural(this.store[name], initial);

  private beginWriting(isWriteOwed: boolean): void {
    this.state = 'writing';
    this.isWriteOwed = false;
    if (isWriteOwed) this.write(this.toText());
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
    this.state = 'firstLoad';
    let isWatching = false;
    reaction(
      () => {
        isWatching = true;
        return this.toText();
      },
      (text) => {
        // Written before the first load, the initial values would replace the saved ones.
        if (this.state === 'firstLoad') this.isWriteOwed = true;
        else if (this.state === 'failed') this.loading = this.readOnceMore();
        else this.write(text);
      },
    );
    // Within an action or a drawing it begins only after that, and may have missed a change.
    this.isWriteOwed = !isWatching;
  }

  private apply(stored: unknown, fields: SavedField[]): boolean {
    if (!isJsonObject(stored)) return false;
    runInAction(() => {
      for (const { name, kind, initial } of fields) {
        const value = fromStored(kind, initial, stored[name]);
        if (value !== undefined) this.store[name] = value;
      }
    });
    return true;
  }

  private toText(): string {
    const members = this.fields.map(({ name, kind, initial }) => [
      name,
      toStored(kind, initial, this.store[name]),
    ]);
    return JSON.stringify(Object.fromEntries(members));
  }

  private write(text: string): void {
    // A failure is not shown: the next change writes the whole document again.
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
 * field. Calling it again only loads again. Rejects when the document can't be read or isn't JSON.
 */
export async function loadStore(store: object): Promise<void> {
  await documents.get(store)?.load();
}

/** For a decision that the initial values would get wrong. Never rejects. */
export async function whenRead(store: object): Promise<void> {
  await documents.get(store)?.loading.catch(() => {});
}
