/*
 * Buys, changes and renews plans under slow, lost or failed answers and checks that she pays once
 * and the right sum. Where her credit covers the price, the proof is the number of requests; where
 * a payment app takes part, it is the sum that finish returns. Renewal by contract is signed and
 * not paid in the chooser, so there the price on the button is the one she has to have read.
 */
import type { App } from '../support/App';
import { journeys } from '../support/journeys';
import { PaymentApps } from '../support/PaymentApps';

const journey = journeys();

const payButton = (app: App, words: string) => app.shown('pay-plan').filter({ hasText: words });

/** While the request is under way. */
const tapLookAwayAndTapAgain = (button: ReturnType<App['shown']>) =>
  button.evaluate(async (element: HTMLElement) => {
    element.click();
    // One frame lets the app draw its answer to the first click before she leaves and returns.
    await new Promise(requestAnimationFrame);
    window.standIns.leaveApp();
    window.standIns.returnToApp();
    element.click();
  });

/** Her credit covers them, so that no payment app shows what she pays. */
const PURCHASES = [
  ['a plan', 'JoinMember', { ids: ['1'] }, /^¥0 立即续费/],
  ['a holiday plan', 'JoinMemberList', {}, '立即支付'],
] as const;

for (const [what, route, params, name] of PURCHASES) {
  journey(`${what}, bought once on a slow line and once more without an answer`, async (app) => {
    await app.startAs('member', { credit: 3000 });
    // The credit of 3000 has to last for both rounds, as neither may open a payment app.
    for (const fault of [{ delay: 3000 }, { lost: true }]) {
      await app.openRoute(route, params);
      await app.steer('next', { field: 'ExtendSubscription', ...fault });
      const button = app.page.getByRole('button', { name }).filter({ visible: true });
      await tapLookAwayAndTapAgain(button);
      await app.arrivesAt('CreateMember');
      await app.openRoute('Home');
    }
    // One request for each fault: neither the second click nor the lost answer may add another.
    expect(await app.inputsOf('ExtendSubscription')).toHaveLength(2);
  });
}

journey('a change of plan whose answer got lost is found', async (app) => {
  await app.startAs('member');
  await app.openRoute('ChangeMember');
  await app.steer('next', { field: 'CustomerSubscriptionTypeChange', lost: true });
  await app.tap('button', '切换成轻享套餐');
  await app.tap('button', '确定');
  await app.sees('更换套餐成功');
  expect(await app.inputsOf('CustomerSubscriptionTypeChange')).toHaveLength(1);
});

journey('after a failed preview the button says what WeChat will ask', async (app) => {
  const apps = new PaymentApps(app);
  await app.startAs('member');
  await app.openRoute('JoinMember', { ids: ['1'] });
  const renewal = app.page.getByRole('checkbox', { name: '开通自动续费' });
  await renewal.tap();
  await payButton(app, '¥409').waitFor();
  await app.steer('next', { field: 'subscription_type', status: 502 });
  // Taking the renewal off again raises the price from 409 to 439, but the preview that would say
  // so fails. The button must not keep the lower sum.
  await renewal.tap();
  await payButton(app, '¥439').tap();
  await apps.choose('微信支付');
  expect(await apps.finish('pay')).toBe(439);
});

journey('she declines to sign, and pays by hand at the second try', async (app) => {
  const apps = new PaymentApps(app);
  await app.startAs('member');
  await app.openRoute('JoinMember', { ids: ['2'] });
  const renewal = app.page.getByRole('checkbox', { name: '开通自动续费' });
  await payButton(app, '¥1239').waitFor();
  // The delay holds back the renewal price, so the next tap falls while the button's 1239 is out
  // of date. With 1159 in place the tap counts.
  await app.steer('next', { field: 'subscription_type', delay: 1500 });
  await renewal.tap();
  await app.shown('pay-plan').tap();
  // No chooser shows her the sum, so she has to read it first.
  await app.sees('内容有更新，请核对后再提交');
  await payButton(app, '¥1159').tap();
  await apps.finishSigning('refuse');
  await app.sees('暂时无法确认是否已签约，如未签约，请手动支付');
  await app.steer('next', { field: 'subscription_type', delay: 1500 });
  await renewal.tap();
  // Before its price is there.
  await app.shown('pay-plan').tap();
  // The tap before the loop has opened the first chooser; the refused round opens the second one
  // itself.
  for (const way of ['refuse', 'pay'] as const) {
    await apps.choose('微信支付');
    expect(await apps.finish(way)).toBe(1239);
    if (way === 'refuse') await payButton(app, '¥1239').tap();
  }
  await app.arrivesAt('CreateMember');
  expect(await app.events('member_extend_pay_start')).toHaveLength(2);
  // Two starts but one order: the second try pays the order that the refused one has left open.
  expect(await app.inputsOf('ExtendSubscription')).toHaveLength(1);
});
