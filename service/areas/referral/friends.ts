import times from 'lodash/times';
import { timeIn } from '../../core/dates';
import { finishBenefit } from '../account/benefits';
import { customerRecords, customersOf, worldOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { addCredit } from '../payments/credit';
import { daysAgo, type Person, samplePerson } from './people';
import { sampleCount } from './referralSeeds';

/** The credit for one friend, in yuan. */
export const REWARD = 100;
export const REWARD_TYPE = '邀请好友奖励';

/** Somebody whom she invited, and the steps that she has taken. */
export interface Friend {
  person: Person;
  /** Where she can sign in here herself. */
  customer?: Customer;
  registeredAt: string;
  boughtAt?: string;
  firstToteAt?: string;
  rewardedAt?: string;
  /** Her invitation, or the plan that she bought, has run out. */
  hasLapsed?: boolean;
}

/** The latest two still have steps before them. */
function sampleBuyer(place: number): Friend {
  const days = 2 + place * 3 + (place > 1 ? 30 : 0);
  return {
    person: samplePerson(place),
    registeredAt: daysAgo(days + 2),
    boughtAt: daysAgo(days),
    firstToteAt: place > 0 ? daysAgo(days - 1) : undefined,
    rewardedAt: place > 1 ? daysAgo(days - 8) : undefined,
    hasLapsed: place % 4 === 3,
  };
}

const sampleNewcomer = (place: number): Friend => ({
  person: samplePerson(place + 6),
  registeredAt: daysAgo(1 + place * 4),
  hasLapsed: place % 6 === 5,
});

/** As they stand at a seed. */
export const sampleFriends = (customer: Customer) => [
  ...times(sampleCount(customer, 4), sampleBuyer),
  ...times(sampleCount(customer, 8), sampleNewcomer),
];

/** The latest first. */
export const friendsOf = customerRecords(sampleFriends);

export const buyersOf = (customer: Customer) =>
  friendsOf(customer).filter(({ boughtAt }) => boughtAt);
export const newcomersOf = (customer: Customer) =>
  friendsOf(customer).filter(({ boughtAt }) => !boughtAt);
export const rewardsOf = (customer: Customer) =>
  REWARD * friendsOf(customer).filter(({ rewardedAt }) => rewardedAt).length;

export function addFriend(inviter: Customer, person: Person, customer?: Customer) {
  friendsOf(inviter).unshift({ person, customer, registeredAt: timeIn(0) });
  finishBenefit(inviter, 'ShareRegistered');
}

/** Who brought this customer, if anybody did. */
export function findInvitation(customer: Customer) {
  for (const inviter of customersOf(worldOf(customer))) {
    const friend = friendsOf(inviter).find((known) => known.customer === customer);
    if (friend) return { inviter, friend };
  }
  return null;
}

export function noteTote(customer: Customer) {
  const friend = findInvitation(customer)?.friend;
  if (friend) friend.firstToteAt ??= timeIn(0);
}

export function reward(inviter: Customer, friend: Friend) {
  friend.rewardedAt = timeIn(0);
  addCredit(inviter, REWARD, REWARD_TYPE);
}
