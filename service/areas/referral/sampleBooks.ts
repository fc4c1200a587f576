/*
 * Builds one customer's sample referral ledger: her level, crew, commissions and withdrawals.
 * sampleBooks reads the level from the world's seed, then makes two passes, settled and unsettled,
 * each joining sales to mentor rewards. Sales start from the friends who bought, and filler
 * records bring them up to a sample count. The crew is made first because the mentor rewards name
 * its members as sellers.
 */
import orderBy from 'lodash/orderBy';
import times from 'lodash/times';
import type { Answer } from '../../core/Answer';
import { hoursAgo } from '../../core/dates';
import { nth } from '../../core/nth';
import { worldOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import {
  type Books,
  type Commission,
  type CrewMember,
  isSettled,
  LEVELS,
  MENTOR_RATIO,
  RENEWAL_RATIO,
  type SoldPlan,
} from './Books';
import { buyersOf, type Friend } from './friends';
import { daysAgo, samplePerson } from './people';
import { salesmanSeed, sampleCount } from './referralSeeds';

export const MONTH_PLAN: SoldPlan = { name: '优享月卡', months: 1, paid: 49_900 };
const PLANS: SoldPlan[] = [MONTH_PLAN, { name: '优享季卡', months: 3, paid: 139_900 }];

/**
 * Places 2, 5, 8 and so on are removed, so a crew shows a removed member only from three people
 * up.
 */
const sampleCrewMember = (place: number): CrewMember => ({
  person: samplePerson(place + 15),
  joinedAt: daysAgo(60 + place * 2),
  isRemoved: place % 3 === 2,
});

/**
 * Without a purchase time the registration time stands in. settledAt copies rewardedAt, so it
 * stays undefined for a friend who has brought no reward yet.
 */
const firstCharge = (friend: Friend, place: number, ratio: number): Commission => ({
  type: 'FirstCharge',
  friend,
  plan: nth(PLANS, place),
  ratio,
  paidAt: friend.boughtAt ?? friend.registeredAt,
  settledAt: friend.rewardedAt,
});

/**
 * Place 1 is paid 9 days ago and settled 2 days ago, or else paid 5 hours ago with no settledAt at
 * all.
 */
const timesOf = (place: number, hasSettled: boolean) =>
  hasSettled
    ? { paidAt: daysAgo(8 + place), settledAt: daysAgo(1 + place) }
    : { paidAt: hoursAgo(2 + place * 3) };

/** The first purchases of her friends, then other kinds until the list has its length. */
function sampleSales(customer: Customer, ratio: number, hasSettled: boolean): Commission[] {
  const buyers = buyersOf(customer);
  const regulars = buyers.filter(({ rewardedAt, hasLapsed }) => rewardedAt && !hasLapsed);
  // The filter comes after the numbering, so a friend keeps the same plan whichever pass her
  // commission falls into.
  const firsts = buyers
    .map((friend, place) => firstCharge(friend, place, ratio))
    .filter((commission) => isSettled(commission) === hasSettled);
  const types = hasSettled
    ? (['youzan', 'Renewal', 'MyRenewal'] as const)
    : (['Renewal', 'MyRenewal'] as const);
  // With 7 first purchases and a count of 5, times gets -2 and returns an empty list, so no first
  // purchase is cut.
  const others = times(
    sampleCount(customer, hasSettled ? 5 : 4) - firsts.length,
    (place): Commission => {
      const type = nth(types, place);
      // Only a Renewal names a friend, and she comes from the buyers who were rewarded and haven't
      // lapsed.
      const friend = type === 'Renewal' ? nth(regulars, place) : undefined;
      return {
        type,
        friend,
        plan: nth(PLANS, place),
        ratio: RENEWAL_RATIO,
        ...timesOf(place, hasSettled),
      };
    },
  );
  return [...firsts, ...others];
}

const sampleMentorRewards = (customer: Customer, crew: CrewMember[], hasSettled: boolean) =>
  times(sampleCount(customer, 2), (place): Commission => {
    const dates = timesOf(place, hasSettled);
    const person = samplePerson(place + (hasSettled ? 9 : 12));
    const friend = { person, registeredAt: dates.paidAt, firstToteAt: dates.paidAt };
    return {
      type: 'FirstCharge',
      friend,
      seller: nth(crew, place),
      plan: nth(PLANS, place),
      ratio: MENTOR_RATIO,
      ...dates,
    };
  });

/**
 * Place 0 is created 3 days ago and paid 1 day ago; place 1 is created 5 days ago and fails 4 days
 * ago.
 */
function sampleWithdrawal(place: number): Answer<'SalesmanWithdraw'> {
  const days = 3 + place * 2;
  const outcome =
    place % 3 === 1
      ? { state: 'failed', failed_at: daysAgo(days - 1), failed_reason: '支付宝账号与姓名不一致' }
      : { state: 'successful', paid_at: daysAgo(days - 2) };
  return {
    id: String(700 - place),
    amount: 5000 + (place % 4) * 1250,
    channel: place % 6 === 2 ? 'youzan' : 'alipay',
    fullname: '林晚晴',
    account: 'wanqing@example.com',
    created_at: daysAgo(days),
    ...outcome,
  };
}

export function sampleBooks(customer: Customer): Books {
  const seed = salesmanSeed.of(worldOf(customer));
  // Any other seed, 'inactive' included, counts as gold; 'inactive' also marks her as removed
  // below.
  const level = seed === 'platinum' || seed === 'diamond' ? seed : 'gold';
  const crew = times(sampleCount(customer, 3), sampleCrewMember);
  const commissions = [true, false].flatMap((hasSettled) => [
    ...sampleSales(customer, LEVELS[level].ratio, hasSettled),
    ...sampleMentorRewards(customer, crew, hasSettled),
  ]);
  return {
    level,
    isRemoved: seed === 'inactive',
    crew,
    commissions: orderBy(commissions, 'paidAt', 'desc'),
    withdrawals: times(sampleCount(customer, 3), sampleWithdrawal),
  };
}
