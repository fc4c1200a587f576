import { sumYuan } from '@/common/yuan';
import type { Answer } from '../../core/Answer';
import { timeIn } from '../../core/dates';
import { seedFlag } from '../../core/World';
import { customerRecords } from '../customers';
import { type Customer, yuan } from '../sampleCustomers';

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
    return { balance: 0, referral_amount: 0, transactions: [] };
  }
  const entries = [LATEST, ...Array.from({ length: 11 }, () => EARLIER).flat()];
  const transactions = entries.map((entry, place) => toTransaction(entry, 1 + place * 4));
  return { balance: LATEST[1], referral_amount: 1100, transactions };
});

/** Moves her balance by the amount, and says so in the account. */
export function book(customer: Customer, type: string, amount: number) {
  const account = accountOf(customer);
  account.balance = sumYuan(account.balance, amount);
  account.transactions.unshift(toTransaction([type, amount]));
}

/** The reward credit that her next payment may use, in yuan. */
export const creditOf = (customer: Customer) => customer.available_purchase_credit?.amount ?? 0;

export function addCredit(customer: Customer, amount: number) {
  customer.available_purchase_credit = yuan(Math.max(0, sumYuan(creditOf(customer), amount)));
}
