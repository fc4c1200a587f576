import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { timeIn } from '../../core/dates';
import { seedFlag } from '../../core/World';
import { planPromoCode, slotCoupon, walletOf } from '../account/coupons';
import { banner, titled, topicPage } from '../app/makeBanner';
import { likeableCollection } from '../catalogue/sampleCollections';
import { customerRecords, worldOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn } from '../customers/sessions';
import { addCredit } from '../payments/credit';
import { subscriptionOf } from '../plans/plans';
import { quarterlyPlan } from '../plans/samplePlans';
import { homePicture } from './homePictures';
import { stateOf } from './stateOf';

const OFFER_DAYS = 3;

/** How many gifts a lapsed member is offered. Without any there is no offer. */
const recallGifts = seedFlag('recallGifts', [0, 1, 3]);

const RENEWAL_COUPON = 200;
const REWARD_CREDIT = 100;

/** What she reads, and how she gets it. */
const GIFTS: { name: string; price: number; give(customer: Customer): void }[] = [
  {
    name: '续费立减券',
    price: RENEWAL_COUPON,
    give: (customer) =>
      walletOf(customer).promoCodes.push({
        ...planPromoCode(`BACK${RENEWAL_COUPON}`, '续费立减券', RENEWAL_COUPON),
        expiration_date: timeIn(OFFER_DAYS),
      }),
  },
  {
    name: '加衣券',
    price: 59,
    give: (customer) => walletOf(customer).coupons.push(slotCoupon(`8${customer.id}`)),
  },
  {
    name: '购衣奖励金',
    price: REWARD_CREDIT,
    give: (customer) => addCredit(customer, REWARD_CREDIT),
  },
];

const packageOf = customerRecords((): { offer?: Answer<'Recall'> } => ({}));

const makeOffer = (gifts: typeof GIFTS): Answer<'Recall'> => ({
  expires_on: timeIn(OFFER_DAYS),
  charge_amount: quarterlyPlan.base_price - RENEWAL_COUPON,
  customer_recall_gifts: gifts.map(({ name, price }) => ({ name, price })),
  subscription_type: {
    ...quarterlyPlan,
    display_name_v2: '回归专享',
    original_price: quarterlyPlan.base_price,
  },
  banner_group: {
    banners: [
      banner('好久不见', '/', [750, 400], homePicture('recall')),
      titled('看看最近的新衣', topicPage('最近的新衣'), [686, 140]),
    ],
  },
});

function isLapsed(customer: Customer) {
  const subscription = subscriptionOf(customer);
  return !!subscription && stateOf(subscription) === 'disabled';
}

/** From her redeeming it until she renews. */
const offerOf = (customer: Customer) => (isLapsed(customer) && packageOf(customer).offer) || null;

const topicOf = (customer: Customer) => offerOf(customer) && likeableCollection;

function redeem(customer: Customer) {
  const gifts = GIFTS.slice(0, recallGifts.of(worldOf(customer)));
  const isNew = gifts.length > 0 && isLapsed(customer) && !offerOf(customer);
  if (isNew) {
    packageOf(customer).offer = makeOffer(gifts);
    for (const gift of gifts) gift.give(customer);
  }
  return { redeem_success: isNew, recall: offerOf(customer), recall_topic: topicOf(customer) };
}

export const recall: Area = {
  flags: [recallGifts],

  resolvers: {
    Query: { recall_topic: forSignedIn(topicOf) },
    Customer: { recall: offerOf },
    Mutation: { RedeemRecallPackage: forSignedIn(redeem) },
  },
};
