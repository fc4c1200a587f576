export interface Cookie {
  name: string;
  value: string;
  domain?: string;
  path?: string;
}

/** A cookie as the app keeps it outside the jar. */
export interface CookieCopy {
  name: string;
  value: string;
  domain?: string | null;
  path?: string | null;
  origin?: string;
  version?: string;
  /** An ISO 8601 time. */
  expiration: string;
}

export interface CookieJar {
  /** Those of the origin, by name. */
  read(origin: string): Promise<Record<string, Cookie>>;
  /**
   * True exactly when the jar holds the cookie afterwards. Rejects where there is no jar for now, as while
   * Android replaces its web engine.
   */
  restore(origin: string, copy: CookieCopy): Promise<boolean>;
  clear(): Promise<void>;
}
