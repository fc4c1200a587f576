import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import { getStatisticsStruct } from '@/stores/catalogue/getStatisticsStruct';
import type { KnownProduct } from '@/stores/product/CardProduct';
import { AnalyticsTracker } from '../../analytics/AnalyticsTracker';
import { mutate } from '../../requests/mutate';
import { updateViewableItemStatus } from '../../viewability/viewabilityTracker';
import type { ListReportData } from '../list/ListItem';
import { beginClosetChange, isInCloset } from './beginClosetChange';

export interface ClosetOptions {
  /** Where the product is shown. Without it an add marks no viewability record. */
  getReportData?(): ListReportData | undefined;
  /** Marks the viewability record after an add, if its key isn't the product's id. */
  updateClosetStatus?(id: string, added: true, report?: ListReportData): void;
  /** Follows each tap of a signed-in customer, but not a change that is taken back. */
  onChangeClosetStatus?(inCloset: boolean): void;
}

export function addToCloset(product: KnownProduct, options: ClosetOptions = {}) {
  const { id } = product;
  if (!id) return;
  const { onAccepted, onFailed } = beginClosetChange({ ...product, id }, true);

  const report = options.getReportData?.();
  if (options.getReportData) {
    if (options.updateClosetStatus) options.updateClosetStatus(id, true, report);
    else updateViewableItemStatus(id, { id, closet: true }, report);
  }

  const statistics_struct = report && getStatisticsStruct(report);
  AnalyticsTracker.onEvent({
    id: 'closet_add',
    label: '收藏',
    attributes: {
      id,
      title: product.title,
      brand_id: product.brand?.id ?? '',
      first_category: product.category?.name ?? '',
      route: report?.router ?? '',
      type: statistics_struct?.page_type ?? 'detail',
      ...(report?.column && { column_name: report.column }),
    },
  });
  const input = { product_ids: [id], statistics_struct };
  mutate(SERVICE_TYPES.closet.MUTATION_ADD_TO_CLOSET, { input }).then(onAccepted, onFailed);
}

export function removeFromCloset(product: KnownProduct) {
  const { id } = product;
  if (!id) return;
  AnalyticsTracker.onEvent({ id: 'closet_remove', label: '去藏' });
  const { onAccepted, onFailed } = beginClosetChange({ ...product, id }, false);
  const input = { product_ids: [id] };
  mutate(SERVICE_TYPES.closet.MUTATION_REMOVE_FROM_CLOSET, { input }).then(onAccepted, onFailed);
}

/** What a tap on a heart does. A visitor is asked to sign in, and taps again afterwards. */
export function toggleCloset(product: KnownProduct, options: ClosetOptions = {}) {
  const { currentCustomerStore } = rootStores;
  if (!currentCustomerStore.id) {
    currentCustomerStore.setLoginModalVisible(true);
    return;
  }
  const wasInCloset = isInCloset(product.id);
  if (wasInCloset) removeFromCloset(product);
  else addToCloset(product, options);
  options.onChangeClosetStatus?.(!wasInCloset);
}
