/*
 * Holds the look themes and names them for saving under the key 'lookbook'. Each update replaces
 * the whole list, and a null or missing answer empties it.
 */
import type { QUERY_LOOKTHEMES } from '@/api/groups/lookbook';
import { defineStore } from '../defineStore';
import type { Answer, Maybe } from '../records';

type LookTheme = Answer<typeof QUERY_LOOKTHEMES, 'look_themes'>;

export class LookBookStore {
  lookbooks: readonly LookTheme[] = [];

  constructor() {
    defineStore<LookBookStore>(this, {
      keeps: 'all',
      saved: { key: 'lookbook', fields: { lookbooks: 'list' } },
    });
  }

  updateLookBooks(lookbooks?: Maybe<readonly LookTheme[]>): void {
    this.lookbooks = lookbooks ?? [];
  }
}
