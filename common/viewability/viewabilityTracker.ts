/** Lists report here what comes into view and leaves it; `daqStore` keeps the records. */
import { DAQ_ORIGIN } from '@/api/DAQ_ORIGIN';
import { phoneTime } from '@/platform/clocks';
import { appState } from '@/platform/device/appState';
import { rootStores } from '@/stores';
import { DAQ_TYPE, getDaqType } from '@/stores/app/DAQ_TYPE';
import type { GetReportData, ViewableChange } from '@/stores/app/DaqStore';
import type {
  ItemId,
  ViewableContext,
  ViewableEntry,
  ViewablePatch,
} from '@/stores/app/ViewableRecord';
import type { Maybe } from '@/stores/records';
import { Column } from './Column';
import {
  type DetailChange,
  type DetailProduct,
  getProductDetailChanges,
} from './getProductDetailChanges';

export { getStockStatus } from '@/stores/app/getStockStatus';
export { isEnableTrackScreen } from './isEnableTrackScreen';
export { DAQ_TYPE };

/** An entry of a list's `onViewableItemsChanged`. */
type ListChange = Omit<ViewableChange, 'type'> & {
  item: { __typename?: string };
  section?: { footerStatus?: string };
};

const BATCH_SIZE = 1000;
const LOOKS_IN_CLOSED_SECTION = 3;

const isTracking = () => rootStores.currentCustomerStore.enableAutoTrack;
const isActive = () => appState.current() === 'active';

function postFullBatch() {
  if (rootStores.daqStore.viewableItemsRecord.length >= BATCH_SIZE) postRecord(phoneTime());
}

function recordChanges(changes: ViewableChange[], getReportData?: GetReportData) {
  if (!isTracking()) return;
  postFullBatch();
  rootStores.daqStore.updateViewableItems(changes, getReportData);
}

/** The key of a list's item, under which its record is open. */
export const getCurrentItemKey = (id: Maybe<ItemId>, index: number) => `${id}_${index}`;

export function viewableItemsChanged(
  changes: readonly ListChange[],
  getReportData?: GetReportData,
) {
  if (!isActive()) return;
  recordChanges(
    changes.map((change) => ({ ...change, type: getDaqType(change.item.__typename) })),
    getReportData,
  );
}

export function viewableItemsCustomerPhotos(changes: readonly ListChange[], column: Column) {
  const photos = changes.map((change) => ({ ...change, type: DAQ_TYPE.CustomerPhoto }));
  recordChanges(photos, () => ({ column }));
}

export function viewableItemsLookBooks(changes: readonly ListChange[]) {
  // Banners and footers have no index, and a closed section draws only its first looks.
  const isDrawnLook = ({ index, section }: ListChange) =>
    index !== null && (index < LOOKS_IN_CLOSED_SECTION || section?.footerStatus !== 'CLOSED');
  const looks = changes.filter(isDrawnLook).map((change) => ({ ...change, type: DAQ_TYPE.Look }));
  recordChanges(looks, () => ({ column: Column.LookBooks }));
}

export function viewableItemsInProductDetails(
  changes: readonly DetailChange[],
  product?: Maybe<DetailProduct>,
) {
  if (!isActive()) return;
  for (const [column, itemChanges] of getProductDetailChanges(changes, product)) {
    recordChanges(itemChanges, () => ({ column }));
  }
}

/** Opens the record of an item that a screen shows alone. */
export function viewableSingleRecord(entry: ViewableEntry) {
  if (!isTracking() || !isActive()) return;
  postFullBatch();
  rootStores.daqStore.viewableSingleRecord(entry);
}

/** Marks what she did with an item. `base` serves only when no record is open under the key. */
export function updateViewableItemStatus(
  key: Maybe<ItemId>,
  patch: ViewablePatch,
  base?: Maybe<ViewableContext>,
) {
  if (isTracking()) rootStores.daqStore.updateViewableItemStatus(key, patch, base);
}

/** Closes the record of every item that is on screen. */
export function finishAllOfViewableItems() {
  if (isTracking()) rootStores.daqStore.finishAllOfViewableItems();
}

/** For a screen that regains focus: its list doesn't report again what it still shows. */
export function initViewableItemsOnFocus(items?: Maybe<readonly { id: ItemId }[]>) {
  rootStores.daqStore.viewableArray = items ?? [];
}

/**
 * Posts the records closed up to the given time, or all closed ones. They leave the store first,
 * so none is ever posted twice.
 */
export function postRecord(time?: Date) {
  const { daqStore } = rootStores;
  const data = daqStore.viewableItemsRecord.filter(({ endTime }) => !time || endTime <= time);
  if (!isTracking() || data.length === 0) return;

  daqStore.deleteRecordByEndTime(time);
  daqStore.submitViewabilityContent(DAQ_ORIGIN, { data });
}
