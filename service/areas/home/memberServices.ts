import sortBy from 'lodash/sortBy';
import type { Area } from '../../core/Area';
import { chance } from '../../core/chance';
import { dateIn } from '../../core/dates';
import { seedFlag } from '../../core/World';
import { subscriptionOf } from '../plans';
import { clothes } from '../sampleProducts';
import { forSignedIn } from '../sessions';
import { stylingPicture } from './homeBanners';

const stylingService = seedFlag('stylingService', [null, 'invite', 'opened', 'completed']);

const RECOMMENDED_COUNT = 12;

const recommend_service_type = {
  invite_v1_url: stylingPicture('邀请你免费体验'),
  opened_v1_url: stylingPicture('正在为你挑选'),
  completed_v1_url: stylingPicture('你的搭配方案好了'),
};

function dailyRecommendation(customerId: string) {
  const inStock = clothes.filter(({ swappable }) => swappable);
  const exhibited_items = sortBy(inStock, ({ id }) => chance('daily', customerId, id))
    .slice(0, 5)
    .map((product) => ({ id: product.id, product }));
  const summary = { total: RECOMMENDED_COUNT, title: '每日推荐', exhibited_items };
  return { id: customerId, rec_at: dateIn(0), summary };
}

/** As much of the styling service and the daily recommendation as the home shows. */
export const memberServices: Area = {
  flags: [stylingService],

  resolvers: {
    Query: {
      personal_rec: forSignedIn(
        (customer) => subscriptionOf(customer) && dailyRecommendation(customer.id),
      ),
    },
    Customer: {
      recommend_service(_customer, _args, { world }) {
        const state = stylingService.of(world);
        return state && { state, recommend_service_type };
      },
    },
  },
};
