/*
 * Builds the list of credit movements behind a customer's balance. Recorded movements come first,
 * and an invented earlier history is fitted behind them, worked out backwards from the balance so
 * that the whole list sums to it.
 */
import times from 'lodash/times';
import { subtractYuan, sumYuan } from '@/common/yuan';
import type { Customer } from '../customers/sampleCustomers';
import { balanceOf, type CreditMovement, movementsOf } from '../payments/credit';
import { REWARD, REWARD_TYPE, sampleFriends } from './friends';
import { daysAgo } from './people';

const totalOf = (movements: CreditMovement[]) => sumYuan(...movements.map(({ amount }) => amount));

/** They cancel each other out. */
const ROUND: [type: string, amount: number][] = [
  ['购衣抵扣', -REWARD],
  [REWARD_TYPE, REWARD],
  ['续费抵扣', -15],
  ['晒单奖励', 15],
];

/** A debtor has more than two pages behind her. */
const debtHistory = (balance: number): CreditMovement[] =>
  [['商品滞还金', balance] as const, ...times(11, () => ROUND).flat()].map(
    ([type, amount], place) => ({ type, amount, at: daysAgo(1 + place * 4) }),
  );

/**
 * The sample rewards come first in the reckoning, and one further entry makes up the difference.
 * With two rewards of 100 and a balance of 150, that entry is -50; with a balance of 200 there is
 * none.
 */
function sampleHistory(customer: Customer, balance: number): CreditMovement[] {
  if (balance < 0) return debtHistory(balance);
  // Taken from the seed's friends, not from friendsOf, because a later reward is already among the
  // recorded movements and would count twice.
  const rewards = sampleFriends(customer).flatMap(({ rewardedAt: at }) =>
    at ? [{ type: REWARD_TYPE, amount: REWARD, at }] : [],
  );
  const amount = subtractYuan(balance, totalOf(rewards));
  const rest = { type: amount > 0 ? '晒单奖励' : '续费抵扣', amount, at: daysAgo(10) };
  return [...(amount ? [rest] : []), ...rewards];
}

/** All that has moved her credit account, the latest first. It adds up to her balance. */
export function creditHistoryOf(customer: Customer): CreditMovement[] {
  const sinceSeed = movementsOf(customer);
  const balanceAtSeed = subtractYuan(balanceOf(customer), totalOf(sinceSeed));
  return [...sinceSeed, ...sampleHistory(customer, balanceAtSeed)];
}

export const spentCreditOf = (customer: Customer) =>
  Math.abs(totalOf(creditHistoryOf(customer).filter(({ amount }) => amount < 0)));
