import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import { getStatisticsStruct, type StatisticsStruct } from '@/stores/catalogue/getStatisticsStruct';
import { hearts } from '@/stores/hearts';
import type { KnownProduct } from '@/stores/product/CardProduct';
import { AnalyticsTracker } from '../../analytics/AnalyticsTracker';
import { mutateOrFail } from '../../requests/mutate';
import { tapHeart } from '../../requests/tapHeart';
import { requireSignIn } from '../../requireSignIn';
import { updateViewableItemStatus } from '../../viewability/viewabilityTracker';
import type { ListReportData } from '../list/ListItem';

export interface ClosetOptions {
  /** Where the product is shown. Without it an add marks no viewability record. */
  getReportData?(): ListReportData | undefined;
  /** Marks the viewability record after an add, if its key isn't the product's id. */
  updateClosetStatus?(id: string, added: true, report?: ListReportData): void;
  /** Follows each tap of a signed-in customer, but not a change that is taken back. */
  onChangeClosetStatus?(inCloset: boolean): void;
}

export const isInCloset = (id: string | null) =>
  !!id && rootStores.closetStore.closetIds.includes(id);

/** What a tap on a heart does. A visitor is asked to sign in, and taps again afterwards. */
export function toggleCloset(product: KnownProduct, options: ClosetOptions = {}) {
  const { closetStore } = rootStores;
  const { id } = product;
  if (!requireSignIn() || !id) return;

  const isOn = !isInCloset(id);
  const report = isOn ? options.getReportData?.() : undefined;
  const statistics_struct = report && getStatisticsStruct(report);
  const { MUTATION_ADD_TO_CLOSET, MUTATION_REMOVE_FROM_CLOSET } = SERVICE_TYPES.closet;
  tapHeart<object>(hearts.key('closet', id), {
    isOn,
    show(inCloset) {
      if (inCloset) closetStore.addToCloset(product);
      else closetStore.removeFromCloset(id);
    },
    send: () =>
      isOn
        ? mutateOrFail(MUTATION_ADD_TO_CLOSET, { input: { product_ids: [id], statistics_struct } })
        : mutateOrFail(MUTATION_REMOVE_FROM_CLOSET, { input: { product_ids: [id] } }),
  });

  if (isOn) reportAdd({ ...product, id }, options, report, statistics_struct);
  else AnalyticsTracker.onEvent({ id: 'closet_remove', label: '去藏' });
  options.onChangeClosetStatus?.(isOn);
}

function reportAdd(
  product: KnownProduct & { id: string },
  { getReportData, updateClosetStatus }: ClosetOptions,
  report?: ListReportData,
  statistics?: StatisticsStruct,
) {
  const { id } = product;
  if (getReportData) {
    if (updateClosetStatus) updateClosetStatus(id, true, report);
    else updateViewableItemStatus(id, { id, closet: true }, report);
  }

  AnalyticsTracker.onEvent({
    id: 'closet_add',
    label: '收藏',
    attributes: {
      id,
      title: product.title,
      brand_id: product.brand?.id ?? '',
      first_category: product.category?.name ?? '',
      route: report?.router ?? '',
      type: statistics?.page_type ?? 'detail',
      ...(report?.column && { column_name: report.column }),
    },
  });
}
