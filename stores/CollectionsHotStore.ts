/*
 * Keeps a saved list of collections, which is empty until one is restored or assigned.
 */
import { defineStore } from './defineStore';
import type { BrowseCollection } from './records';

export class CollectionsHotStore {
  /** Newest first. */
  collections: readonly BrowseCollection[] = [];

  constructor() {
    defineStore<CollectionsHotStore>(this, {
      byReference: ['collections'],
      saved: { collections: 'list' },
    });
  }
}
