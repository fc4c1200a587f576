/*
 * Keeps a wallet of coupons and promo codes for each customer and answers the queries about it.
 * The customer's kind and two seed flags decide what a wallet starts with; later gifts are pushed
 * onto its arrays. Spending doesn't remove a voucher but rewrites its status in place. The valid,
 * used and expired lists are filters over the same arrays, so that one change moves a voucher from
 * one list to another.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { timeIn } from '../../core/dates';
import { seedFlag } from '../../core/World';
import { customerRecords } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { signedIn } from '../customers/sessions';
import { quarterlyPlan } from '../plans/samplePlans';
import { sampleWallet } from './sampleWallet';

/**
 * The caller must pass an id that is unique in the wallet, because spendCoupon takes the first
 * coupon with a matching id.
 */
export const slotCoupon = (id: string): Answer<'Coupon'> => ({
  customer_coupon_id: id,
  type: 'ClothingCoupon',
  status: 'Valid',
  title: '加衣券',
  sub_title: '衣箱可多选1件衣服',
  slot_count: 1,
  valid_days: 30,
  expired_at: timeIn(20),
  rules: ['每个衣箱限用一张'],
});

/**
 * The amount also goes into the description, so 150 reads 立减150元. The code is tied to the
 * quarterly plan by its id.
 */
export const planPromoCode = (
  code: string,
  title: string,
  discount_amount: number,
): Answer<'PromoCode'> => ({
  code,
  type: 'MemberPromoCode',
  status: 'Valid',
  title,
  description: `购买优享季卡立减${discount_amount}元`,
  condition_display: '限优享季卡',
  discount_amount,
  expiration_date: timeIn(14),
  rules: ['限购买优享季卡', '每次购买限用一张'],
  subscription_type_ids: [quarterlyPlan.id],
});

/**
 * A function and not a constant, so that each wallet gets its own object. Spending writes into
 * that object, and a shared one would be used up for everybody at once.
 */
const membersPromoCode = () => planPromoCode('QUARTER100', '会员优惠券', 100);

/** What the promotion pages give away. */
const giftPromoCode = () => planPromoCode('NEWYEAR80', '好礼券', 80);

/** The member also holds codes for kept garments. */
const garmentCodes = seedFlag('garmentCodes', [false, true]);

/**
 * The code is derived from the discount: a least amount of 200 with 30 off gives KEEP30 and
 * 满200可用. Two entries with the same discount would get the same code, and a search by code would
 * find only the first.
 */
const garmentCode = (scope: string, least: number, off: number): Answer<'PromoCode'> => ({
  code: `KEEP${off}`,
  type: 'DiscountPromoCode',
  charge_type: 'ToteTransaction',
  status: 'Valid',
  title: scope === 'Accessory' ? '配饰满减券' : '购衣满减券',
  condition_display: `满${least}可用`,
  product_scope: scope,
  mini_purchase_amount: least,
  discount_amount: off,
  expiration_date: timeIn(30),
  rules: ['仅限购买衣箱内的商品'],
});

const sampleGarmentCodes = () => [
  garmentCode('All', 100, 20),
  garmentCode('Clothing', 200, 30),
  garmentCode('Accessory', 600, 80),
  garmentCode('Clothing', 3000, 300),
];

/** She also holds coupons and codes of every type, in every state. */
const fullWallet = seedFlag('fullWallet', [false, true]);

/** Everything that she holds or has held; `status` tells which. */
export const walletOf = customerRecords(({ id, kind }, world) => {
  const isMember = kind === 'member';
  const coupons = isMember ? [slotCoupon(id)] : [];
  const promoCodes = isMember ? [membersPromoCode()] : [];
  if (isMember && garmentCodes.of(world)) promoCodes.push(...sampleGarmentCodes());
  // This flag applies to non-members too, unlike the garment codes. A member with both flags set
  // holds 5 coupons (1 + 4) and 11 promo codes (1 + 4 + 6).
  if (fullWallet.of(world)) {
    const more = sampleWallet(slotCoupon(id), membersPromoCode());
    coupons.push(...more.coupons);
    promoCodes.push(...more.promoCodes);
  }
  return { coupons, promoCodes };
});

/**
 * The stored status alone decides; expiry dates are not compared here.
 */
const withStatus = <Voucher extends { status?: string | null }>(all: Voucher[], status: string) =>
  all.filter((voucher) => voucher.status === status);

/** With a `charge_type`, only the codes for such payments. */
export const validPromoCodesOf = (customer: Customer, chargeType?: string) =>
  withStatus(walletOf(customer).promoCodes, 'Valid').filter(
    ({ charge_type }) => !chargeType || charge_type === chargeType,
  );

/**
 * Searches the valid codes only, so a code that has been used is no longer found.
 */
const findPromoCode = (customer: Customer, code: unknown) =>
  validPromoCodesOf(customer).find((held) => held.code === code);

export function spendPromoCode(customer: Customer, code: unknown) {
  // The found voucher is the wallet's own object, so the write shows in later queries. If she
  // holds no such code, the write lands on a throwaway object and nothing changes.
  Object.assign(findPromoCode(customer, code) ?? {}, { status: 'Used', used_at: timeIn(0) });
}

export function spendCoupon(customer: Customer, couponId: unknown) {
  const coupon = walletOf(customer).coupons.find((held) => held.customer_coupon_id === couponId);
  Object.assign(coupon ?? {}, { status: 'Used', applied_at: timeIn(0) });
}

export const coupons: Area = {
  flags: [fullWallet, garmentCodes],

  resolvers: {
    Customer: {
      valid_coupons: (customer: Customer) => withStatus(walletOf(customer).coupons, 'Valid'),
      used_coupons: (customer: Customer) => withStatus(walletOf(customer).coupons, 'Used'),
      expired_coupons: (customer: Customer) => withStatus(walletOf(customer).coupons, 'Expired'),
      // 'All' is turned into undefined, which switches the filter off, just as a missing type
      // does.
      valid_promo_codes: (customer: Customer, { type }: { type?: string }) =>
        validPromoCodesOf(customer, type === 'All' ? undefined : type),
      used_promo_codes: (customer: Customer) => withStatus(walletOf(customer).promoCodes, 'Used'),
      expired_promo_codes: (customer: Customer) =>
        withStatus(walletOf(customer).promoCodes, 'Expired'),
    },
    Mutation: {
      SavePromoCodeToWallet(_root, { input }: { input: { promo_code?: string } }, request) {
        const customer = signedIn(request);
        if (!customer) throw new Error('请先登录');
        const gift = giftPromoCode();
        if (input.promo_code !== gift.code) throw new Error('优惠券不存在或已过期');
        const { promoCodes } = walletOf(customer);
        // Searches every status, so that a used gift can be told from one never claimed. Saving a
        // gift that she still holds unused succeeds without adding a second one.
        const held = promoCodes.find(({ code }) => code === gift.code);
        if (held?.status === 'Used') throw new Error('每人限领一张，你已经用过了');
        if (!held) promoCodes.push(gift);
        return { customer };
      },
    },
  },
};
