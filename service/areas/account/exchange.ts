/*
 * Redeems exchange codes for a signed-in customer. One code puts a promo code into her wallet, the
 * other grants the quarterly plan, and a refusal comes back as errors in the answer instead of
 * being thrown.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { records, type World } from '../../core/World';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn } from '../customers/sessions';
import { grant } from '../plans/planPurchases';
import { quarterlyPlan } from '../plans/samplePlans';
import { planPromoCode, walletOf } from './coupons';

type Redemption = Answer<'RedeemYouzanCodePayload'>;

const spentCodesOf = records(() => new Set<string>());

function giveCoupon(customer: Customer): Redemption {
  const promo_code = planPromoCode('CARD150', '季卡立减券', 150);
  walletOf(customer).promoCodes.push(promo_code);
  return { success: true, errors: [], promo_code };
}

function redeem(world: World, customer: Customer, code: string): Redemption {
  if (code === 'NEWONLY') {
    return { success: false, exchange_name: '新人体验卡', errors: ['新人体验卡的名额已用完'] };
  }
  // Unknown codes, and an empty one for missing input, are turned away here and never reach the
  // set of spent codes.
  if (code !== 'COUPON150' && code !== 'QUARTERCARD') {
    return { success: false, errors: ['兑换码不存在或已过期，', '请核对后重新输入'] };
  }
  // The set belongs to the world and not to a customer, so a code that one customer has spent is
  // refused to everyone else too.
  if (spentCodesOf(world).has(code)) return { success: false, errors: ['兑换码已被使用'] };
  spentCodesOf(world).add(code);
  if (code === 'COUPON150') return giveCoupon(customer);
  grant(customer, quarterlyPlan);
  return { success: true, errors: [], exchange_name: '季卡会员' };
}

export const exchange: Area = {
  resolvers: {
    Mutation: {
      RedeemYouzanCode: forSignedIn((customer, { input }: { input: { code?: string } }, world) =>
        redeem(world, customer, input.code ?? ''),
      ),
    },
  },
};
