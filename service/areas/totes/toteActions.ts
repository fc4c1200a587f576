/*
 * Exports a table of named actions that move a customer's totes through shipping, delivery,
 * booking, collection and receipt, and that change the tote fields of her membership. A tote step
 * goes through onTote, which picks one of the steered customer's totes and hands it to a function
 * from './life' or edits it in place. Return steps go through onReturn, which prefers a tote whose
 * return is booked, so a booking must exist before collectTote or missTotePickup. A step that
 * can't apply throws an HttpError with status 400.
 */
import type { Answer } from '../../core/Answer';
import type { Action } from '../../core/Area';
import { HttpError } from '../../core/HttpError';
import type { World } from '../../core/World';
import { scene } from '../../pictures/addresses';
import { steeredCustomer } from '../customers/sessions';
import { beginPeriod, subscriptionOf } from '../plans/plans';
import { withTotes } from '../plans/samplePlans';
import {
  bookReturn,
  collect,
  deliver,
  type ReturnMethod,
  receive,
  receiveFreeItems,
  sampleBooking,
  ship,
} from './life';
import { freeItemsToteOf } from './scheduledReturns';
import type { FreeRecord, Tote } from './Tote';
import { totesOf } from './totesOf';

interface Details {
  /** Without it, the newest current tote; for a return's steps, the newest whose return is booked. */
  toteId?: number;
  hoursAgo?: number;
  method?: ReturnMethod;
  /** The step concerns only these free items of the tote. */
  only?: 'selection' | 'purchase';
}

/**
 * The return type never lets a call stand to the right of ?? without widening the type of the
 * whole expression.
 */
function refuse(message: string): never {
  throw new HttpError(400, message);
}

const findFreeRecord = (tote: Tote, kind: Details['only']) =>
  kind === 'purchase' ? tote.tote_free_purchase : tote.tote_free_service;

const freeRecordOf = (tote: Tote, kind: Details['only']): FreeRecord =>
  findFreeRecord(tote, kind) ?? refuse(`Tote ${tote.id} has no such free items.`);

/**
 * Gives undefined, rather than refusing, when the free record is absent, because onReturn tries it
 * on one current tote after another.
 */
const findBooking = (tote: Tote, { only }: Details) =>
  (only ? findFreeRecord(tote, only) : tote)?.booking;

const bookingOf = (tote: Tote, details: Details) =>
  findBooking(tote, details) ?? refuse('No return is booked.');

type Step = (tote: Tote, details: Details, world: World) => void;

/**
 * An explicit toteId is looked up among all her totes, received ones included; without one, only
 * unreceived totes are candidates. If none of them passes isMeant, the newest is taken anyway, so
 * that the step itself can refuse with its own message.
 */
const onTote =
  (step: Step, isMeant = (_tote: Tote, _details: Details) => true): Action =>
  (world, details: Details) => {
    const customer = steeredCustomer(world);
    const totes = totesOf(world, customer);
    const current = totes.filter(({ receivedAt }) => !receivedAt);
    const tote = details.toteId
      ? totes.find(({ id }) => id === details.toteId)
      : (current.find((each) => isMeant(each, details)) ?? current[0]);
    if (!tote) return refuse('There is no such tote.');
    step(tote, details, world);
    // Checked after the step, so that a tote shipped by this very step counts too. Later steps on
    // a shipped tote call it again.
    if (tote.shipped_at) beginPeriod(customer);
  };

const onReturn = (step: Step) => onTote(step, (tote, details) => !!findBooking(tote, details));

const changeMembership = (world: World, fields: Answer<'Subscription'>) =>
  Object.assign(subscriptionOf(steeredCustomer(world)) ?? refuse('She is no member.'), fields);

export const toteActions: Record<string, Action> = {
  shipTote: onTote((tote, { hoursAgo }) => ship(tote, hoursAgo)),

  deliverTote: onTote((tote, { hoursAgo }) => deliver(tote, hoursAgo)),

  bookToteReturn: onTote((tote, { method = 'pickup', hoursAgo, only }) => {
    if (!only) return void bookReturn(tote, method, hoursAgo);
    const record = freeRecordOf(tote, only);
    // A record with its own booking is passed over when the whole tote is received, so these items
    // need receiveTote with the same "only".
    record.return_slot_count = 2;
    record.booking = sampleBooking(tote, method, hoursAgo);
  }),

  collectTote: onReturn((tote, details) => collect(bookingOf(tote, details), details.hoursAgo)),

  missTotePickup: onReturn((tote, details) => {
    bookingOf(tote, details).isMissed = true;
  }),

  receiveTote: onReturn((tote, { hoursAgo, only }, world) => {
    // Only the free items come back here; the tote itself stays unreceived.
    if (only) return receiveFreeItems(tote, freeRecordOf(tote, only));
    const other = freeItemsToteOf(world, tote);
    // Free items with a slot count and no booking of their own travel in this tote's parcel, so
    // they arrive with it.
    for (const record of [other.tote_free_service, other.tote_free_purchase]) {
      if (record?.return_slot_count && !record.booking) receiveFreeItems(other, record);
    }
    receive(tote, hoursAgo);
  }),

  /** The rent of the free selection is waived, and its banner says so. */
  remitFreeSelectionRent: onTote(({ tote_free_service }) => {
    const image_url = scene({
      productIds: ['102', '111'],
      width: 933,
      height: 204,
      title: '租赁金已免除',
      subtitle: '本次raz不用付租金',
      variant: 6,
    });
    const banner = { id: '1', title: '免租金', image_url };
    Object.assign(tote_free_service ?? refuse('The tote has no free selection.'), {
      isRentRemitted: true,
      exempt_rent_tote_free_service_banners: [banner],
      exempt_rent_scheduled_return_banners: [banner],
    });
  }),

  setToteEntryState: (world, { state }) =>
    changeMembership(world, { tote_entry_state: String(state) }),

  setTotesLeft: (world, { count }) => changeMembership(world, withTotes(Number(count))),
};
