import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { timeIn } from '../../core/dates';
import { seedFlag } from '../../core/World';
import { banner, titled, topicPage } from '../app/makeBanner';
import { likeableCollection } from '../catalogue/sampleCollections';
import { customerRecords, worldOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn } from '../customers/sessions';
import { subscriptionOf } from '../plans/plans';
import { quarterlyPlan } from '../plans/samplePlans';
import { homePicture } from './homePictures';
import { stateOf } from './stateOf';

/** How many gifts a lapsed member is offered. Without any there is no offer. */
const recallGifts = seedFlag('recallGifts', [0, 1, 3]);

const GIFTS = [
  { name: '续费立减券', price: 200 },
  { name: '加衣券', price: 59 },
  { name: '购衣奖励金', price: 100 },
];

const packageOf = customerRecords((): { offer?: Answer<'Recall'> } => ({}));

const makeOffer = (giftCount: number): Answer<'Recall'> => ({
  expires_on: timeIn(3),
  charge_amount: quarterlyPlan.base_price - 200,
  customer_recall_gifts: GIFTS.slice(0, giftCount),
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
  const giftCount = recallGifts.of(worldOf(customer));
  const isNew = giftCount > 0 && isLapsed(customer) && !offerOf(customer);
  if (isNew) packageOf(customer).offer = makeOffer(giftCount);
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
