import { subtractYuan } from '@/common/yuan';
import type { Area } from '../../core/Area';
import { customersOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn } from '../customers/sessions';
import { accountOf, book } from '../payments/credit';
import { placeOrder } from '../payments/orders';
import { reckon } from '../payments/reckon';
import { subscriptionOf } from '../plans/plans';
import { withTotes } from '../plans/samplePlans';

const OFFER = {
  title: '加购衣箱',
  description: '会员期内多用1个衣箱',
  price: 129,
  original_price: 159,
};

/** The reward credit here is the balance of her credit account, which the screen shows beside it. */
function priceFor(customer: Customer) {
  const cash_price = Math.min(OFFER.price, Math.max(0, accountOf(customer).balance));
  return { ...OFFER, cash_price, final_price: subtractYuan(OFFER.price, cash_price) };
}

function checkOut(customer: Customer, { input }: { input: { payment_method_id?: number } }) {
  const subscription = subscriptionOf(customer);
  if (!subscription || subscription.status === 'cancelled') {
    return {
      errors: [{ error_code: 'errors_subscription_disabled', message: '会员期内才能加购衣箱' }],
    };
  }
  const { cash_price, final_price } = priceFor(customer);
  const placed = placeOrder(customer, input.payment_method_id, {
    subject: OFFER.title,
    bill: reckon({ subtotal: final_price }),
    onPaid() {
      Object.assign(subscription, withTotes((subscription.totes_left ?? 0) + 1));
      if (cash_price) book(customer, '加购衣箱抵扣', -cash_price);
    },
  });
  return { ...placed, errors: [] };
}

export const additionalTote: Area = {
  resolvers: {
    Query: { additional_tote_fee_preview: forSignedIn(priceFor) },
    Mutation: { CheckoutAdditionalTote: forSignedIn(checkOut) },
  },

  actions: {
    topUpBalance(world, { amount }) {
      for (const customer of customersOf(world)) book(customer, '邀请好友奖励', Number(amount));
    },
  },
};
