/*
 * Answers which plans are on sale and what each would cost the person asking, who may also be a
 * guest. The plans come from the sample lists, cut to size by seed flags, and the prices from
 * previewPlan, which takes null for a guest. The partner memberships are a list for each customer
 * that a purchase can add to, and the activities in her account are made from it.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { ownAddress } from '../../core/ownAddress';
import { seedFlag } from '../../core/World';
import { customerRecords } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { signedIn } from '../customers/sessions';
import { contractsOf } from '../payments/contractsOf';
import { planPicture } from './planPictures';
import { subscriptionOf } from './plans';
import { type Choice, invitedByFriend, previewPlan } from './reckonPlan';
import { findPlan, holidayPlans, PARTNERS, type Plan, planGroups } from './samplePlans';

/**
 * With 0 the shop has no groups to show; the other values keep that many from the front of
 * planGroups.
 */
const groupCount = seedFlag('planGroups', [4, 1, 2, 0]);
const needsMigration = seedFlag('needsMigration', [false, true]);
/**
 * The slice below makes a fresh array, so a purchase can push onto a customer's list without
 * changing PARTNERS.
 */
const partnerMemberships = seedFlag('partnerMemberships', [0, 2]);

/** The names of the partners whose memberships she holds. */
export const partnersOf = customerRecords((_customer, world) =>
  PARTNERS.slice(0, partnerMemberships.of(world)),
);

/**
 * The name becomes part of a path in image_url, so it is encoded there as well as in the queries.
 */
const toActivity = (name: string) => ({
  interval: 1,
  image_url: planPicture(encodeURIComponent(name)),
  web_url: ownAddress(`/promo/partner?title=${encodeURIComponent(name)}`),
  rules: ownAddress(`/promo/union_rules?title=${encodeURIComponent('联合会员领取规则')}`),
});

/** The plans on sale, and what each would cost her. */
export const planOffers: Area = {
  flags: [groupCount, needsMigration, invitedByFriend, partnerMemberships],

  resolvers: {
    Query: {
      extendable_subscription_types_v3(
        _root,
        _args,
        request,
      ): Answer<'ExtendableSubscriptionTypes'> {
        const customer = signedIn(request);
        // A cancelled membership still names its plan, which is then preselected for renewal.
        // Guests and customers who never had a plan get '1'.
        const herPlan = customer && subscriptionOf(customer)?.subscription_type;
        return {
          needs_migration: needsMigration.of(request.world),
          default_select_subscription_type_id: herPlan?.id ?? '1',
          subscription_groups: planGroups
            .slice(0, groupCount.of(request.world))
            .map((subscription_types) => ({ subscription_types })),
        };
      },
      subscription_type: (_root, { id }: { id?: string }) => findPlan(id),
      subscription_types: (_root, { occasion_filter }: { occasion_filter?: string }) =>
        holidayPlans.filter(({ filter }) => !occasion_filter || filter === occasion_filter),
    },

    SubscriptionType: {
      // Asking for a price can leave a trace: with is_charge_after_entrust set, previewPlan
      // remembers a signed-in customer's choice, and the first charge under a new contract is
      // reckoned from it.
      preview: (plan: Plan, choice: Choice, request) =>
        previewPlan(signedIn(request), plan, choice),
      // The empty choice names no code and no automatic renewal, so this lookup doesn't overwrite
      // the remembered one.
      available_promo_codes: (plan: Plan, _args, request) =>
        previewPlan(signedIn(request), plan, {}).available_promo_codes,
      // Automatic renewal is put forward to guests and to customers without a contract; one
      // contract is enough to turn it off.
      auto_renew_before_enable({ autoRenewDiscount }: Plan, _args, request) {
        const customer = signedIn(request);
        return {
          is_display_v2: !customer || contractsOf(customer).length === 0,
          discount_amount: autoRenewDiscount,
          description: `开通自动续费，每期立减${autoRenewDiscount}元，可随时取消`,
        };
      },
      info_banner_config: ({ id }: Plan) => ({
        banner_url: planPicture(id),
        tips: '每个衣箱想穿多久就穿多久，穿好寄回，再换新的一箱。',
      }),
    },

    Customer: {
      // Any membership counts, also a cancelled one: only someone who never had a plan is sent to
      // open one.
      buy_subscription_page: (customer: Customer) =>
        subscriptionOf(customer) ? 'renew_subscription' : 'open_subscription',
      extend_member_redivurav_list: (customer: Customer) => partnersOf(customer).map(toActivity),
    },
  },
};
