import { standIns } from '@/platform/sdk/standIns';
import { rootStores } from '@/stores';
import { AnalyticsReports } from './AnalyticsReports';
import { sentEvents } from './sentEvents';

const { plans, productDetails } = AnalyticsReports;

beforeEach(standIns.reset);

describe('plans', () => {
  // The same plan serves for all three ways of buying. Its interval of 3 makes it a renewal for a
  // customer whose own plan has 3, an upgrade for one with 1 and a first purchase for one without
  // a plan.
  const plan = { id: '9', interval: 3, preview: { final_price: 899, cash_price: 50 } };
  const promoCode = { __typename: 'PromoCode', discount_amount: 100 };
  const otherCoupon = { __typename: 'SalesCode', discount_amount: 30 };

  /** `interval` is of her own plan, if she has one. */
  function setCustomer(interval: number | null) {
    // Her own plan has the id 2 and the plan on offer 9, so the expected properties show which of
    // them was reported. For null, `interval &&` leaves the subscription null as well.
    Object.assign(rootStores.currentCustomerStore, {
      isSubscriber: interval !== null,
      subscription: interval && { subscription_type: { id: '2', interval } },
    });
  }

  test.each([
    [
      3,
      'member_extend_intent! member_extend_payment_before! member_extend_pay_start! member_extend_ok!',
    ],
    [
      1,
      'upgrade_member_visit member_upgrade_payment_before! upgrade_member_requset upgrade_member_success',
    ],
    [
      null,
      'member_join_intent! member_join_payment_before! member_join_pay_start! start_first_payment member_join_ok! pay_success',
    ],
  ])('from a plan of %j months the steps are these ("!": flushed)', (interval, expected) => {
    setCustomer(interval);
    plans.visitPlans(null, 0, plan);
    plans.beforePlans(null, 0, plan);
    plans.payPlan(null, 0, plan, 'alipay');
    // After a first payment she is a subscriber, so null becomes 3 in the store. Whether she had a
    // plan before is passed to the report separately, as `interval !== null`.
    setCustomer(interval ?? 3);
    plans.paySuccess(null, 0, plan, interval !== null, 'alipay');

    // Writes the calls as one string: `track` gives a space and the event's name, `flush` a "!"
    // right behind it. Calls of other methods give undefined, which `join` leaves out.
    const steps = standIns.calls.map(
      ({ method, args }) => ({ track: ` ${args[0]}`, flush: '!' })[method],
    );
    expect(steps.join('').trim()).toBe(expected);
  });

  // The types matter too: the upgrade's visit has the number 899 as `pay_amount`, the payments the
  // string '899'. In the renewal the credit passed is 0, so the expected 50 comes from the
  // preview's `cash_price`.
  test.each([
    [
      'a visit without any promo code',
      null,
      () => plans.visitPlans(otherCoupon, 0, { id: '9' }),
      { plan: '9', has_promo_code: false, price: '', amount: '0' },
    ],
    [
      "an upgrade's visit with the plan's own promo code",
      1,
      () => plans.visitPlans(null, 50, { ...plan, available_promo_codes: [promoCode] }),
      {
        plan: '2',
        has_promo_code: true,
        price: '899',
        upgrade_plan: '9',
        pay_amount: 899,
        promo_code_amount: 100,
        has_purchase_credit: 'true',
        purchase_amount: '50',
      },
    ],
    [
      'paying a renewal with a promo code',
      3,
      () => plans.payPlan(promoCode, 0, plan, 'alipay'),
      {
        plan: '2',
        has_promo_code: true,
        pay_type: 'alipay',
        pay_amount: '899',
        promo_code_amount: '100',
        has_purchase_credit: 'false',
        purchase_amount: '50',
      },
    ],
    [
      'paying to join with another coupon',
      null,
      () => plans.payPlan(otherCoupon, 0, plan, 'alipay'),
      { plan: '9', has_promo_code: true, pay_type: 'alipay', pay_amount: '899', amount: '0' },
    ],
  ])('the properties of %s', (_, interval, report, expected) => {
    setCustomer(interval);
    report();
    // Only the properties of the first event are compared, as the test above covers names and
    // order.
    expect(sentEvents()[0]?.[1]).toEqual({ route: 'JoinMember', ...expected });
  });
});

describe('products', () => {
  // The dress has a category and a brand. The earrings in the swap below have neither, and their
  // properties must come out as empty strings.
  const dress = { id: '5', title: '茶歇裙', category: { name: '连衣裙' }, brand: { id: '8' } };

  test.each([
    [
      'visit_product_details',
      () => productDetails.reportVisitProduct(dress, 'Brand'),
      { route: 'Brand', brand_id: '8' },
    ],
    [
      'stock_in',
      () => productDetails.reportProductStockStatus(dress, { swappable: true }),
      { in_stock: true },
    ],
    ['stock_out', () => productDetails.reportProductStockStatus(dress), { in_stock: false }],
    [
      'swap_in_tote',
      () =>
        productDetails.reportSwapTote(dress, { id: '6', title: '耳环' }, true, 12, '4', 'Closet'),
      {
        in_closet: true,
        brand_id: '8',
        column_name: 'Closet',
        tote_product_id: '6',
        tote_product_title: '耳环',
        tote_product_first_category: '',
        tote_product_brand_id: '',
        tote_id: '4',
        durationTime: 12,
      },
    ],
  ])('%s', (id, report, expected) => {
    report();
    // The whole list is compared, so an additional event fails the test. Each row gives only what
    // its event adds to the product's id, title and category.
    expect(sentEvents()).toEqual([
      [id, { _id: '5', title: '茶歇裙', first_category: '连衣裙', ...expected }],
    ]);
  });
});
