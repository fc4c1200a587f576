import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { seedFlag } from '../../core/World';
import type { Customer } from '../customers/sampleCustomers';
import { perfectScoreCount, perfectScoresOf } from './perfectScores';

/** The code of one of the home tab's occasion tiles. */
const planOccasion = seedFlag('planOccasion', [null, 'jyzc']);

type Plan = Answer<'SubscriptionType'>;

export const closets: Area = {
  flags: [perfectScoreCount, planOccasion],

  resolvers: {
    Customer: {
      perfect_closet_stats(customer: Customer): Answer<'PerfectClosetStats'> {
        const products = perfectScoresOf(customer);
        const clothing_count = products.filter(({ type }) => type === 'Clothing').length;
        return {
          product_count: products.length,
          clothing_count,
          accessory_count: products.length - clothing_count,
        };
      },
    },
    SubscriptionType: {
      occasion: (plan: Plan, _args, { world }) => plan.occasion ?? planOccasion.of(world),
      occasion_display: (plan: Plan, _args, { world }) =>
        plan.occasion_display ?? (planOccasion.of(world) && '精英职场'),
    },
  },
};
