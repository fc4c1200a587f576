import { phoneTime } from '@/platform/clocks';
import { rootStores } from '../index';
import type { Maybe } from '../records';
import type { DaqType } from './DAQ_TYPE';

export type ItemId = string | number | null;

/** How long one item was on screen, and what the customer did with it. It is posted as it is. */
export interface ViewableRecord {
  id: ItemId;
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
  type: DaqType;
  stock?: number | null;
  /** Of the app. */
  version: string;
}

export type ClosedViewableRecord = ViewableRecord & { endTime: Date };

/** Where an item was shown. */
export interface ViewableContext {
  userId?: Maybe<string>;
  /** In its list, counted from 0. */
  index?: Maybe<number>;
  variables?: object;
  column?: string;
  type?: Maybe<DaqType>;
  stock?: number | null;
}

export type ViewableEntry = ViewableContext & { id: ItemId };

/** What she did with an item. */
export type ViewablePatch = Pick<ViewableRecord, 'id'> &
  Partial<Pick<ViewableRecord, 'pushToDetail' | 'addToShoppingCar' | 'closet'>>;

/** An open record that begins now. */
export function newViewableRecord(entry: ViewableEntry): ViewableRecord {
  const { appStore, currentCustomerStore } = rootStores;
  const index = typeof entry.index === 'number' ? entry.index + 1 : null;
  return {
    id: entry.id,
    userId: entry.userId || currentCustomerStore.id || appStore.anonymousId,
    beginTime: phoneTime(),
    endTime: null,
    index,
    list: index !== null,
    variables: entry.variables,
    column: entry.column,
    pushToDetail: false,
    addToShoppingCar: false,
    closet: false,
    type: entry.type ?? 'Product',
    stock: entry.stock,
    version: appStore.currentVersion,
  };
}
