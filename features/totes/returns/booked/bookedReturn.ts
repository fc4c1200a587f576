import {
  getScheduledReturn,
  isFreeServiceOver,
  type ScheduledReturnType,
} from '@/common/totes/scheduledReturns';
import { isStillToReturn } from '@/common/totes/toteItems';
import { readDate } from '@/platform/clocks';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { Maybe } from '@/stores/records';

export interface BookedReturnParams {
  toteId: Maybe<number>;
  scheduledReturnType: ScheduledReturnType;
}

export type BookedReturn = ReturnType<typeof readBookedReturn>;

/** One of a tote's up to three booked returns, with the free records that belong to it. */
export function readBookedReturn(tote: CurrentTote, scheduledReturnType: ScheduledReturnType) {
  const isOfTote = scheduledReturnType === 'tote_scheduled_return';
  const record = getScheduledReturn(tote, scheduledReturnType);
  const holder = isOfTote ? tote.scheduled_return : tote;
  const [freeService, freePurchase] = [holder?.tote_free_service, holder?.tote_free_purchase];
  const purchaseReturn = record?.scheduled_tote_free_purchase_return;

  return {
    tote,
    isOfTote,
    returnedTote: isOfTote ? record?.tote : null,
    pickup: record?.scheduled_auto_pickup,
    parcel: record?.scheduled_self_delivery,
    mayBookPickup: !!record?.allowed_commands?.includes('schedule_auto_pickup'),
    freeService,
    freePurchase,
    isFreeServiceNeedReturn:
      !!freeService && !isFreeServiceOver(freeService) && freeService.return_slot_count !== 0,
    isFreePurchaseNeedReturn: !!freePurchase && freePurchase.state !== 'complete',
    /** Those still to return. Missing when no free purchase was booked with it. */
    freePurchaseItems:
      purchaseReturn &&
      (purchaseReturn.scheduled_tote_free_purchase_return_items ?? []).filter(
        ({ tote_product }) => tote_product && isStillToReturn(tote_product),
      ),
  };
}

function readReasons(stored: Maybe<string>): string[] {
  if (!stored) return [];
  try {
    const list: unknown = JSON.parse(stored);
    return Array.isArray(list) ? list.map(String) : [stored];
  } catch {
    return [stored];
  }
}

function toFreePurchaseInput({ freePurchase, freePurchaseItems }: BookedReturn) {
  if (!freePurchaseItems) return {};
  return {
    id: freePurchase?.id,
    tote_free_purchase_products: freePurchaseItems.map(({ tote_product, reason }) => ({
      tote_product_id: tote_product?.id,
      reason: readReasons(reason),
    })),
  };
}

/** What the return covers. A change of the booking sends it again as it was. */
export function getReturnScope(booked: BookedReturn) {
  const { freeService, isFreeServiceNeedReturn, isFreePurchaseNeedReturn } = booked;
  // A return without the tote always names one of the two free kinds.
  const hasPurchase = isFreePurchaseNeedReturn || (!booked.isOfTote && !isFreeServiceNeedReturn);
  return {
    tote_id: booked.returnedTote?.id ?? undefined,
    ...(isFreeServiceNeedReturn && {
      tote_free_service: { id: freeService?.id, return_slot_count: freeService?.return_slot_count },
    }),
    ...(hasPurchase && { tote_free_purchase: toFreePurchaseInput(booked) }),
  };
}

/** Whether a pickup at this time would keep the free selection with her for another day. */
export function delaysFreeService(booked: BookedReturn, requestedAt: string): boolean {
  const bookedAt = readDate(booked.pickup?.requested_pickup_at);
  if (!booked.isFreeServiceNeedReturn || !bookedAt) return false;
  return !!readDate(requestedAt)?.isAfter(bookedAt, 'day');
}

interface DetailButton {
  title: string;
  leadsTo: 'parcelView' | 'changePickup' | 'trackingNumber';
  disabled?: boolean;
}

/** The one or two buttons under a booked return, left to right. */
export function getDetailButtons(
  { pickup, parcel, mayBookPickup }: BookedReturn,
  showsPickup: boolean,
): DetailButton[] {
  const hasCode = !!parcel?.shipping_code;
  if (showsPickup) {
    return [
      { title: '我想改自行寄回', leadsTo: 'parcelView' },
      {
        title: hasCode ? '修改单号' : '更改预约',
        leadsTo: 'changePickup',
        disabled: !mayBookPickup,
      },
    ];
  }
  const enter = { title: hasCode ? '修改单号' : '输入单号', leadsTo: 'trackingNumber' } as const;
  return !pickup && mayBookPickup
    ? [{ title: '我想改上门取件', leadsTo: 'changePickup' }, enter]
    : [enter];
}
