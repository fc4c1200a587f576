import { defineStore } from '../defineStore';

export class SearchStore {
  /** Most recent first. The search screen keeps it. */
  searchHistory: string[] = [];

  constructor() {
    defineStore<SearchStore>(this, {
      saved: { key: 'searchStore', fields: { searchHistory: 'list' } },
    });
  }
}
