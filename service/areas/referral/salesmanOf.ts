/*
 * Keeps each salesman's books and derives her figures from them. Nothing is stored as a total:
 * salesmanOf adds up commissions and withdrawals afresh at each call. Sales enter through noteSale
 * and notePaidPlan, which put a new commission at the head of the list.
 */
import sumBy from 'lodash/sumBy';
import type { Answer } from '../../core/Answer';
import { timeIn } from '../../core/dates';
import { finishBenefit } from '../account/benefits';
import { ownCodeOf } from '../account/salesCodes';
import { customerRecords } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { type Books, isSettled, LEVELS, RENEWAL_RATIO, type SoldPlan, sumOf } from './Books';
import { buyersOf, type Friend, findInvitation, newcomersOf } from './friends';
import { startsAsSalesman } from './referralSeeds';
import { sampleBooks } from './sampleBooks';

/**
 * The books sit inside an object so that appoint can add them later for a customer who started
 * without any.
 */
const officeOf = customerRecords((customer): { books?: Books } =>
  startsAsSalesman(customer) ? { books: sampleBooks(customer) } : {},
);

/** Missing unless she is a salesman, or has been one. */
export const booksOf = (customer: Customer) => officeOf(customer).books;

/**
 * A removed salesman's books stay readable through booksOf, but code that lets her earn asks here
 * and gets nothing.
 */
export function activeBooksOf(customer: Customer) {
  const books = booksOf(customer);
  return books?.isRemoved ? undefined : books;
}

/**
 * Replaces whatever books she has, so the caller must first check that there are none.
 */
export function appoint(customer: Customer) {
  officeOf(customer).books = {
    level: 'gold',
    isRemoved: false,
    crew: [],
    commissions: [],
    withdrawals: [],
  };
}

export function salesmanOf(customer: Customer): Answer<'Salesman'> | null {
  const books = booksOf(customer);
  if (!books) return null;
  const { commissions, withdrawals } = books;
  // With 20000 settled, a pending withdrawal of 6000 and a failed one of 5000, 6000 counts as
  // withdrawn and the balance is 14000. A failed withdrawal thus returns to the balance by itself.
  const settled = sumOf(commissions.filter(isSettled));
  // A pending withdrawal counts, so that her total income stays what it is.
  const withdrawn = sumBy(withdrawals, ({ state, amount }) =>
    state === 'failed' ? 0 : (amount ?? 0),
  );

  return {
    state: books.isRemoved ? 'inactive' : 'active',
    level: books.level,
    raw_sales_code: ownCodeOf(customer),
    registration_num: newcomersOf(customer).length,
    subscribed_customer_num: buyersOf(customer).length,
    youzan_customer_num: commissions.filter(({ type }) => type === 'youzan').length,
    crew_count: books.crew.length,
    balance: settled - withdrawn,
    unsettled_amount: sumOf(commissions) - settled,
    withdrawed_amount: withdrawn,
    has_pending_withdraw: withdrawals.some(({ state }) => state === 'pending'),
  };
}

export function noteSale(inviter: Customer, friend: Friend, plan: SoldPlan) {
  // Her sample books must be made before the friend changes.
  const books = activeBooksOf(inviter);
  // Has to be read before the next line sets boughtAt, or every sale would look like a renewal.
  const isFirst = !friend.boughtAt;
  friend.boughtAt ??= timeIn(0);
  // Happens whether or not the inviter is a salesman; the commission below needs active books. Its
  // ratio is stored with the sale, so a later change of level leaves it alone.
  finishBenefit(inviter, 'InviteJoinSubscription');
  books?.commissions.unshift({
    type: isFirst ? 'FirstCharge' : 'Renewal',
    friend,
    plan,
    ratio: isFirst ? LEVELS[books.level].ratio : RENEWAL_RATIO,
    paidAt: timeIn(0),
  });
}

/** A paid plan earns whoever brought her a commission, and herself one if she is a salesman. */
export function notePaidPlan(customer: Customer, plan: SoldPlan) {
  // One payment can earn two commissions. For a first plan of 20000 fen, a gold inviter gets 3000,
  // and a buyer who is a salesman herself gets 1400.
  const invitation = findInvitation(customer);
  if (invitation) noteSale(invitation.inviter, invitation.friend, plan);
  activeBooksOf(customer)?.commissions.unshift({
    type: 'MyRenewal',
    plan,
    ratio: RENEWAL_RATIO,
    paidAt: timeIn(0),
  });
}
