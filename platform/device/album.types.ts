export interface Album {
  /** Adds a captured picture to her photos. Rejects when it can't, as without the permission. */
  savePhoto(uri: string): Promise<void>;
}
