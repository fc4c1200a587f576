import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { timeIn } from '../../core/dates';
import { customersOf } from '../customers';
import { forSignedIn } from '../sessions';
import { birthday, birthdaySummaryOf, changeBirthday } from './birthdays';
import { populateCart } from './firstTote';

type StyleInput = Answer<'Style'> & {
  rescheduled_product_sizer?: boolean;
  require_incentive?: boolean;
};

export const styleProfile: Area = {
  flags: [birthday],

  resolvers: {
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
        if (day) changeBirthday(customer, day);
        customer.style = { ...customer.style, ...fields, updated_at: timeIn(0) };
        if (day) populateCart(customer, 'onboarding_question');
        return { style: customer.style, incentive_granted: false };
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
