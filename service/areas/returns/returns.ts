/*
 * Answers the queries and mutations around returning a tote. Both booking mutations come from
 * schedule, which leaves the work to book and adds a warning to its answer. Two seed flags of the
 * world decide whether that warning and the unreturned parts appear.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { seedFlag } from '../../core/World';
import { forSignedIn } from '../customers/sessions';
import { returnWaybillOf } from '../totes/Tote';
import { allTotes, findTote } from '../totes/totesOf';
import { type BookingInput, book, type Method } from './bookings';

/** A booking's answer carries a warning. */
const returnWarning = seedFlag('returnWarning', [false, true]);
/** Her tote's garments have loose parts, and one of an earlier tote is still with her. */
const unreturnedParts = seedFlag('unreturnedParts', [false, true]);

const WARNING = '上个衣箱还有配件没有寄回，请放进这个衣箱一起归还';

const LEFT_OVER: Answer<'UnreturnedParts'> = {
  product_parts: [{ product_title: '燕麦色双排扣风衣', part_titles: ['腰带'] }],
};

/**
 * The warning doesn't stop a booking and depends on the flag alone, so it can stand beside a
 * success or a refusal.
 */
const schedule = (method: Method) =>
  forSignedIn((customer, { input }: { input: BookingInput }, world) => ({
    ...book(world, customer, method, input),
    return_warn: returnWarning.of(world) ? WARNING : null,
  }));

export const returns: Area = {
  flags: [returnWarning, unreturnedParts],

  resolvers: {
    Query: {
      // Looks through all totes, not just one customer's. A matching waybill counts only when its
      // tote has a receivedAt.
      express: (_root, { tracking_number }: { tracking_number?: string }, { world }) => ({
        present: allTotes(world).some(
          ({ receivedAt, booking }) => receivedAt && returnWaybillOf(booking) === tracking_number,
        ),
      }),
      unreturn_tote_parts: forSignedIn((_customer, _args, world) => ({
        history: unreturnedParts.of(world) ? LEFT_OVER : null,
      })),
    },

    UnreturnToteParts: {
      current: forSignedIn((customer, { tote_id }: { tote_id?: string }, world) => {
        // The first garment alone lends its title. An unknown tote or one without garments has no
        // title, so the answer is null even with the flag on.
        const title = findTote(world, customer, tote_id)?.tote_products[0]?.product.title;
        if (!title || !unreturnedParts.of(world)) return null;
        return {
          product_parts: [{ product_title: title, part_titles: ['腰带', '内衬'] }],
          bag_tips: '请把防尘袋一起放回衣箱',
        };
      }),
    },

    Mutation: {
      ScheduleAutoPickup: schedule('pickup'),
      ScheduleSelfDelivery: schedule('selfDelivery'),
    },
  },
};
