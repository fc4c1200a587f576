import { DAQ_ORIGIN } from '@/api/DAQ_ORIGIN';
import { JSON_HEADERS } from '@/api/rest';
import { phoneTime } from '@/platform/clocks';
import { defineStore } from '../defineStore';
import type { Maybe, SavedTime } from '../records';
import type { DaqType } from './DAQ_TYPE';
import { getStockStatus, type StockProduct } from './getStockStatus';
import {
  type ClosedViewableRecord,
  type ItemId,
  newViewableRecord,
  type ViewableContext,
  type ViewableEntry,
  type ViewablePatch,
  type ViewableRecord,
} from './ViewableRecord';

/** An item of a list that came into view or left it. */
export interface ViewableChange {
  item: StockProduct & { id: ItemId };
  key: string;
  index: number | null;
  isViewable: boolean;
  type?: DaqType;
}

export type GetReportData = (
  index: number,
) => Maybe<Pick<ViewableContext, 'variables' | 'column' | 'index'>>;

/** The styling service keeps records of its own. */
interface RecommendServiceViewability {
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
  viewableArray: readonly { id: ItemId }[] = [];
  recommendService: RecommendServiceViewability | null = null;
  // Only members of the saved document; nothing fills them.
  newRegisterProducts: unknown[] = [];
  newRegisterCloset: unknown[] = [];
  newRegisterOnClick: unknown[] = [];

  constructor() {
    defineStore<DaqStore>(this, {
      keeps: 'all',
      // They change with every scroll, and no screen draws them.
      unobserved: ['viewableItems', 'viewableItemsRecord'],
      saved: {
        key: 'daqStore',
        fields: {
          recommendService: 'whole',
          newRegisterProducts: 'list',
          newRegisterCloset: 'list',
          newRegisterOnClick: 'list',
        },
      },
    });
  }

  /** Any change of an item whose record is open closes it. */
  updateViewableItems(changes: readonly ViewableChange[], getReportData?: GetReportData): void {
    for (const { item, key, index, isViewable, type } of changes) {
      const open = this.viewableItems.get(key);
      if (open) {
        this.addViewableItemRecord(open, key);
      } else if (isViewable) {
        const report = getReportData?.(index ?? 0) ?? {};
        const { variables, column } = report;
        const stock = getStockStatus(type, item, true);
        // A list with sections counts within them.
        const entry = { id: item.id, index: report.index ?? index, variables, column, type, stock };
        this.viewableItems.set(key, newViewableRecord(entry));
      }
    }
  }

  /** Opens the record of an item that is shown alone, in place of any that is open for it. */
  viewableSingleRecord(entry: ViewableEntry): void {
    this.viewableItems.set(String(entry.id), newViewableRecord(entry));
  }

  /** Without an open record under the key, one is made from `base` and closed at once. */
  updateViewableItemStatus(
    key: Maybe<ItemId>,
    patch: ViewablePatch,
    base?: Maybe<ViewableContext>,
  ): void {
    const open = this.viewableItems.get(String(key));
    if (open) Object.assign(open, patch);
    else this.addViewableItemRecord({ ...newViewableRecord({ ...base, id: patch.id }), ...patch });
  }

  finishAllOfViewableItems(): void {
    this.viewableArray = [];
    for (const [key, record] of this.viewableItems) this.addViewableItemRecord(record, key);
  }

  /** Closes a record; `key` is where it was open, if it was. */
  addViewableItemRecord(record: ViewableRecord, key?: string): void {
    if (key !== undefined) this.viewableItems.delete(key);
    this.viewableItemsRecord.push({ ...record, endTime: phoneTime() });
  }

  /** Drops the records that were closed up to the given time, or all of them. */
  deleteRecordByEndTime(time?: Date): void {
    this.viewableItemsRecord = time
      ? this.viewableItemsRecord.filter((record) => record.endTime > time)
      : [];
  }

  updateRecommendServiceViewability(content: RecommendServiceViewability): void {
    this.recommendService = content;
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
