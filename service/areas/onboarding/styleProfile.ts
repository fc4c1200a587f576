import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { timeIn } from '../../core/dates';
import { renewPortrait } from '../closets/portraits';
import { customersOf } from '../customers/customers';
import { forSignedIn } from '../customers/sessions';
import { birthday, birthdaySummaryOf, changeBirthday } from './birthdays';
import { populateCart } from './firstTote';
import { predictMeasure } from './predictMeasure';
import { incentive, REWARD_PATH, rewardPage, rewardProfile } from './profileReward';

type StyleInput = Answer<'Style'> & {
  rescheduled_product_sizer?: boolean;
  require_incentive?: boolean;
};

export const styleProfile: Area = {
  flags: [birthday, incentive],

  routes(service) {
    service.get(REWARD_PATH, async (_request, reply) =>
      reply.type('text/html; charset=utf-8').send(rewardPage()),
    );
  },

  resolvers: {
    Query: {
      bust_predict: predictMeasure('bust', 86),
      waist_predict: predictMeasure('waist', 68),
      hips_predict: predictMeasure('hips', 92),
    },
    Style: {
      // A style has its customer's id.
      birthday_summary({ id }: Answer<'Style'>, _args, { world }) {
        const customer = customersOf(world).find((candidate) => candidate.id === id);
        return customer && birthdaySummaryOf(customer);
      },
    },
    Mutation: {
      UpdateStyle: forSignedIn((customer, { input }: { input: StyleInput }) => {
        const { birthday: day, rescheduled_product_sizer, require_incentive, ...fields } = input;
        const { style: before } = customer;
        if (day) changeBirthday(customer, day);
        customer.style = { ...customer.style, ...fields, updated_at: timeIn(0) };
        if (day) populateCart(customer, 'onboarding_question');
        if (before?.top_size && before.top_size !== customer.style.top_size)
          renewPortrait(customer);
        const incentive_url = rewardProfile(customer, before, require_incentive);
        return { style: customer.style, incentive_granted: !!incentive_url, incentive_url };
      }),
      CreateCustomerAttributePreferences: forSignedIn(
        (customer, { input }: { input: { preferences?: string[] } }) => {
          customer.attribute_preferences = (input.preferences ?? []).map((name) => ({ name }));
          return { errors: [] };
        },
      ),
    },
  },
};
