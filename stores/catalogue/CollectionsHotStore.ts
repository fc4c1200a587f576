import { toMoment } from '@/platform/clocks';
import { defineStore } from '../defineStore';
import type { BrowseCollection, Maybe } from '../records';

type HotCollection = BrowseCollection & { activated_since?: Maybe<string> };

const activationTime = ({ activated_since }: HotCollection) => toMoment(activated_since) || 0;

export class CollectionsHotStore {
  /** Newest first. */
  collections: readonly HotCollection[] = [];

  constructor() {
    defineStore<CollectionsHotStore>(this, {
      keeps: 'all',
      saved: { key: 'hot', fields: { collections: 'list' } },
    });
  }

  /** Of two that are equally new, the later one in the given list comes first. */
  updateHot(collections: readonly HotCollection[]): void {
    this.collections = [...collections]
      .sort((a, b) => activationTime(a) - activationTime(b))
      .reverse();
  }
}
