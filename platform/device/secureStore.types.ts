/** Secrets. Calls run one after the other; a failure rejects its own call only. */
export interface SecureStore {
  /** False in a browser, where a value lasts only as long as the page. */
  isAvailable: boolean;
  /** Keys are made of letters, digits, ".", "-" and "_". */
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}
