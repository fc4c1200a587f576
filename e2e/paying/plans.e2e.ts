/*
 * Follows a customer through the plans: joining as a visitor, renewing by hand or by contract,
 * changing, upgrading and using her credit. The journeys compare the price on the button with the
 * sum charged, and then look at the request, the route and the app's own stores, which herPlan and
 * holdsPlanCode read inside the page. The stores may catch up after the success message, so
 * several journeys poll them with until. Delays are set before the sign-in that sends the delayed
 * request.
 */
import type { App } from '../support/App';
import { journeys } from '../support/journeys';
import { PaymentApps } from '../support/PaymentApps';
import { SignInForm } from '../support/SignInForm';

const journey = journeys();

const choose = (app: App, name: string) =>
  app.page.getByRole('radio', { name }).filter({ visible: true }).tap();

const payButton = (app: App, words: string) => app.shown('pay-plan').filter({ hasText: words });

/**
 * Gives undefined while she has no subscription. The id is a string, so it is compared with '19'
 * and not with 19.
 */
const herPlan = (app: App) =>
  app.page.evaluate(async () => {
    const { subscription } = (await window.workbench()).stores.currentCustomerStore;
    return subscription?.subscription_type?.id;
  });

/**
 * Looks for the one code that the renewals use, to tell whether a payment has used it up.
 */
const holdsPlanCode = (app: App) =>
  app.page.evaluate(async () => {
    const { validPromoCodes } = (await window.workbench()).stores.couponStore;
    return validPromoCodes.some(({ code }) => code === 'QUARTER100');
  });

journey('a visitor signs in, compares, changes her code and becomes a member', async (app) => {
  const apps = new PaymentApps(app);
  const form = new SignInForm(app);
  await app.startAs('visitor', { invitedByFriend: true, boundSalesCode: true });
  // The address is built on the one the app runs at, so the test page comes from the same server
  // whatever its port.
  await app.openRoute('WebPage', { uri: new URL('/test_page', app.page.url()).href });
  await app.page.frameLocator('iframe').getByText('JoinMember', { exact: true }).tap();
  await form.agree();
  // She comes back from the questions before the plans have arrived.
  await app.steer('next', { field: 'extendable_subscription_types_v3', delay: 2000 });
  // The inner call runs first: the code is asked for, and what comes back is filled in.
  await form.code.fill(await form.askForCode('13800000002'));
  await app.arrivesAt('UserPersona');
  await app.tap('button', '跳过');
  await payButton(app, '¥1349 优享季卡').waitFor();

  await choose(app, '轻享套餐');
  await choose(app, '季卡');
  // Waiting for price and name together makes sure that both choices have arrived before the code
  // is changed.
  await payButton(app, '¥799 轻享季卡').waitFor();
  await app.shown('plan-code').tap();
  await app.arrivesAt('UseCoupon');
  await app.page.getByText('好友邀请优惠').filter({ visible: true }).tap();
  await app.tap('button', '确定使用');
  // The invitation takes 50 off the 799 of this plan, and the same 749 must be charged below.
  await payButton(app, '¥749 轻享季卡').tap();
  await apps.choose('支付宝支付');
  expect(await apps.finish('pay')).toBe(749);

  await app.arrivesAt('CreateMember');
  expect(await app.routeParams()).toEqual({ type: 'customView', onboardingTote: false });
  expect(await herPlan(app)).toBe('19');
  // The invitation travels as a referral_code, not as a promo_code.
  expect(await app.inputsOf('ExtendSubscription')).toMatchObject([
    { subscription_type_id: '19', payment_method_id: -8, referral_code: 'FRIEND100' },
  ]);
});

journey('a first buyer who leaves unpaid is asked why, and led on', async (app) => {
  await app.startAs('registered');
  await app.openRoute('JoinMember');
  await payButton(app, '¥499').waitFor();
  await app.allAnswered();
  await app.tap('button', '返回按钮');
  await app.tap('button', '想先了解怎么租');
  await app.arrivesAt('Helper');
});

journey('a member renews with the code of a popup: refused once, then paid', async (app) => {
  const apps = new PaymentApps(app);
  await app.startAs('member');
  const nowCoupon = {
    __typename: 'PromoCode',
    code: 'QUARTER100',
    discount_amount: 100,
    subscription_type_ids: ['2'],
  };
  // The id is a number here and a string in other journeys; the page has to find the plan either
  // way. The code comes along in the route, as the popup hands it over.
  await app.openRoute('JoinMember', { ids: [2], nowCoupon });
  for (const way of ['refuse', 'pay'] as const) {
    await payButton(app, '¥1239 立即续费').tap();
    await apps.choose('微信支付');
    // The same sum twice shows that a refused payment doesn't cost her the code. Once paid, it
    // must be gone from her store.
    expect(await apps.finish(way)).toBe(1239);
  }
  await app.arrivesAt('CreateMember');
  expect(await app.routeParams()).toEqual({ type: 'renew' });
  expect(await holdsPlanCode(app)).toBe(false);
});

