/*
 * Serves the salesman's side of the programme: applying, her own code, her lists of customers,
 * crew and commissions, and withdrawals. Queries read the books and page them. Mutations check
 * their conditions first, then change the books and answer with freshly reckoned figures. The
 * actions play the office's part, settling commissions, ending withdrawals and removing a
 * salesman.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { timeIn } from '../../core/dates';
import { need } from '../../core/need';
import { type Paging, pageOf } from '../../core/pageOf';
import type { World } from '../../core/World';
import { refusal, setOwnCode } from '../account/salesCodes';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn, steeredCustomer } from '../customers/sessions';
import { subscriptionOf } from '../plans/plans';
import { type Books, isSettled, sumOf } from './Books';
import { toCashFlow, toCrewMember, toMember, toNewcomer, toOrder } from './entries';
import { buyersOf, newcomersOf } from './friends';
import { referralPage } from './referralPages';
import { ownSalesCode, salesmanApplication, salesmanSeed } from './referralSeeds';
import { activeBooksOf, appoint, booksOf, salesmanOf } from './salesmanOf';

/**
 * 50 yuan, as the refusal in withdraw and the page of withdrawal rules say.
 */
const SMALLEST_WITHDRAWAL_FEN = 5000;

type Payee = { fullname?: string; account?: string; withdraw_channel?: string };
type Listing = Paging & { commission_type?: string; state?: string };

/**
 * Reckons the salesman anew, so call it after the change that it should show.
 */
const acceptance = (customer: Customer) => ({
  success: true,
  errors: [],
  salesman: salesmanOf(customer),
});

/**
 * Asks for any books, not just active ones. A removed salesman is thereby refused as well, and
 * appoint can't wipe out her old books.
 */
function apply(customer: Customer, world: World) {
  const books = booksOf(customer);
  if (books)
    return refusal(
      'salesman_exists',
      books.isRemoved ? '你已被清退，暂时不能再次申请' : '你已经是推荐官了',
    );
  if (!subscriptionOf(customer)) return refusal('not_a_member', '成为会员后即可申请');
  // A friend who has registered but not bought doesn't count.
  if (salesmanApplication.of(world) === 'needsFriend' && buyersOf(customer).length === 0) {
    return refusal('too_few_referrals', '成功邀请1位好友后即可申请');
  }
  appoint(customer);
  return acceptance(customer);
}

/**
 * Takes the whole balance, as the input names no amount. It reads the books even of a removed
 * salesman, so she can still draw what she has earned.
 */
function withdraw(customer: Customer, { fullname, account, withdraw_channel: channel }: Payee) {
  const { balance, has_pending_withdraw } = salesmanOf(customer) ?? {};
  const withdrawals = booksOf(customer)?.withdrawals;
  // Comes before the balance test because a pending withdrawal has already been taken off the
  // balance, and she would otherwise be told that it is too low.
  if (has_pending_withdraw) return refusal('withdraw_pending', '你有一笔提现正在处理中');
  // Missing withdrawals mean that she has no books. A balance of 4999 is refused and 5000 is
  // enough.
  if (!withdrawals || (balance ?? 0) < SMALLEST_WITHDRAWAL_FEN)
    return refusal('balance_too_low', '可提现金额不足50元');
  if (!fullname?.trim() || !account?.trim())
    return refusal('payee_missing', '请填写姓名和支付宝账号');

  // Paid and failed withdrawals stay in the list, so the number keeps rising: with two entries the
  // next id is 703.
  const id = String(701 + withdrawals.length);
  withdrawals.unshift({
    id,
    amount: balance,
    state: 'pending',
    channel,
    fullname,
    account,
    created_at: timeIn(0),
  });
  return acceptance(customer);
}

/** A root resolver that answers null to whoever is no salesman. */
const forSalesman = <Result>(
  resolve: (books: Books, listing: Listing, customer: Customer) => Result,
) =>
  forSignedIn((customer, listing: Listing) => {
    // Books outlast a removal, so a removed salesman still sees her lists.
    const books = booksOf(customer);
    return books && resolve(books, listing, customer);
  });

/**
 * An entry must match on both counts. The type 'mentor' picks the sales of team members, and any
 * other or missing type picks the rest. The double negation turns a missing seller into false, so
 * that the comparison works.
 */
