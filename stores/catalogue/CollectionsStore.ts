import type { QUERY_COLLECTION_HYBRID } from '@/api/groups/collections';
import type { QUERY_CUSTOMER_RECALL_INFOMATION } from '@/api/groups/me';
import { defineStore } from '../defineStore';
import type { Answer, BrowseCollection, Maybe, Member } from '../records';

type HybridCollection = Member<
  Answer<typeof QUERY_COLLECTION_HYBRID, 'collection_hybrid'>,
  'items'
>;

type OfferedTopic = Answer<typeof QUERY_CUSTOMER_RECALL_INFOMATION, 'recall_topic'>;
/** The answer to redeeming the offer lacks the two descriptions. */
export type RecallTopic = Omit<OfferedTopic, 'sub_title' | 'full_description'> &
  Partial<OfferedTopic>;

/** The collections of the home tab. */
export class CollectionsStore {
  browse_collections: readonly BrowseCollection[] = [];
  /** Collections and look themes in one list. */
  hybrid_collections: readonly HybridCollection[] = [];
  /** The one collection that goes with the offer to a former member. */
  recall_collections: RecallTopic | null = null;

  constructor() {
    defineStore<CollectionsStore>(this, {
      keeps: ['browse_collections', 'hybrid_collections'],
      saved: {
        key: 'collections',
        fields: {
          browse_collections: 'list',
          hybrid_collections: 'list',
          recall_collections: 'whole',
        },
      },
    });
  }

  updateCollections(collections?: Maybe<readonly BrowseCollection[]>): void {
    this.browse_collections = collections ?? [];
  }

  updateHybridCollections(collections?: Maybe<readonly HybridCollection[]>): void {
    this.hybrid_collections = collections ?? [];
  }

  updateRecallCollections(topic?: Maybe<RecallTopic>): void {
    this.recall_collections = topic ?? null;
  }
}