// The failing case takes plan 1 on purpose of telling it apart: she holds plan 2, so a wrongly
// granted plan would show in herPlan.
for (const [contractCharge, planId, price] of [
  ['succeeds', '2', '¥1159'],
  ['fails', '1', '¥409'],
] as const) {
  journey(`automatic renewal whose first charge ${contractCharge}`, async (app) => {
    await app.startAs('member', { contractCharge });
    await app.openRoute('JoinMember', { ids: [planId] });
    await app.page.getByRole('checkbox', { name: '开通自动续费' }).tap();
    // Both clicks happen in one script, before the page can draw in between. The one-element list
    // of contract requests at the end shows that the second had no effect.
    await payButton(app, price).evaluate((button: HTMLElement) => {
      button.click();
      button.click();
    });
    await new PaymentApps(app).finishSigning('sign');
    await app.sees('正在处理续费');

    if (contractCharge === 'succeeds') {
      await app.arrivesAt('CreateMember');
    } else {
      await app.sees('续费失败，请手动续费');
      await app.sees('自动续费会员特权');
    }
    // The price counted her code, so the charge uses it up.
    expect(await holdsPlanCode(app)).toBe(contractCharge === 'fails');
    expect(await herPlan(app)).toBe('2');
    // Signing alone is no renewal, so the event is expected only when the charge went through.
    expect(await app.events('member_extend_ok')).toHaveLength(contractCharge === 'fails' ? 0 : 1);
    expect(await app.inputsOf('EnableCustomerContract')).toMatchObject([
      { subscription_type_id: planId, is_charge_after_entrust: true },
    ]);
  });
}

journey(
  'a first plan that renews itself, with the invitation that a visitor had not',
  async (app) => {
    const apps = new PaymentApps(app);
    await app.startAs('visitor', { invitedByFriend: true });
    await app.openRoute('JoinMember');
    await app.page.getByRole('checkbox', { name: '开通自动续费' }).tap();
    // As a visitor she sees 469. The tap leads to the sign-in, and once she is known the
    // invitation takes off 100, so the button has to reach 369 before she signs.
    await payButton(app, '¥469').tap();
    await new SignInForm(app).signInAs('registered');
    await app.arrivesAt('UserPersona');
    await app.tap('button', '跳过');
    await payButton(app, '¥369').tap();
    await apps.finishSigning('sign');
    await app.tap('button', '开启时尚之旅');
    await app.arrivesAt('ToteFirst');
  },
);

journey('a member whose session has ended renews with her code', async (app) => {
  const apps = new PaymentApps(app);
  await app.startAs('member');
  // Ended after the start, so the app opens as if she were signed in and finds out on its way to
  // the plans.
  await app.steer('do', { action: 'endSession' });
  await app.openRoute('JoinMember', { ids: ['2'] });
  await app.shown('pay-plan').waitFor();
  await app.steer('next', { field: 'extendable_subscription_types_v3', delay: 2000 });
  await new SignInForm(app).signInAs('member');
  // Before the plans have come that count it.
  await app.shown('pay-plan').tap();
  await apps.choose('微信支付');
  // 1239 is the price with her code, so the early tap must have waited for the new plans and not
  // charged what the button said before.
  expect(await apps.finish('pay')).toBe(1239);
});

journey('she changes her plan for nothing, and again for a price', async (app) => {
  const apps = new PaymentApps(app);
  await app.startAs('member');
  await app.openRoute('JoinMember');
  await app.tap('button', '更换套餐');
  await app.tap('button', '切换成轻享套餐');
  await app.sees('切换后你将获得5个轻享衣箱，且不支持回退操作，请确认是否切换');
  await app.tap('button', '确定');
  await app.sees('更换套餐成功');
  await app.goBackTo('Home');
  // The message comes before the store has the new plan, and the next change has to start from it.
  await app.until(async () => (await herPlan(app)) === '19');

  // The plans don't wait for a comparison that doesn't come.
  await app.steer('next', { field: 'banner_group', data: { banner_group: null }, times: 9 });
  await app.openRoute('ChangeMember');
  await app.sees('需补555元差价，奖励金可减60元');
  await app.page.getByRole('button', { name: '切换成尊享套餐' }).first().tap();
  await apps.choose('微信支付');
  // The difference of 555 less the 60 from her credit makes 495.
  expect(await apps.finish('pay')).toBe(495);
  await app.tap('button', '返回首页');
  await app.arrivesAt('Home');
  await app.until(async () => (await herPlan(app)) === '34');
});

journey('she upgrades from a list, at the second try', async (app) => {
  await app.startAs('member', { planUpgrade: 3 });
  await app.openRoute('TransferMember');
  await choose(app, '四季套餐');
  await app.steer('next', { field: 'SubscriptionMigration', errors: ['请稍后再试'] });
  await app.tap('button', '立即升级');
  await app.sees('请稍后再试');
  // After the refusal the button has to work again, yet two quick taps may send one request. With
  // the refused one that makes the two counted below.
  await app.tapTwice('立即升级');
  await app.sees('升级成功');
  await app.until(async () => (await herPlan(app)) === '40');
  expect(await app.inputsOf('SubscriptionMigration')).toHaveLength(2);
});

journey('an expired plan leads from the upgrade to its renewal', async (app) => {
  await app.startAs('expired');
  await app.openRoute('TransferMember');
  await app.tap('button', '立即续费');
  await app.arrivesAt('JoinMember');
  // The route names where to go after paying, so the renewal doesn't end on its usual page.
  expect(await app.routeParams()).toEqual({ successRoute: 'Account' });
});

journey('her credit covers a holiday plan', async (app) => {
  await app.startAs('member');
  await app.openRoute('JoinMemberList', { occasion_filter: 'beach' });
  await choose(app, '15 天卡');
  await app.sees('应付¥139');
  await choose(app, '7 天卡');
  // The shorter plan is within her credit, the longer one left 139 to pay. Waiting for ¥0 keeps
  // the tap from going out with the old choice and opening the chooser.
  await app.sees('应付¥0');
  await app.tapTwice('立即支付');
  await app.arrivesAt('CreateMember');
  // One request in spite of the double tap, and for the plan chosen last.
  expect(await app.inputsOf('ExtendSubscription')).toMatchObject([{ subscription_type_id: '51' }]);
});
