/*
 * Keeps the sales codes of a world and binds customers to them. One record lists the codes that
 * exist, beginning with a fixed one and growing as salesmen set their own; another holds the code
 * to which each customer is bound. Binding finds the code, checks that she may still fill one in,
 * and then records the bond along with its friend and coupon. Validation changes nothing.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { ownAddress } from '../../core/ownAddress';
import { records, seedFlag, type World } from '../../core/World';
import { drawSalesCodeGift } from '../../pictures/drawSalesCodeGift';
import { SVG_HEADERS } from '../app/pictures';
import { customerRecords, customersOf, worldOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn } from '../customers/sessions';
import { subscriptionOf } from '../plans/plans';
import { addFriend } from '../referral/friends';
import { toPerson } from '../referral/people';
import { ownSalesCode, startsAsSalesman } from '../referral/referralSeeds';
import { slotCoupon, walletOf } from './coupons';

const GIFT_PICTURE_PATH = '/pictures/popups/sales_code_gift.svg';
const UNKNOWN_CODE = '推荐码不存在，请核对后重试';

interface SalesCode {
  code: string;
  /** What it takes off her first plan, in yuan. */
  amount: number;
  /** The salesman's. */
  nickname: string;
  /**
   * False for the fixed code and true for codes that belong to a customer here.
   */
  givesCoupon: boolean;
  /** Where she is one of the customers here. */
  owner?: Customer;
}

const OTHERS_CODE: SalesCode = { code: 'MV5200', amount: 50, nickname: '阿梨', givesCoupon: false };

const codeOf = (owner: Customer, code: string): SalesCode => ({
  code,
  amount: 100,
  nickname: owner.nickname ?? '',
  givesCoupon: true,
  owner,
});

/**
 * The array is built from the flags once for the record and then changed by setOwnCode, so callers
 * must work on this array and not on a copy.
 */
const salesCodesOf = records((world) => {
  const owners = ownSalesCode.of(world) ? customersOf(world).filter(startsAsSalesman) : [];
  return [OTHERS_CODE, ...owners.map((owner) => codeOf(owner, 'WQ2688'))];
});

const findSalesCode = (world: World, code: string | undefined) =>
  salesCodesOf(world).find((known) => known.code === code);

/**
 * Compares owners by identity. The fixed code has no owner and so matches no customer.
 */
export const ownCodeOf = (customer: Customer) =>
  salesCodesOf(worldOf(customer)).find(({ owner }) => owner === customer)?.code;

/** All characters are the same, or each follows the one before, upwards or downwards. */
const isRun = (code: string) =>
  [-1, 0, 1].some((step) =>
    [...code].every((sign, place) => sign.charCodeAt(0) === code.charCodeAt(0) + place * step),
  );

/** Returns the objection, if there is one. */
export function setOwnCode(salesman: Customer, code: string): string | null {
  const codes = salesCodesOf(worldOf(salesman));
  const capitals = code.toUpperCase();
  if (ownCodeOf(salesman)) return '推荐码设置后不可修改';
  if (!/^[A-Za-z0-9]{6}$/.test(code)) return '推荐码须为6位字母或数字';
  // Runs are judged in capitals, so aBcDeF is refused like ABCDEF, as are 987654 and AAAAAA.
  // 789ABC passes, because the character codes of 9 and A aren't neighbours. The format check
  // above has already ruled out empty text.
  if (isRun(capitals)) return '推荐码不可为6位连续或相同的字母、数字';
  // With MV5200 taken, mv5200 is refused too. The code is stored as typed, though, and
  // findSalesCode matches it exactly, case included.
  if (codes.some((known) => known.code.toUpperCase() === capitals)) return '该推荐码已被使用';
  codes.push(codeOf(salesman, code));
  return null;
}

/** A new number's sign-in and a binding ask her for a sales code. */
export const asksForSalesCode = seedFlag('salesCode', [false, true]);
/** Everybody came with the code MV5200. */
const boundSalesCode = seedFlag('boundSalesCode', [false, true]);

/**
 * The object is a holder that bind can write to; the flag only decides what it starts with.
 */
const bondOf = customerRecords((_customer, world) => ({
  salesCode: boundSalesCode.of(world) ? OTHERS_CODE : undefined,
}));

export const boundSalesCodeOf = (customer: Customer) => bondOf(customer).salesCode;

/**
 * A customer may fill in a code only while she has neither a bond nor a subscription.
 */
const canFill = (customer: Customer) => !boundSalesCodeOf(customer) && !subscriptionOf(customer);

function toBond(customer: Customer): Answer<'CustomerBindSalesman'> | undefined {
  const salesCode = boundSalesCodeOf(customer);
  return salesCode && { id: customer.id, salesman: { raw_sales_code: salesCode.code } };
}

export const refusal = (error_code: string, message: string) => ({
  success: false,
  errors: [{ error_code, message }],
});

function bind(customer: Customer, code: string | undefined): Answer<'BindRecSalesCodePayload'> {
  const salesCode = findSalesCode(worldOf(customer), code);
  // An unknown code is reported first, even to a customer who couldn't fill one in anyway.
  if (!salesCode) return refusal('sales_code_not_found', UNKNOWN_CODE);
  if (!canFill(customer)) return refusal('cannot_fill_sales_code', '推荐码仅限新用户填写一次');

  const { givesCoupon, nickname, owner } = salesCode;
  // Only a code with an owner makes a friend; the fixed one has nobody here to add her to.
  if (owner) addFriend(owner, toPerson(customer), customer);
  // From here on canFill is false for her, which is why the answer below can state it outright.
  bondOf(customer).salesCode = salesCode;
  // The suffix keeps the id apart from others in her wallet: for customer 7 it is 790, while the
  // member's coupon is 7 and the sample coupons are 70 to 73.
  if (givesCoupon) walletOf(customer).coupons.push(slotCoupon(`${customer.id}90`));
  return {
    success: true,
    errors: [],
    can_fill_sales_code: false,
    customer_bind_salesman: toBond(customer),
    receive_coupon: givesCoupon
      ? { banner_url: ownAddress(GIFT_PICTURE_PATH), referrer: { nickname } }
      : null,
  };
}

function validate(customer: Customer, code: string | undefined): Answer<'ValidateSalesCode'> {
  if (!findSalesCode(worldOf(customer), code))
    return { validate: false, error_message: UNKNOWN_CODE };
  // Looks at the subscription only; an existing bond is left for bind to refuse.
  if (subscriptionOf(customer)) return { validate: false, error_message: '推荐码仅限新用户使用' };
  return { validate: true };
}

export const salesCodes: Area = {
  flags: [asksForSalesCode, boundSalesCode],

  resolvers: {
    Query: {
      validate_sales_code: forSignedIn((customer, { sales_code }: { sales_code?: string }) =>
        validate(customer, sales_code),
      ),
    },
    Customer: { can_fill_sales_code: canFill, customer_bind_salesman: toBond },
    Mutation: {
      BindRecSalesCode: forSignedIn((customer, { input }: { input: { rec_sales_code?: string } }) =>
        bind(customer, input.rec_sales_code),
      ),
    },
  },

  routes(service) {
    service.get(GIFT_PICTURE_PATH, async (_request, reply) => {
      reply.headers(SVG_HEADERS);
      return drawSalesCodeGift();
    });
  },
};
