import { DAQ_ORIGIN } from '../api/clients';
import { JSON_HEADERS } from '../api/rest';
import { defineStore } from './defineStore';
import type { Maybe, SavedTime } from './records';

/** How long one item was on screen, and what the customer did with it. It is posted as it is. */
export interface ViewableRecord {
  id: string | number;
  /** The customer's id, else the anonymous one. */
  userId: string;
  beginTime: Date;
  /** Null while the record is open. */
  endTime: Date | null;
  /** Counted from 1; null for an item that is shown alone. */
  index: number | null;
  list: boolean;
  /** Of the list's query. */
  variables?: object;
  column?: string;
  pushToDetail: boolean;
  addToShoppingCar: boolean;
  closet: boolean;
  type: 'Product' | 'Look' | 'CustomerPhoto' | 'Collection';
  stock?: number | null;
  /** Of the app. */
  version: string;
}

export type ClosedViewableRecord = ViewableRecord & { endTime: Date };

/** The styling service keeps records of its own. */
export interface RecommendServiceViewability {
  start_time: SavedTime;
  data: object[];
}

/** The records of what the customer has seen, until they are posted. */
export class DaqStore {
  /** The open records, by item key. */
  viewableItems = new Map<string, ViewableRecord>();
  /** The closed records, in closing order. */
  viewableItemsRecord: ClosedViewableRecord[] = [];
  /** The visible items of the focused list, for tiles that play only while they are seen. */
  viewableArray: readonly { id: string | number | null }[] = [];
  recommendService: RecommendServiceViewability | null = null;
  // Only members of the saved document; nothing fills them.
  newRegisterProducts: unknown[] = [];
  newRegisterCloset: unknown[] = [];
  newRegisterOnClick: unknown[] = [];

  constructor() {
    defineStore<DaqStore>(this, {
      byReference: ['viewableArray'],
      // They change with every scroll, and no screen draws them.
      unobserved: ['viewableItems', 'viewableItemsRecord'],
      saved: {
        recommendService: 'whole',
        newRegisterProducts: 'list',
        newRegisterCloset: 'list',
        newRegisterOnClick: 'list',
      },
    });
  }

  finishAllOfViewableItems(): void {
    this.viewableArray = [];
    for (const [key, record] of this.viewableItems) this.addViewableItemRecord(record, key);
  }

  /** Closes a record; `key` is where it was open, if it was. */
  addViewableItemRecord(record: ViewableRecord, key?: string): void {
    if (key !== undefined) this.viewableItems.delete(key);
    this.viewableItemsRecord.push({ ...record, endTime: new Date() });
  }

  /** Drops the records that were closed up to the given time, or all of them. */
  deleteRecordByEndTime(time?: Date): void {
    this.viewableItemsRecord = time
      ? this.viewableItemsRecord.filter((record) => record.endTime > time)
      : [];
  }

  resetNewRegisterData(): void {
    this.newRegisterProducts = [];
    this.newRegisterCloset = [];
    this.newRegisterOnClick = [];
  }

  submitRecommendServiceViewability(): void {
    this.submitViewabilityContent(`${DAQ_ORIGIN}/recommend_service`, this.recommendService);
    this.recommendService = null;
  }

  submitViewabilityContent(url: Maybe<string>, content: Maybe<object>): void {
    if (!url || !content) return;
    fetch(url, {
      method: 'POST',
      credentials: 'include',
      // The endpoint is used to this encoding on a body that is plain text.
      headers: { ...JSON_HEADERS, 'Content-Encoding': 'gzip' },
      body: JSON.stringify(content),
    }).catch(() => {
      // Statistics: a lost post is neither shown nor repeated.
    });
  }
}
