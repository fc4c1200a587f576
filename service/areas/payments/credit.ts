import { sumYuan } from '@/common/yuan';
import type { Answer } from '../../core/Answer';
import { timeIn } from '../../core/dates';
import { seedFlag } from '../../core/World';
import { customerRecords } from '../customers/customers';
import { type Customer, yuan } from '../customers/sampleCustomers';

/** The member owes 12.5 yuan, after 45 transactions. */
export const inDebt = seedFlag('inDebt', [false, true]);

type Entry = [type: string, amount: number];

const LATEST: Entry = ['商品滞还金', -12.5];
/** They cancel each other out. */
const EARLIER: Entry[] = [
  ['购衣抵扣', -100],
  ['邀请好友奖励', 100],
  ['续费抵扣', -15],
  ['晒单奖励', 15],
];

const toTransaction = ([type, amount]: Entry, daysAgo = 0): Answer<'CreditTransaction'> => ({
  transaction_type: type,
  amount: Math.abs(amount),
  income: amount > 0,
  created_at: timeIn(-daysAgo),
});

/** Her credit account, newest transaction first. The balance is negative while she owes. */
export const accountOf = customerRecords(({ kind }, world) => {
  if (kind !== 'member' || !inDebt.of(world)) {
    return { balance: 0, transactions: [] };
  }
  const entries = [LATEST, ...Array.from({ length: 11 }, () => EARLIER).flat()];
  const transactions = entries.map((entry, place) => toTransaction(entry, 1 + place * 4));
  return { balance: LATEST[1], transactions };
});

/** Moves her balance by the amount, and says so in the account. */
export function book(customer: Customer, type: string, amount: number) {
  const account = accountOf(customer);
  account.balance = sumYuan(account.balance, amount);
  account.transactions.unshift(toTransaction([type, amount]));
}

/** The reward credit that her next payment may use, in yuan. */
export const creditOf = (customer: Customer) => customer.available_purchase_credit?.amount ?? 0;

export interface CreditMovement {
  type: string;
  /** In yuan; negative when she spent it. */
  amount: number;
  at: string;
}

/** What has moved her reward credit since the seed, the latest first. */
export const creditMovementsOf = customerRecords((): CreditMovement[] => []);

export function addCredit(
  customer: Customer,
  amount: number,
  type = amount > 0 ? '活动奖励' : '支付抵扣',
) {
  const moved = Math.max(amount, -creditOf(customer));
  customer.available_purchase_credit = yuan(sumYuan(creditOf(customer), moved));
  if (moved) creditMovementsOf(customer).unshift({ type, amount: moved, at: timeIn(0) });
}
