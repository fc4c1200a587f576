import { sumYuan } from '@/common/yuan';
import type { Answer } from '../../core/Answer';
import { timeIn } from '../../core/dates';
import { openSeedFlag, seedFlag } from '../../core/World';
import { customerRecords } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';

/** The member owes 12.5 yuan. */
export const inDebt = seedFlag('inDebt', [false, true]);

/** What the member and the former member start with, in yuan. */
export const startingCredit = openSeedFlag(
  'credit',
  (value): value is number => typeof value === 'number',
);

const DEBT = 12.5;
const USUAL_CREDIT = 60;

export interface CreditMovement {
  type: string;
  /** In yuan; negative when she spent it. */
  amount: number;
  at: string;
}

const accountOf = customerRecords(({ kind }, world) => {
  const isDebtor = kind === 'member' && inDebt.of(world);
  const credit = kind === 'registered' ? 0 : (startingCredit.of(world) ?? USUAL_CREDIT);
  return { balance: isDebtor ? -DEBT : credit, movements: [] as CreditMovement[] };
});

/** Her credit account in yuan: reward credit to pay with, or, below 0, what she owes. */
export const balanceOf = (customer: Customer) => accountOf(customer).balance;

/** The most that her next payment may take from it. */
export const creditOf = (customer: Customer) => Math.max(0, balanceOf(customer));

/** What has moved her balance since the seed, the latest first. */
export const movementsOf = (customer: Customer) => accountOf(customer).movements;

/** Spending takes no more than she has. */
export function addCredit(
  customer: Customer,
  amount: number,
  type = amount > 0 ? '活动奖励' : '支付抵扣',
) {
  const account = accountOf(customer);
  const moved = Math.max(amount, -creditOf(customer));
  if (!moved) return;
  account.balance = sumYuan(account.balance, moved);
  account.movements.unshift({ type, amount: moved, at: timeIn(0) });
}

export const toTransaction = ({
  type,
  amount,
  at,
}: CreditMovement): Answer<'CreditTransaction'> => ({
  transaction_type: type,
  amount: Math.abs(amount),
  income: amount > 0,
  created_at: at,
});
