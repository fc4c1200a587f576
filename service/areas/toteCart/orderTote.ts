/*
 * Prices a cart, makes an order of it and turns it into a tote on payment. addToteOrder bills what
 * priceCart reckons and leaves turnIntoTote to the order's onPaid, which reads the cart only then.
 * The cart therefore has to stay unchanged in between, which toteCart ensures by refusing changes
 * while an order is pending.
 */
import { multiplyYuan, sumYuan } from '@/common/yuan';
import { secondsFromNow } from '../../core/dates';
import { spendCoupon } from '../account/coupons';
import { creditOf } from '../payments/credit';
import { addOrder } from '../payments/orders';
import { reckon, toSummary } from '../payments/reckon';
import { placeTote } from '../totes/totesOf';
import { type Cart, FREE_SELECTION_SLOTS, KINDS } from './Cart';
import { describeExpress, type Express } from './express';
import { sequelOf } from './orderSequel';
import { type Address, saveAddress } from './shippingAddress';

interface Delivery {
  address: Address;
  express: Express;
}

/**
 * Once this has passed without payment, the next call of pendingToteOrderOf cancels the order.
 */
const LOCK_SECONDS = 300;

/** The bought slots and the express fee, less her credit. */
export function priceCart({ bought, prices, customer }: Cart, express?: Express) {
  // The price fields are totals for their count, not unit prices: two slots at 39 yuan are entered
  // as 78. With an express fee of 12 the subtotal would be 90.
  const slots = {
    clothing_slot_count: bought.clothing,
    clothing_slot_price: multiplyYuan(prices?.clothing, bought.clothing),
    accessory_slot_count: bought.accessory,
    accessory_slot_price: multiplyYuan(prices?.accessory, bought.accessory),
  };
  const shipping_fee = express?.fee ?? 0;
  const bill = reckon({
    subtotal: sumYuan(slots.clothing_slot_price, slots.accessory_slot_price, shipping_fee),
    credit: creditOf(customer),
  });
  // cash_price is the part met by her credit, and final_price is what remains to be paid.
  const fees = { ...slots, shipping_fee, cash_price: bill.creditUsed, final_price: bill.total };
  return { bill, fees };
}

/** The cart keeps its items until the order is paid. Then the tote is there at once. */
export function addToteOrder(cart: Cart, delivery: Delivery, lockSeconds = LOCK_SECONDS) {
  const { customer } = cart;
  const { address, express } = delivery;
  const { bill, fees } = priceCart(cart, express);
  return addOrder(customer, {
    subject: '衣箱增值服务',
    bill,
    polls: 1,
    fields: {
      summary: { ...toSummary(bill), shipping_cost: express.fee },
      expected_cancel_at: secondsFromNow(lockSeconds),
      transaction_premium_service: fees,
      shipping_address: address,
      shipping_vendor: express.company.name,
      subscription_type_express_type: describeExpress(express, address),
    },
    onPaid(order) {
      // Setting the tote is also what ends the order's time as pending, since pendingToteOrderOf
      // looks for orders without one.
      order.tote = turnIntoTote(cart, delivery);
    },
  });
}

function turnIntoTote(cart: Cart, { address, express }: Delivery) {
  const { world, customer } = cart;
  const tote = placeTote(world, customer, {
    items: cart.items,
    address: saveAddress(customer, address),
    express: express.company,
    freeSelectionSlots: cart.freeSelection === 'on' ? FREE_SELECTION_SLOTS : 0,
  });
  for (const kind of KINDS) spendCoupon(customer, cart.coupons[kind]?.customer_coupon_id);
  // Comes last of the cart's steps, after its items and coupons have been used.
  cart.clear();
  return Object.assign(tote, { first_locked_at: tote.locked_at }, sequelOf(world));
}
