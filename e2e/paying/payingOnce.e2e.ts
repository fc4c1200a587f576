/*
 * Tries to make the app pay twice for one thing, and checks that the server receives a single
 * request. The journeys slow a request down, lose its answer or hide the result, and while the
 * outcome is open they look away and tap again through triesAgain. They end by counting the
 * recorded requests, or by finding the payment told after a restart.
 */
import type { App } from '../support/App';
import { journeys } from '../support/journeys';
import { PaymentApps } from '../support/PaymentApps';

const journey = journeys();

const button = (app: App, name: string | RegExp) =>
  app.page.getByRole('button', { name }).filter({ visible: true });

/** A look at another app, and a tap on whatever could pay a second time. */
async function triesAgain(app: App) {
  await app.page.evaluate(() => {
    window.standIns.leaveApp();
    window.standIns.returnToApp();
  });
  // While the chooser is still closing it would be counted below and mistaken for a second one.
  await app.page.getByText('请选择支付方式').waitFor({ state: 'detached' });
  // At one moment, as each may go while the next is looked for.
  await button(app, /^立即(支付|还款)$/).evaluateAll((ways) => {
    for (const way of ways) (way as HTMLElement).click();
  });
  expect(await app.page.getByText('请选择支付方式').count()).toBe(0);
}

journey('an open order is paid once, however slow the line', async (app) => {
  const payment = new PaymentApps(app);
  await app.startAs('member', { unpaidOrder: true });
  await app.openRoute('PaymentPending');
  await app.tap('button', '去结算');
  // Two seconds without an answer leave room for the second try while the first request is still
  // under way.
  await app.steer('next', { field: 'RetryPayment', delay: 2000 });
  await app.tap('button', '立即支付');
  await payment.choose('微信支付');
  await app.sees('支付中...');
  await triesAgain(app);
  await payment.finish('pay');
  await app.sees('支付成功');
  expect(await app.inputsOf('RetryPayment')).toHaveLength(1);
});

journey('a charge by contract whose answer gets lost counts as paid', async (app) => {
  const payment = new PaymentApps(app);
  await app.startAs('member', { contract: 'inApp' });
  await app.tap('tab', '衣箱');
  await app.shown('tote-3007').getByRole('button', { name: '折扣购买' }).nth(1).tap();
  await app.tap('button', '我知道了');
  // The charge goes through but the app doesn't hear of it. A second request here would order the
  // garment twice.
  await app.steer('next', { field: 'CreateMultiToteTransaction', lost: true });
  await app.tap('button', '立即支付');
  await payment.choose('微信支付');
  await app.arrivesAt('Totes');
  await app.sees('查看详情');
  expect(await app.inputsOf('CreateMultiToteTransaction')).toHaveLength(1);
});

journey('a debt is paid once, even while nobody can say that it is', async (app) => {
  const payment = new PaymentApps(app);
  await app.startAs('member', { inDebt: true });
  await app.openRoute('CreditAccount');
  await app.comesToRest();
  await app.steer('next', { field: 'PurchaseOverdraft', delay: 1500 });
  await app.tap('button', '立即还款');
  await payment.choose('微信支付');
  await triesAgain(app);
  // With the account unreadable, the app can't see that the debt is gone. It must not offer to
  // repay it again on the strength of the old balance.
  await app.steer('next', { field: 'me', status: 500, times: 10 });
  await payment.finish('pay');
  await triesAgain(app);
  // Nor while her new balance is still to come.
  await app.page.getByText('还款中...').waitFor({ state: 'detached' });
  await triesAgain(app);
  await app.sees('+12.5');
  expect(await button(app, /还款/).count()).toBe(0);
  expect(await app.inputsOf('PurchaseOverdraft')).toHaveLength(1);
});

journey('a payment that a start of the app interrupts is told on the home', async (app) => {
  const payment = new PaymentApps(app);
  await app.startAs('member', { credit: 0 });
  await app.openRoute('ToteAdditional');
  await payment.answer('never');
  // Two answers that deny the payment hold the page in its query, so that the restart falls in the
  // middle of it.
  await app.steer('next', { field: 'order', data: { order: { successful: false } }, times: 2 });
  await app.tap('button', '立即支付 ¥129');
  await payment.choose('微信支付');
  await payment.finish('pay');
  await app.sees('查询支付结果...');
  // Loading the page anew drops what the app held in memory, so the home can tell of the payment
  // only if a note of it outlived that.
  await app.page.goto('/');
  await app.sees('加购衣箱支付成功');
  await app.openRoute('ToteAdditional');
  await app.sees('立即支付 ¥129');
});
