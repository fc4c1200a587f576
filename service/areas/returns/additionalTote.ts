/*
 * Sells a customer one more tote during her membership. The preview and the checkout take their
 * bill from the same function, so both reckon her credit alike. Checkout places the order and
 * leaves the extra tote to the onPaid callback.
 */
import type { Area } from '../../core/Area';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn } from '../customers/sessions';
import { creditOf } from '../payments/credit';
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

const billFor = (customer: Customer) =>
  reckon({ subtotal: OFFER.price, credit: creditOf(customer) });

function checkOut(customer: Customer, { input }: { input: { payment_method_id?: number } }) {
  const subscription = subscriptionOf(customer);
  if (!subscription || subscription.status === 'cancelled') {
    return {
      errors: [{ error_code: 'errors_subscription_disabled', message: '会员期内才能加购衣箱' }],
    };
  }
  const placed = placeOrder(customer, input.payment_method_id, {
    subject: OFFER.title,
    bill: billFor(customer),
    // The count is read when this runs, not at checkout, so totes used in between stay used. A
    // missing totes_left counts as 0 and becomes 1.
    onPaid() {
      Object.assign(subscription, withTotes((subscription.totes_left ?? 0) + 1));
    },
  });
  return { ...placed, errors: [] };
}

export const additionalTote: Area = {
  resolvers: {
    Query: {
      additional_tote_fee_preview: forSignedIn((customer) => {
        const { creditUsed, total } = billFor(customer);
        return { ...OFFER, cash_price: creditUsed, final_price: total };
      }),
    },
    Mutation: { CheckoutAdditionalTote: forSignedIn(checkOut) },
  },
};
