/*
 * Offers a plan of three coupons and puts them into the customer's wallet when she receives it.
 * The query shows the plan as long as her wallet has no code of this kind, and the mutation checks
 * the same condition before it gives. With the flag set, seeding gives the codes to all customers
 * of the world.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { timeIn } from '../../core/dates';
import { seedFlag } from '../../core/World';
import { walletOf } from '../account/coupons';
import { customersOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn } from '../customers/sessions';

export const COUPON_PLAN_ID = 71;

/** Everybody has received the plan's coupons already. */
const hasMallCodes = seedFlag('mallCodes', [false, true]);

const mallCode = (least: number, off: number): Answer<'PromoCode'> => ({
  code: `SHOP${off}`,
  type: 'DiscountPromoCode',
  charge_type: 'MallOrder',
  status: 'Valid',
  title: `商城${off}元券`,
  condition_display: `满${least}可用`,
  mini_purchase_amount: least,
  discount_amount: off,
  expiration_date: timeIn(15),
  rules: ['仅限商城订单使用', '按满折后的金额计算门槛'],
});

/**
 * Made anew on each call, so two wallets share no code object and the expiry counts from that
 * moment.
 */
const planCodes = () => [mallCode(300, 20), mallCode(800, 60), mallCode(2000, 200)];

/**
 * The wallet itself is the record of receipt: the prefix has to match the one `mallCode` writes,
 * as in SHOP20.
 */
const hasReceived = (customer: Customer) =>
  walletOf(customer).promoCodes.some(({ code }) => code?.startsWith('SHOP'));

const give = (customer: Customer) => walletOf(customer).promoCodes.push(...planCodes());

const couponPlan = () => ({
  id: String(COUPON_PLAN_ID),
  slug: '焕新好礼',
  incentives: planCodes().map((code) => ({
    id: code.code,
    amount: 1,
    incentive_item: { __typename: 'PromoCode', ...code },
  })),
});

function receive(customer: Customer, { input }: { input: { operation_plan_id?: number } }) {
  if (input.operation_plan_id !== COUPON_PLAN_ID) {
    return { errors: [{ error_code: 'error_no_plan', message: '活动已结束' }] };
  }
  // Without this check a second request would push the same three codes again.
  if (hasReceived(customer)) {
    return { errors: [{ error_code: 'error_received', message: '你已经领取过了' }] };
  }
  give(customer);
  return { errors: [] };
}

export const mallCoupons: Area = {
  flags: [hasMallCodes],

  onSeed(world) {
    if (hasMallCodes.of(world)) customersOf(world).forEach(give);
  },

  resolvers: {
    Query: {
      receive_incentive_operation_plan: forSignedIn((customer) =>
        hasReceived(customer) ? null : couponPlan(),
      ),
    },
    Mutation: { ReceiveIncentivePlan: forSignedIn(receive) },
  },
};
