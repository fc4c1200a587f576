/*
 * Answers the queries about inviting friends: banner, posters, success stories, and a customer's
 * friends with the credit that they brought her. The resolvers read her friend list and reshape
 * its entries. The actions change that same list, moving her latest suitable friend along from
 * registered to bought, to first tote, to rewarded. Each step looks for a friend who has taken the
 * one before it, so they have to run in that order.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { timeIn } from '../../core/dates';
import { need } from '../../core/need';
import { ownAddress } from '../../core/ownAddress';
import { type Paging, pageOf } from '../../core/pageOf';
import type { World } from '../../core/World';
import { scene } from '../../pictures/addresses';
import { qrCode } from '../../pictures/qrCode';
import { type Customer, yuan } from '../customers/sampleCustomers';
import { forSignedIn, steeredCustomer } from '../customers/sessions';
import { toTransaction } from '../payments/credit';
import { creditHistoryOf, spentCreditOf } from './creditHistory';
import { toNewcomer, toReferral } from './entries';
import {
  addFriend,
  buyersOf,
  type Friend,
  friendsOf,
  newcomersOf,
  REWARD,
  reward,
  rewardsOf,
} from './friends';
import { samplePerson } from './people';
import { referralPage } from './referralPages';
import { referralLists } from './referralSeeds';
import { noteSale } from './salesmanOf';
import { MONTH_PLAN } from './sampleBooks';

/**
 * The widths and heights given here repeat those of the drawn scenes; change both, or the reported
 * size no longer fits the picture.
 */
const referralBanner: Answer<'ReferralBanner'> = {
  referral_program_banner_url: scene({
    productIds: ['101', '110', '113'],
    width: 750,
    height: 462,
    title: '好衣一起穿',
    subtitle: `邀请好友，各得${REWARD}元`,
  }),
  referral_banner_width: 750,
  referral_banner_height: 462,
  referred_program_entry_banner_url: scene({
    productIds: ['101', '113', '110'],
    width: 690,
    height: 160,
    title: '邀请好友有礼',
    subtitle: `你和她各得${REWARD}元`,
    variant: 5,
  }),
  referral_entry_banner_width: 690,
  referral_entry_banner_height: 160,
  referral_program_jump_url: referralPage('invitation_rules'),
};

// biome-ignore format: one line a poster
const POSTERS: [title: string, description: string, productId: string][] = [
  ['穿不完的衣橱', '送你100元新人礼', '101'],
  ['每天都穿新衣', '和我一起包月换穿', '110'],
  ['通勤不重样', '扫码领取专属优惠', '102'],
  ['把喜欢穿上身', '邀你来挑第一箱', '103'],
];

const posters = POSTERS.map(([title, description, productId], variant) => ({
  id: String(variant + 1),
  description,
  image_url: scene({
    productIds: [productId],
    width: 600,
    height: 900,
    title,
    variant,
    dusk: true,
  }),
}));

/**
 * Invented inviters with their number of successes. The amount follows from the count, so 6
 * friends make 600 yuan.
 */
const successes = [6, 3, 12, 2, 8, 5].map((referral_count, place): Answer<'SuccessReferral'> => {
  const { nickname, avatar } = samplePerson(place * 3 + 2);
  return {
    customer_name: nickname,
    customer_avatar: avatar,
    referral_count,
    time_cash_amount: referral_count * REWARD,
  };
});

/** Her latest friend who is ready for the next step. */
const nextFriend = (world: World, isReady: (friend: Friend) => unknown) =>
  need(friendsOf(steeredCustomer(world)).find(isReady), 'friend who could do that');

export const referral: Area = {
  flags: [referralLists],

  resolvers: {
    Query: {
      success_referrals: () => successes,
      referral_posters: () => posters,
      unsuccessful_referrals: forSignedIn((customer, paging: Paging) =>
        pageOf(newcomersOf(customer), paging).map(toNewcomer),
      ),
    },
    ReferralPoster: {
      // Without a link to encode there is no code to draw, and the empty value is passed on.
      qr_code_image: (_poster, { share_url }: { share_url?: string }) =>
        share_url && qrCode(share_url),
    },
    Customer: {
      referral_url: ({ id }: Customer) => ownAddress(`/invitation/MV${id}`),
      referral_banner: () => referralBanner,
      active_referral_program: () => ({ sender_amount: REWARD }),
      // Success here means that a friend has bought, while the cash counts rewarded friends. With
      // the four sample buyers, of whom two are rewarded, the count is 4 but the cash is 200.
      referral_stats: (customer: Customer): Answer<'ReferralStats'> => ({
        recommender_landing_page_url: referralPage('recruitment'),
        success_referral_count: buyersOf(customer).length,
        unsuccessful_referral_count: newcomersOf(customer).length,
        referral_time_cash: rewardsOf(customer),
      }),
      // Without per_page the slice has no end, so the whole list is returned.
      referrals: (customer: Customer, { per_page }: { per_page?: number }) =>
        friendsOf(customer).slice(0, per_page).map(toReferral),
      expired_purchase_credit: () => yuan(0),
      spent_purchase_credit: (customer: Customer) => yuan(spentCreditOf(customer)),
      time_cash_transactions: (customer: Customer) => creditHistoryOf(customer).map(toTransaction),
    },
  },

  actions: {
    // Her number of friends serves as the new one's place. A missing or empty nickname must become
    // undefined, since that is what makes samplePerson fall back on its own name.
    registerFriend(world, { nickname }) {
      const customer = steeredCustomer(world);
      addFriend(
        customer,
        samplePerson(friendsOf(customer).length, nickname ? String(nickname) : undefined),
      );
    },
    // Goes through noteSale, so that besides the purchase time the inviter's commission is
    // recorded, if she is an active salesman. A lapsed invitation can't lead to a purchase and is
    // passed over.
    friendBuys: (world) =>
      noteSale(
        steeredCustomer(world),
        nextFriend(world, ({ boughtAt, hasLapsed }) => !boughtAt && !hasLapsed),
        MONTH_PLAN,
      ),
    // Writes to the friend's own record. Commissions refer to that record too, so a first-purchase
    // order then changes from waiting for the tote to waiting for settlement.
    friendOrdersTote(world) {
      nextFriend(world, ({ boughtAt, firstToteAt }) => boughtAt && !firstToteAt).firstToteAt =
        timeIn(0);
    },
    // Besides marking the friend, reward adds the credit to the inviter's account. Asking for an
    // unrewarded friend keeps one friend from being paid twice.
    rewardFriend: (world) =>
      reward(
        steeredCustomer(world),
        nextFriend(world, ({ firstToteAt, rewardedAt }) => firstToteAt && !rewardedAt),
      ),
  },
};
