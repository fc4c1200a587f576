import type { Area } from '../../core/Area';
import { timeIn } from '../../core/dates';
import { openSeedFlag } from '../../core/World';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn, steeredCustomer } from '../customers/sessions';
import { orderSeeds, startPayment } from '../payments/orders';
import { cartOf } from './Cart';
import { cartError } from './cartErrors';
import { dialogPicture } from './cartPictures';
import { cartExtras } from './cartSeeds';
import { DISPATCH_NOTE, durationsOf, expressDataFor, findExpress } from './express';
import { fillCart } from './fillCart';
import { answerInvitation, orderSequel } from './orderSequel';
import { addToteOrder, priceCart } from './orderTote';
import { pendingToteOrderOf } from './pendingToteOrder';
import type { Address } from './shippingAddress';
import { validateCart } from './validateCart';

interface Choices {
  shipping_address?: Address;
  subscription_type_express_type_id?: string;
  express_company_id?: string;
  payment_method_id?: number;
}

const DELIVERY_NOTES = [`1. ${DISPATCH_NOTE}`, '2. 下单后库存即为你锁定，单品与地址不能再更改。'];

/** The member has ordered a tote with a bought slot, and has so many seconds left to pay. */
const pendingSeconds = {
  ...openSeedFlag('pendingToteOrder', (value): value is number => typeof value === 'number'),
  // Her credit would pay for it.
  implies: (seconds: unknown) => (seconds === undefined ? undefined : { credit: 0 }),
};

orderSeeds.push((customer, world) => {
  const seconds = pendingSeconds.of(world);
  const address = customer.shipping_address;
  const express = findExpress('2');
  if (seconds === null || customer.kind !== 'member' || !address || !express) return;
  const cart = cartOf(customer);
  cart.bought.clothing = 1;
  fillCart(cart);
  addToteOrder(cart, { address, express }, seconds);
});

function checkOut(customer: Customer, { input }: { input: Choices }) {
  const refuse = (code: string) => ({ success: false, errors: [cartError(code)] });
  if (pendingToteOrderOf(customer)) return refuse('error_order_pending');
  const cart = cartOf(customer);
  const validation = validateCart(cart);
  if (!validation.success) return validation;

  const address = input.shipping_address;
  if (!address?.address_1 || !address.full_name || !address.telephone)
    return refuse('error_address');
  const express = findExpress(input.subscription_type_express_type_id, address);
  if (!express) return refuse('error_express');

  const placed = startPayment(addToteOrder(cart, { address, express }), input.payment_method_id);
  const { tote } = placed.order;
  return { success: true, errors: [], customer, ...(tote ? { tote } : placed) };
}

export const toteOrder: Area = {
  flags: [
    // Else her credit would have paid it.
    { ...pendingSeconds, implies: (seconds) => (seconds ? { credit: 0 } : undefined) },
    orderSequel,
  ],

  resolvers: {
    Query: {
      predict_express_duration: (_root, { express_company_id, shipping_address }: Choices) =>
        durationsOf(express_company_id, shipping_address),
      preview_tote_premium_service_fee_v1: forSignedIn((customer, choices: Choices) => {
        const { subscription_type_express_type_id: id, shipping_address } = choices;
        return priceCart(cartOf(customer), findExpress(id, shipping_address)).fees;
      }),
      needs_payment_tote_premium_service_fee: forSignedIn(pendingToteOrderOf),
    },
    ToteCart: {
      deliver_express_data: (_cart, { shipping_address }: Choices) =>
        expressDataFor(shipping_address),
      express_fulfillment_center_config: (_cart, _args, { world }) => ({
        open_change_express: true,
        popup_change_express_banner_url: cartExtras.of(world)
          ? dialogPicture('change_express')
          : null,
        tips: DELIVERY_NOTES,
      }),
    },
    Mutation: {
      ToteCartCheckoutV2: forSignedIn(checkOut),
      InviteToteFreePurchase: forSignedIn(answerInvitation),
    },
  },

  actions: {
    timeOutToteOrder(world) {
      const order = pendingToteOrderOf(steeredCustomer(world));
      if (order) order.expected_cancel_at = timeIn(-1);
    },
  },
};
