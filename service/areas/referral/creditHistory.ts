import { subtractYuan, sumYuan } from '@/common/yuan';
import type { Customer } from '../customers/sampleCustomers';
import { type CreditMovement, creditMovementsOf, creditOf } from '../payments/credit';
import { REWARD, REWARD_TYPE, sampleFriends } from './friends';
import { daysAgo } from './people';

const totalOf = (movements: CreditMovement[]) => sumYuan(...movements.map(({ amount }) => amount));

/** All that has moved her reward credit, the latest first. It adds up to what she can pay with. */
export function creditHistoryOf(customer: Customer): CreditMovement[] {
  const sinceSeed = creditMovementsOf(customer);
  const rewards = sampleFriends(customer).flatMap(({ rewardedAt: at }) =>
    at ? [{ type: REWARD_TYPE, amount: REWARD, at }] : [],
  );
  // What lies between those rewards and the credit with which she starts.
  const amount = subtractYuan(creditOf(customer), totalOf(sinceSeed), totalOf(rewards));
  const rest = { type: amount > 0 ? '晒单奖励' : '续费抵扣', amount, at: daysAgo(10) };
  return [...sinceSeed, ...(amount ? [rest] : []), ...rewards];
}

export const spentCreditOf = (customer: Customer) =>
  Math.abs(totalOf(creditHistoryOf(customer).filter(({ amount }) => amount < 0)));
