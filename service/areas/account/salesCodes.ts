import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { ownAddress } from '../../core/ownAddress';
import { seedFlag } from '../../core/World';
import { drawSalesCodeGift } from '../../pictures/drawSalesCodeGift';
import { slotCoupon, walletOf } from '../coupons';
import { customerRecords } from '../customers';
import { SVG_HEADERS } from '../pictures';
import { subscriptionOf } from '../plans';
import type { Customer } from '../sampleCustomers';
import { forSignedIn } from '../sessions';

const GIFT_PICTURE_PATH = '/pictures/popups/sales_code_gift.svg';

export interface SalesCode {
  code: string;
  /** What it takes off her first plan, in yuan. */
  amount: number;
  /** The salesman's. */
  nickname: string;
  givesCoupon: boolean;
}

export const SALES_CODES: SalesCode[] = [
  { code: 'WQ2688', amount: 100, nickname: '晚晴', givesCoupon: true },
  { code: 'MV5200', amount: 50, nickname: '阿梨', givesCoupon: false },
];

/** A new number's sign-in and a binding ask her for a sales code. */
export const asksForSalesCode = seedFlag('salesCode', [false, true]);
/** Everybody came with the code MV5200. */
const boundSalesCode = seedFlag('boundSalesCode', [false, true]);

const bondOf = customerRecords((_customer, world) => ({
  salesCode: boundSalesCode.of(world) ? SALES_CODES[1] : undefined,
}));

export const boundSalesCodeOf = (customer: Customer) => bondOf(customer).salesCode;

const canFill = (customer: Customer) => !boundSalesCodeOf(customer) && !subscriptionOf(customer);

function toBond(customer: Customer): Answer<'CustomerBindSalesman'> | undefined {
  const salesCode = boundSalesCodeOf(customer);
  return salesCode && { id: customer.id, salesman: { raw_sales_code: salesCode.code } };
}

const refusal = (error_code: string, message: string) => ({
  success: false,
  errors: [{ error_code, message }],
});

function bind(customer: Customer, code: string | undefined): Answer<'BindRecSalesCodePayload'> {
  const salesCode = SALES_CODES.find((known) => known.code === code);
  if (!salesCode) return refusal('sales_code_not_found', '推荐码不存在，请核对后重试');
  if (!canFill(customer)) return refusal('cannot_fill_sales_code', '推荐码仅限新用户填写一次');

  const { givesCoupon, nickname } = salesCode;
  bondOf(customer).salesCode = salesCode;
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

export const salesCodes: Area = {
  flags: [asksForSalesCode, boundSalesCode],

  resolvers: {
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
