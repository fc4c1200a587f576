/** What a product list tells viewability tracking. */
import type { ViewToken } from 'react-native';
import { rootStores } from '@/stores';
import { getDaqType } from '@/stores/app/DAQ_TYPE';
import {
  getCurrentItemKey,
  getStockStatus,
  isEnableTrackScreen,
  updateViewableItemStatus,
  viewableItemsChanged,
} from '../../viewability/viewabilityTracker';
import { type GetListReportData, isBanner, type ListItem } from './ListItem';
import type { Row } from './ListRow';

export const VIEWABILITY = { itemVisiblePercentThreshold: 75, minimumViewTime: 1000 };

export interface ReportProps<Item> {
  /** With it, the list reports what is in view only while this route is in front. */
  route?: { name: string };
  getReportData?: GetListReportData;
  /** Gets the items in view after each change. */
  onViewableItems?(items: Item[]): void;
}

export function reportTap(item: ListItem, index: number, getReportData?: GetListReportData) {
  updateViewableItemStatus(
    getCurrentItemKey(item.id, index),
    { id: item.id ?? null, pushToDetail: true },
    {
      ...getReportData?.(index),
      type: getDaqType(item.__typename),
      stock: getStockStatus(null, item, true),
    },
  );
}

/** The list reports rows; records are kept of their items, banners and header places aside. */
const toItemChanges = (rows: ViewToken<Row>[]) =>
  rows.flatMap(({ item: { start, items }, isViewable }) =>
    items.flatMap((item, column) => {
      if (!item.__typename || isBanner(item)) return [];
      const index = start + column;
      return {
        item,
        index,
        key: getCurrentItemKey(item.id, index),
        isViewable,
      };
    }),
  );

export function reportVisibility<Item extends ListItem>(
  { changed, viewableItems }: { changed: ViewToken<Row>[]; viewableItems: ViewToken<Row>[] },
  { route, getReportData, onViewableItems }: ReportProps<Item>,
) {
  const { modalStore, daqStore } = rootStores;
  const { currentRoute } = modalStore;
  if (route && route.name !== currentRoute) return;

  const items = toItemChanges(viewableItems).map(({ item }) => item);
  daqStore.viewableArray = items;
  onViewableItems?.(items as ListItem[] as Item[]);
  if (isEnableTrackScreen(currentRoute)) {
    viewableItemsChanged(toItemChanges(changed), getReportData);
  }
}
