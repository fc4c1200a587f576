/*
 * Decides what a tote's card shows, from the tote's own record and, for the return button, her
 * other totes. Two kinds of free items run through the rules, the free selection (free_service)
 * and the free purchase (free_purchase), and the selection comes first each time. The functions
 * change nothing. They tell a booking from a bare scheduled_return with hasBooking.
 */
import sortBy from 'lodash/sortBy';
import type { FreeKind } from '@/common/totes/freeHelp';
import {
  hasBooking,
  isFreeServiceOver,
  type ScheduledReturnType,
} from '@/common/totes/scheduledReturns';
import {
  isFreePurchase,
  isPurchased,
  isReturned,
  openFreePurchases,
} from '@/common/totes/toteItems';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { Maybe } from '@/stores/records';
import { toteBefore } from '../../kit/toteBefore';
import { inToteFreeProductsReturnTime } from '../../kit/toteDeadline';

/**
 * `kind` says which free items it is about and `view` how pressing it is; the message may be
 * missing.
 */
export interface Reminder {
  kind: FreeKind;
  view: 'message' | 'returnNow' | 'urgent';
  message: Maybe<string>;
}

export const hasArrived = ({ progress_status }: CurrentTote) =>
  progress_status?.status === 'delivered' || progress_status?.status === 'scheduled_return';

/** Free-purchase items first, what is settled last. */
export const sortedToteProducts = ({ tote_products }: CurrentTote) =>
  sortBy(tote_products, (item) => {
    // The settled states are tested before the kind, or a bought free-purchase item would rank 1
    // and lead. sortBy is stable, so items of equal rank keep their order.
    if (isPurchased(item)) return 4;
    if (isReturned(item)) return 3;
    return isFreePurchase(item) ? 1 : 2;
  });

/**
 * Bought items don't count as open, so this turns false once she has bought the last one.
 */
const hasFreePurchases = (tote: CurrentTote) => openFreePurchases(tote.tote_products).length > 0;

function reminderOf(tote: CurrentTote, kind: FreeKind): Reminder | null {
  // The hint can outlast the items that it is about, so without open items it is ignored.
  if (kind === 'free_purchase' && !hasFreePurchases(tote)) return null;
  const { type, message } = tote[`tote_${kind}`]?.hint?.tote_page_return_remind ?? {};
  switch (type) {
    case 'undelivered':
    case 'scheduled_with_prev_tote':
      return { kind, view: 'message', message };
    // Built from `kind`, so a record is matched only against its own types: return_free_service in
    // the purchase's record falls to the default.
    case `return_${kind}`:
      return { kind, view: 'returnNow', message };
    case `ugently_return_${kind}`:
      return { kind, view: 'urgent', message };
    default:
      return null;
  }
}

/**
 * The purchase is asked only if the selection gives null, so one reminder shows at most.
 */
export const chooseReminder = (tote: CurrentTote) =>
  reminderOf(tote, 'free_service') ?? reminderOf(tote, 'free_purchase');

/** The bookings to show. That of the free purchase waits until the free selection is settled. */
export function chooseReturnCards(tote: CurrentTote): ScheduledReturnType[] {
  const { tote_free_service: selection, tote_free_purchase: purchase } = tote;
  const cards: ScheduledReturnType[] = [];
  // An open selection takes this branch even without a booking, which keeps the purchase's card
  // back. Joining the inner test to this condition would let that card through too early.
  if (selection && !isFreeServiceOver(selection) && selection.return_slot_count !== 0) {
    if (hasBooking(selection.scheduled_return)) cards.push('tote_free_service_scheduled_return');
  } else if (purchase?.state !== 'complete' && hasBooking(purchase?.scheduled_return)) {
    cards.push('tote_free_purchase_scheduled_return');
  }
  // Independent of the free items: the tote's own booking can join either card, and comes after
  // it.
  if (hasBooking(tote.scheduled_return)) cards.push('tote_scheduled_return');
  return cards;
}

/** The free items on which she has yet to decide, and still may. */
function pendingChoice(tote: CurrentTote): FreeKind | null {
  // Past the time limit neither kind is pending, whatever the records say.
  if (!inToteFreeProductsReturnTime(tote.progress_status?.delivered_at)) return null;
  const { tote_free_service: selection, tote_free_purchase: purchase } = tote;
  // Strictly null means undecided. A missing selection gives undefined and a decided one a number,
  // 0 included, and both move on to the purchase.
  if (selection?.return_slot_count === null && !isFreeServiceOver(selection)) return 'free_service';
  const isOpen = purchase?.return_slot_count === null && purchase.state !== 'complete';
  // An open purchase also needs an item that she hasn't bought; otherwise the button falls back to
  // the plain return.
  return isOpen && hasFreePurchases(tote) ? 'free_purchase' : null;
}

/**
 * What the button says, and which tote it acts on. Free items travel with the tote that came before
 * theirs, if she still has it and hasn't booked its return.
 */
export function getReturnButton(tote: CurrentTote, currentTotes: Maybe<readonly CurrentTote[]>) {
  // `action` is the name of a method on the caller's actions, and `as const` keeps it a literal so
  // that it can be used as a key.
  const choice = pendingChoice(tote);
  if (!choice) return { title: '还衣箱', action: 'returnTote', tote } as const;
  const title = choice === 'free_service' ? '还raz' : '还vav';
  // Matched by id, as the list may hold another object for the same tote. With no earlier tote, or
  // one already booked, the free items are returned on their own through this tote.
  const previous = toteBefore(currentTotes, ({ id }) => id === tote.id);
  return previous && !hasBooking(previous.scheduled_return)
    ? ({ title, action: 'returnPreTote', tote: previous } as const)
    : ({ title, action: 'returnFreeItems', tote } as const);
}
