/*
 * Runs `chooseReturnHint` through a table of situations, with the clock held at noon on 5 March
 * 2026. `hintFor` turns the short notation of a case into totes and a customer, filling in
 * defaults for what the case leaves out.
 */
import { chinaNow, toMoment } from '@/platform/clocks';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { chooseReturnHint, type Returner } from './chooseReturnHint';

// This has to come before `plenty` and the table, because `endingAfter` reads the clock while the
// file loads. The fixed hold date of 1 March counts on it too.
jest.useFakeTimers({ now: toMoment('2026-03-05 12:00') });

/** The last day of a membership that has so many left, today included. */
const endingAfter = (days: number) =>
  chinaNow()
    .add(days - 1, 'day')
    .format('YYYY-MM-DD');

interface Case {
  /** The newest first. She returns the one marked with a star. */
  totes?: string;
  /**
   * Laid over the defaults one level deep: a nested object given here replaces the whole of the
   * default.
   */
  subscription?: object;
  freeService?: object;
  isNew?: boolean;
}

function hintFor({ totes = '*delivered', subscription, freeService, isNew }: Case) {
  // The position becomes the id, so 0 is the newest tote and `older: { id: 1 }` is the second.
  const marks = totes.split(' ');
  const current = marks.map(
    (mark, id) => ({ id, progress_status: { status: mark.replace('*', '') } }) as CurrentTote,
  );
  const customer = {
    subscription: {
      status: 'active',
      totes_left: 2,
      billing_date: endingAfter(36),
      ...subscription,
    },
    freeService: { state: 'inactive', can_open_free_service: true, ...freeService },
    inFirstMonthAndMonthlySubscriber: isNew,
  } as Returner;
  // Each case needs a star. Without one `findIndex` gives -1, and the tote would be undefined.
  return chooseReturnHint(
    customer,
    current,
    current[marks.findIndex((mark) => mark[0] === '*')] as CurrentTote,
  );
}

/**
 * One day more than the default: 37 days for 2 totes is 18.5 each, just over the limit of 18.
 */
const plenty = { billing_date: endingAfter(37) };
const withBanner = (extra: string) => ({
  subscription_type: {
    free_service_type: { invite_trial_free_service_banners: [{ extra, image_url: 'trial.png' }] },
  },
});

test.each<[string, Case, object | null]>([
  ['the newer of two', { totes: '*delivered delivered' }, { name: 'olderFirst', older: { id: 1 } }],
  ['the older of two', { totes: 'delivered *delivered', subscription: plenty }, null],
  ['18 days a tote', {}, null],
  ['more days a tote', { subscription: plenty }, { name: 'plentyOfTime', days: 36, totesLeft: 2 }],
  [
    'on hold',
    { subscription: { ...plenty, on_hold: true, hold_date: '2026-03-01' } },
    { name: 'plentyOfTime', days: 40 },
  ],
  ['about to pause', { subscription: { ...plenty, status: 'pending_hold' } }, null],
  ['free selection open', { freeService: { state: 'active' } }, { name: 'mayOrderFirst' }],
  [
    'free selection barred',
    { freeService: { state: 'active', can_open_free_service: false } },
    null,
  ],
  ['new', { isNew: true, subscription: withBanner('other') }, { name: 'offerFreeService' }],
  [
    'new, with a trial',
    { isNew: true, subscription: withBanner('schedule_return_free_service_invite_trial') },
    { name: 'trial', picture: 'trial.png' },
  ],
  ['new, but closing it', { isNew: true, freeService: { state: 'apply_refund' } }, null],
  ['no totes left', { subscription: { totes_left: 0 } }, { name: 'renew' }],
  ['no totes left, cancelled', { subscription: { totes_left: 0, status: 'cancelled' } }, null],
  ['the newer under way', { totes: 'shipped *delivered' }, { name: 'newerUnderWay' }],
  [
    'the newer under way, with time',
    { totes: 'shipped *delivered', subscription: plenty },
    { name: 'plentyOfTime' },
  ],
  ['the newer booked', { totes: 'scheduled_return *delivered' }, null],
])('before a return: %s', (_, situation, hint) => {
  // Wrapped in an object because `toMatchObject` doesn't accept a bare null. Fields that a case
  // leaves out, such as `days`, are not compared.
  expect({ hint: hintFor(situation) }).toMatchObject({ hint });
});
