import type { Area } from '../../core/Area';
import type { World } from '../../core/World';
import { type FreeRecord, type FreeSelection, isPastTwoDays, isUndecided, type Tote } from './Tote';
import { allTotes, neighboursOf } from './totesOf';

type FreeKind = 'free_service' | 'free_purchase';

const NAMES = { free_service: 'raz', free_purchase: 'vav' };

/** The tote whose free items go back with this one: the newer one, once she holds both. */
export function freeItemsToteOf(world: World, tote: Tote): Tote {
  const { newer } = neighboursOf(world, tote);
  return newer?.delivered_at ? newer : tote;
}

const prepared = ({ booking }: Tote | FreeRecord) => ({
  allowed_commands: ['schedule_auto_pickup'],
  return_shipping_vendor: 'shunfeng',
  ...booking,
});

function reminderOf(kind: FreeKind, record: FreeSelection | FreeRecord, tote: Tote, older?: Tote) {
  const name = NAMES[kind];
  const remind = (type: string, message: string) => ({ type, message });
  if ('isRentRemitted' in record && record.isRentRemitted) {
    return remind('remitted_free_service_rent', '本次租赁金已为你免除，随衣箱一起归还就好');
  }
  if (record.state !== 'active' || record.return_slot_count === 0 || record.booking) return null;
  if (!tote.delivered_at) {
    return remind('undelivered', `衣箱里有${name}商品，签收后48小时内慢慢试，不留下的免费退回`);
  }
  if (!isUndecided(record)) {
    return older?.booking
      ? remind('scheduled_with_prev_tote', `不留下的${name}商品，请放进上个衣箱一起归还`)
      : null;
  }
  // While the older tote isn't booked, the tip about that one speaks for both.
  if (older && !older.booking) return null;
  return isPastTwoDays(tote)
    ? remind(`ugently_return_${kind}`, `签收已超48小时，请尽快归还${name}商品`)
    : remind(`return_${kind}`, '试得怎么样？不留下的商品，请在签收后48小时内预约归还');
}

function hintOf(world: World, kind: FreeKind, record: FreeRecord) {
  const tote = allTotes(world).find(({ id }) => id === record.toteId);
  if (!tote) return null;
  const { older } = neighboursOf(world, tote);
  return {
    state: older && !older.booking ? 'schedule_with_prev_tote' : 'schedule_alone',
    tote_page_return_remind: reminderOf(kind, record, tote, older),
    schedule_page_keep: '留下继续穿，将按衣位收取raz租赁金',
    schedule_page_return: '签收后48小时内预约归还，不收任何费用',
  };
}

/** Every current tote and free record has its return prepared; a booking is laid over it. */
export const scheduledReturns: Area = {
  resolvers: {
    Tote: {
      scheduled_return(tote: Tote, _args, { world }) {
        const { id, tote_free_service, tote_free_purchase } = freeItemsToteOf(world, tote);
        // Its own free clothes go back with the rest of it: she has nothing to choose.
        const choice = id === tote.id ? null : tote_free_service;
        return { ...prepared(tote), tote, tote_free_service: choice, tote_free_purchase };
      },
    },
    ToteFreeService: {
      hint: (record: FreeRecord, _args, { world }) => hintOf(world, 'free_service', record),
      scheduled_return: (record: FreeRecord) => ({
        ...prepared(record),
        tote_free_service: record,
      }),
    },
    ToteFreePurchase: {
      hint: (record: FreeRecord, _args, { world }) => hintOf(world, 'free_purchase', record),
      scheduled_return: (record: FreeRecord) => ({
        ...prepared(record),
        tote_free_purchase: record,
      }),
    },
  },
};