const commissionsOf = ({ commissions }: Books, { commission_type }: Listing, hasSettled: boolean) =>
  commissions.filter(
    (entry) => isSettled(entry) === hasSettled && !!entry.seller === (commission_type === 'mentor'),
  );

const steeredBooks = (world: World) => need(booksOf(steeredCustomer(world)), 'salesman');

function endWithdrawal(world: World, outcome: Answer<'SalesmanWithdraw'>) {
  // One match is enough, since withdraw refuses a second request while one is pending. The outcome
  // is written into the listed entry itself, and the next reckoning of the balance takes it in.
  const pending = steeredBooks(world).withdrawals.find(({ state }) => state === 'pending');
  Object.assign(need(pending, 'pending withdrawal'), outcome);
}

export const salesmen: Area = {
  flags: [ownSalesCode, salesmanApplication, salesmanSeed],

  resolvers: {
    Query: {
      salesman: forSignedIn(salesmanOf),
      web_page_url: (): Answer<'WebPageUrl'> => ({
        salesman_withdraw_rule: referralPage('withdrawal_rules'),
        salesman_settle_rule: referralPage('settlement_rules'),
        salesman_detailed_rule: referralPage('salesman_rules'),
      }),
      salesman_withdraws: forSalesman(({ withdrawals }, paging) => pageOf(withdrawals, paging)),
      salesman_crew: forSalesman((books, paging) =>
        pageOf(books.crew, paging).map((member) => toCrewMember(member, books)),
      ),
      salesman_registered_customers: forSalesman((_books, paging, customer) =>
        pageOf(newcomersOf(customer), paging).map(toNewcomer),
      ),
      salesman_customers: forSalesman((_books, listing, customer) => {
        // 'inactive' leaves just the lapsed members; any other state keeps them all, lapsed ones
        // included. The filter has to come before the paging, or pages would come out short.
        const members = buyersOf(customer).filter(
          ({ hasLapsed }) => hasLapsed || listing.state !== 'inactive',
        );
        return pageOf(members, listing).map(toMember);
      }),
      salesman_orders: forSalesman((books, listing) => {
        // The sum covers the whole filtered list, not merely the page that is returned.
        const all = commissionsOf(books, listing, false);
        return {
          sum: sumOf(all),
          orders: pageOf(all, listing).map((entry) => toOrder(entry, books)),
        };
      }),
      salesman_cash_flows: forSalesman((books, listing) => {
        const all = commissionsOf(books, listing, true);
        return {
          sum: sumOf(all),
          cash_flows: pageOf(all, listing).map((entry) => toCashFlow(entry, books)),
        };
      }),
    },
    Mutation: {
      CreateSalesmanRequest: forSignedIn((customer, _args, world) => apply(customer, world)),
      CreateSalesmanWithdraw: forSignedIn((customer, { input }: { input: Payee }) =>
        withdraw(customer, input),
      ),
      UpdateSalesCode: forSignedIn((customer, { input }: { input: { sales_code?: string } }) => {
        // Either branch yields an objection or nothing. A removed salesman has no active books and
        // is turned away like a stranger.
        const objection = activeBooksOf(customer)
          ? setOwnCode(customer, input.sales_code ?? '')
          : '只有推荐官可以设置推荐码';
        return objection ? { success: false, errors: [objection] } : acceptance(customer);
      }),
    },
  },

  actions: {
    settleCommission(world) {
      const commission = need(
        steeredBooks(world).commissions.find((entry) => !isSettled(entry)),
        'pending commission',
      );
      // This alone moves the commission from the orders to the cash flows, and its amount from
      // unsettled to the balance.
      commission.settledAt = timeIn(0);
      // A settled first purchase implies a first tote, so a missing time is filled in and an
      // existing one kept. Her own renewals have no friend to update.
      if (commission.friend) commission.friend.firstToteAt ??= timeIn(0);
    },
    payWithdrawal: (world) => endWithdrawal(world, { state: 'successful', paid_at: timeIn(0) }),
    // The failed state puts the amount back into her balance, so she can ask again.
    refuseWithdrawal: (world, { reason = '支付宝账号不存在' }) =>
      endWithdrawal(world, {
        state: 'failed',
        failed_at: timeIn(0),
        failed_reason: String(reason),
      }),
    // Her books are kept: she shows as inactive, earns nothing on new sales and can't apply again.
    removeSalesman(world) {
      steeredBooks(world).isRemoved = true;
    },
  },
};
