/*
 * Holds date rules from all over the app to the calendar and clock of China, whatever the zone of
 * the device. Each row of the table names a rule, a moment in China, a function that reads the
 * rule and the answer expected. The test first sets the clock to that moment and only then calls
 * the function, so a row must not work out its answer while the table is built. inZones wraps the
 * whole run. The moments lie close to midnight, to the end of a month or year, or to a change of
 * clocks, where a device abroad would count another day or hour.
 */
import { isFresh } from '@/common/products/isFresh';
import { getPauseEnds } from '@/features/account/membership/pauseRules';
import { getDaysLeftText } from '@/features/community/kit/feed/getDaysLeftText';
import { wholeDaysSince } from '@/features/community/wholeDaysSince';
import { getCallbackDays } from '@/features/home/customer-card/tote-feeling/callbackTimes';
import { toBirthdayDay } from '@/features/onboarding/kit/birthday/birthdayLabels';
import { getRenewalDate } from '@/features/payments/contract/getRenewalDate';
import { getSelectableDays, getWeeks } from '@/features/styling/entrance/questions/questionRules';
import { getCouponText } from '@/features/tote-cart/cart/cartTexts';
import { getExpiryWarning } from '@/features/totes/additional/getExpiryWarning';
import { chooseReturnHint } from '@/features/totes/current/return-entry/chooseReturnHint';
import { returnTimeString } from '@/features/totes/kit/returnTimeString';
import { getDeathLineText } from '@/features/totes/kit/toteDeadline';
import { getBookingDate } from '@/features/totes/returns/pickup/pickupWindows';
import { chinaNow, toMoment } from '@/platform/clocks';
import { getCurrentSeason } from '@/stores/catalogue/filterHelpers';
import { computeSubscriptionStatus } from '@/stores/customer/computeSubscriptionStatus';
import { leftSubscriptionDays } from '@/stores/customer/leftSubscriptionDays';
import { visitorTags } from '@/stores/customer/visitorTags';
import { isNewProduct } from '@/stores/product/isNewProduct';
import { CREATEDATEDATA } from '@/stores/style/CREATEDATEDATA';
import { inZones } from '@/testing/inZones';

/**
 * Only the fields that the rules under test read; the billing date is a plain day without a zone.
 */
const until = (billing_date: string) => ({ subscription: { id: '1', billing_date } });
/**
 * From 8 March to 30 April are 23 and 30 days, which gives the 53 in the row about plenty of time.
 */
const returner = { ...until('2026-04-30'), freeService: null };
const tote = { id: 1, progress_status: { status: 'delivered' } };

/** In Los Angeles clocks go forward at 18:00 of 8 March in China, and back at 17:00 of 1 November. */
// biome-ignore format: one line a case
const CASES: [rule: string, now: string, read: () => unknown, expected: unknown][] = [
  ['a pause that ends tomorrow', '2026-03-08 23:30', () => getPauseEnds()[0], { label: '2026年03月09日', toDate: '2026-03-09T00:00:00.000Z', resumeLabel: '2026年03月10日' }],
  ['a booked pickup', '2026-03-08 09:00', () => returnTimeString('2026-03-08T17:00:00+08:00'), '2026年03月08日 17:00 - 19:00'],
  ['the pickups to book', '2026-03-08 15:10', () => Object.entries(getBookingDate('17:00', chinaNow())[0] ?? {}), [['03月08日', [{ '17:00': ['18:00'] }]]]],
  ['her last day', '2026-03-08 23:59', () => computeSubscriptionStatus(until('2026-03-08')).isValidSubscriber, true],
  ['the day after', '2026-03-09 00:00', () => computeSubscriptionStatus(until('2026-03-08')).expiresInDays, 1],
  ['the days she has left', '2026-03-08 10:00', () => leftSubscriptionDays('2026-03-09'), 2],
  ['an expiry warning', '2026-11-01 10:00', () => getExpiryWarning('2026-11-03', false)?.match(/\d/)?.[0], '3'],
  ['plenty of time', '2026-03-08 00:10', () => chooseReturnHint(...hintFor(1)), { name: 'plentyOfTime', days: 53, totesLeft: 1 }],
  ['a renewal', '2026-03-08 00:10', () => getRenewalDate(until('2026-03-08').subscription as never), '2026.03.09'],
  ['the time to decide on free items', '2026-11-01 18:30', () => getDeathLineText('2026-10-31T18:00:00+08:00'), '23小时'],
  ['a call tomorrow', '2026-03-08 22:30', () => getCallbackDays(chinaNow())[0]?.slots[0]?.time.start_time, Date.parse('2026-03-09T01:00Z') / 1000],
  ['the days to choose from', '2026-03-08 23:59', () => getSelectableDays(chinaNow())[0], '2026-03-09'],
  ['a month', '2026-11-20 00:00', () => getWeeks(chinaNow()).flat().map((day) => day?.date()).filter(Boolean).length, 30],
  ['a birthday as it is stored', '2026-03-08 00:00', () => toBirthdayDay('1990-05-03T00:00:00.000Z'), '1990-05-03'],
  ['the years of birth', '2026-01-01 00:00', () => CREATEDATEDATA().flatMap(Object.keys).at(-1), '2025年'],
  ["a topic's end", '2026-03-08 12:00', () => getDaysLeftText('2026-03-09 12:00'), '剩余1天'],
  ['whole days', '2026-03-09 08:00', () => wholeDaysSince('2026-03-08 08:00'), 1],
  ['a coupon that ends soon', '2026-03-08 12:00', () => getCouponText('clothing', null, [{ expired_at: '2026-03-23 12:00' }]), '你有 1 张加衣券即将过期'],
  ['the season', '2026-03-01 00:00', getCurrentSeason, 'spring'],
  ["a visitor's tags", '2026-03-09 00:00', visitorTags, ['anon_20260309', 'anon_202611']],
  ['a new garment', '2026-03-15 23:59', () => isNewProduct('2026-03-08'), true],
  ['a fresh garment', '2026-03-09 23:59', () => isFresh('2026-03-08'), true],
];

/**
 * Builds the arguments of chooseReturnHint in their order, with the same tote in the list and by
 * itself. It may stand below the table because the rows call it only when a test runs. The cast is
 * needed as the objects carry just a part of their types' fields.
 */
const hintFor = (totes_left: number) =>
  [
    { ...returner, subscription: { ...returner.subscription, totes_left } },
    [tote],
    tote,
  ] as unknown as Parameters<typeof chooseReturnHint>;

inZones(() => {
  // The first two values of a row fill the title, so a failure names the rule and the moment.
  test.each(CASES)('%s, at %s in China', (_rule, now, read, expected) => {
    // Has to come before read(), as the rules ask the clock themselves. '2026-03-09 00:00' in
    // China is still 09:00 on 8 March in Los Angeles, and yet a subscription billed on the 8th
    // must be one day over.
    jest.useFakeTimers({ now: toMoment(now) });
    expect(read()).toEqual(expected);
  });
});
