import type {
  QUERY_ME_SUCCESSFUL_REFERRALS,
  QUERY_OTHER_CUSTOMERS_SUCCESS_REFERRALS,
  QUERY_UNSUCCESSFUL_REFERRALS,
} from '@/api/groups/me';
import type { REFERRAL_POSTER } from '@/api/groups/referral';
import type {
  SALESMAN_CASH_FLOW,
  SALESMAN_CREW,
  SALESMAN_CUSTOMERS,
  SALESMAN_ORDERS,
  SALESMAN_WITHDRAWS,
} from '@/api/groups/salesman';
import type { Answer, Maybe, Member } from '@/stores/records';

type Inviter = Answer<typeof QUERY_ME_SUCCESSFUL_REFERRALS, 'me'>;

export type ReferralStats = Member<Inviter, 'referral_stats'>;
export type ReferralEntry = Member<Inviter, 'referrals'>;
export type UnsuccessfulReferral = Answer<
  typeof QUERY_UNSUCCESSFUL_REFERRALS,
  'unsuccessful_referrals'
>;
/** What another customer has earned. */
export type SuccessReferral = Answer<
  typeof QUERY_OTHER_CUSTOMERS_SUCCESS_REFERRALS,
  'success_referrals'
>;
export type ReferralPoster = Answer<typeof REFERRAL_POSTER, 'referral_posters'>;

export type SalesmanCustomer = Answer<typeof SALESMAN_CUSTOMERS, 'salesman_customers'>;
export type CrewMember = Answer<typeof SALESMAN_CREW, 'salesman_crew'>;
export type Withdrawal = Answer<typeof SALESMAN_WITHDRAWS, 'salesman_withdraws'>;
export type CashFlow = Member<
  Answer<typeof SALESMAN_CASH_FLOW, 'salesman_cash_flows'>,
  'cash_flows'
>;

/** A settled one comes without the expected commission and the team member's avatar. */
export type CommissionOrder = Partial<
  Omit<Member<Answer<typeof SALESMAN_ORDERS, 'salesman_orders'>, 'orders'>, 'child_salesman'>
> & {
  child_salesman?: Maybe<{ other_customer: Maybe<Partial<Member<CrewMember, 'other_customer'>>> }>;
};
