export interface Clipboard {
  write(text: string): Promise<void>;
  /** In a browser, what the app wrote last: a real read would ask for a permission. */
  read(): Promise<string>;
}
