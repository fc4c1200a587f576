import sortBy from 'lodash/sortBy';
import {
  hasBooking,
  isFreeServiceOver,
  type ScheduledReturnType,
} from '@/common/totes/scheduledReturns';
import { openFreePurchases } from '@/common/totes/toteItems';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { Maybe } from '@/stores/records';

export type FreeServiceReturnType = 'allReturn' | 'allLeft';

/** Why she doesn't buy a free-purchase item, by the item's id. */
export type Reasons = Readonly<Record<string, readonly string[]>>;

/** The service counts by itself what arrives: any other number than 0 says "they come back". */
const RETURNED_SLOTS = 2;

export type OpenReturn = ReturnType<typeof describeReturn>;

/** What goes back with this booking. A free record is there only while it awaits her word. */
export function describeReturn(
  tote: CurrentTote,
  isFreeOnly: boolean,
  currentTotes: Maybe<readonly CurrentTote[]>,
) {
  const holder = isFreeOnly ? tote : tote.scheduled_return;
  const [selection, purchase] = [holder?.tote_free_service, holder?.tote_free_purchase];
  const isSelectionOpen = selection?.return_slot_count === null && !isFreeServiceOver(selection);
  const isPurchaseOpen = purchase?.return_slot_count === null && purchase.state !== 'complete';
  // With a tote travel the free items of a newer one, which needn't be her newest.
  const source = [tote, ...(currentTotes ?? [])].find(
    ({ tote_free_purchase: own }) => own && own.id === purchase?.id,
  );
  const freePurchaseItems = openFreePurchases(source?.tote_products);
  const hasBoughtAll = !!source && !freePurchaseItems.length;

  return {
    tote,
    isFreeOnly,
    freeService: isSelectionOpen ? selection : null,
    freePurchase: isPurchaseOpen && !hasBoughtAll ? purchase : null,
    freePurchaseItems,
  };
}

/**
 * What she has done meanwhile, as on another phone, so that this form would do it again: the return
 * that is booked, or "nothing" where all that would go back is bought or kept.
 */
export function findSettled(open: OpenReturn): ScheduledReturnType | 'nothing' | null {
  const { tote, isFreeOnly, freeService, freePurchase } = open;
  if (!isFreeOnly) return hasBooking(tote.scheduled_return) ? 'tote_scheduled_return' : null;
  if (freeService || freePurchase) return null;
  if (hasBooking(tote.tote_free_service?.scheduled_return))
    return 'tote_free_service_scheduled_return';
  return hasBooking(tote.tote_free_purchase?.scheduled_return)
    ? 'tote_free_purchase_scheduled_return'
    : 'nothing';
}

/** The booking without its way back. */
export function getToteReturnInput(
  { tote, isFreeOnly, freeService, freePurchase, freePurchaseItems }: OpenReturn,
  freeServiceReturnType: FreeServiceReturnType,
  reasons: Reasons,
) {
  return {
    return_shipping_vendor: tote.return_shipping_vendor || undefined,
    tote_id: isFreeOnly ? undefined : (tote.scheduled_return?.tote?.id ?? tote.id),
    ...(freeService && {
      tote_free_service: {
        id: freeService.id,
        return_slot_count: freeServiceReturnType === 'allLeft' ? 0 : RETURNED_SLOTS,
      },
    }),
    ...(freePurchase && {
      tote_free_purchase: {
        id: freePurchase.id,
        tote_free_purchase_products: sortBy(freePurchaseItems, 'id').map(({ id }) => ({
          tote_product_id: id,
          reason: [...(reasons[String(id)] ?? [])],
        })),
      },
    }),
  };
}
