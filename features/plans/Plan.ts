import type {
  QUERY_EXTENDABLE_SUBSCRIPTION_TYPES,
  QUERY_SUBSCRIPTION_TYPE,
} from '@/api/groups/common';
import type { Answer, Maybe, Member } from '@/stores/records';

type Offer = Answer<typeof QUERY_EXTENDABLE_SUBSCRIPTION_TYPES, 'extendable_subscription_types_v3'>;

/** The month and the quarter card of one plan. */
export type PlanGroup = Member<Offer, 'subscription_groups'>;

export type Plan = Member<PlanGroup, 'subscription_types'>;

/** A sales code, a referral code or a promo code, told apart by `__typename`. */
export interface DiscountCode {
  __typename?: string;
  code?: Maybe<string>;
  amount?: Maybe<number>;
  discount_amount?: Maybe<number>;
  subscription_type_ids?: Maybe<string[]>;
}

type HerSubscription = Member<Answer<typeof QUERY_SUBSCRIPTION_TYPE, 'me'>, 'subscription'>;

export type ChangeButton = Member<
  Member<HerSubscription, 'subscription_type'>,
  'change_subscription_type_btn'
>;
