/*
 * Buys an additional tote through payment apps that refuse, stay silent or are confirmed late, and
 * through offers that change before she pays. Most journeys begin with `openOffer`, which waits
 * for the price and returns the payment apps; those that need another seed open the screen
 * themselves. `methodsOf` then shows how many checkouts were sent and with which method.
 */
import type { App } from '../support/App';
import { journeys } from '../support/journeys';
import { PaymentApps } from '../support/PaymentApps';

const journey = journeys();

async function openOffer(app: App) {
  await app.startAs('member', { credit: 30 });
  await app.openRoute('ToteAdditional');
  await app.sees('¥159');
  return new PaymentApps(app);
}

/**
 * Holds one entry for each checkout sent, so its length reveals a second order.
 */
const methodsOf = async (app: App) =>
  (await app.variablesOf('CheckoutAdditionalTote')).map((variables) => variables?.input);

journey('an additional tote is cancelled, then paid', async (app) => {
  const apps = await openOffer(app);
  await app.sees('奖励金共¥30，本次可用¥30');
  await app.tap('button', '立即支付 ¥99');
  await apps.choose('微信支付');
  await apps.finish('refuse');
  await app.sees('支付失败');

  await app.tap('button', '立即支付 ¥99');
  await apps.choose('支付宝支付');
  expect(await apps.finish('pay')).toBe(99);
  await app.sees('支付成功');
  await app.tap('button', '返回');
  await app.arrivesAt('Totes');
  // The second attempt must not place a new order: the only checkout carries the first method, -1,
  // and the change to the other app goes out as `RetryPayment` with -8.
  expect(await methodsOf(app)).toEqual([{ payment_method_id: -1 }]);
  expect(await app.inputsOf('RetryPayment')).toMatchObject([{ payment_method_id: -8 }]);
  expect(await app.events('tote_additional_purchase_success')).toHaveLength(1);
});

journey('what a silent payment app was paid is found by itself', async (app) => {
  const apps = await openOffer(app);
  await apps.answer('never');
  await app.tap('button', '立即支付 ¥99');
  await apps.choose('微信支付');
  await apps.finish('pay');
  await app.sees('支付成功');
  expect(await methodsOf(app)).toHaveLength(1);
});

journey('a payment that is confirmed late is followed over a closed screen', async (app) => {
  const apps = await openOffer(app);
  // Three `order` answers deny the payment, so she leaves while the screen is still asking.
  // Success has to appear after reopening, without another checkout.
  await app.steer('next', { field: 'order', data: { order: { successful: false } }, times: 3 });
  await app.tap('button', '立即支付 ¥99');
  await apps.choose('微信支付');
  await apps.finish('pay');
  await app.sees('查询支付结果...');
  await app.goBackTo('Home');
  await app.openRoute('ToteAdditional');
  await app.sees('支付成功');
  expect(await methodsOf(app)).toHaveLength(1);
});

journey(
  'a contract that ends while the offer is open leaves her warned before she pays',
  async (app) => {
    await app.startAs('member', { credit: 30, membership: 'endsSoon', contract: 'inWeChat' });
    await app.openRoute('ToteAdditional');
    await app.sees('¥159');
    await app.comesToRest();
    // Ends the contract only once the offer has loaded, so that the screen holds outdated content.
    // The first tap then brings the notice of a change, and the second the warning.
    await app.steer('do', { action: 'endContract' });
    await app.tap('button', '立即支付 ¥99');
    await app.sees('内容有更新，请核对后再提交');
    await app.tap('button', '立即支付 ¥99');
    await app.sees('会员即将过期');
  },
);

journey('her tap waits for a price whose answer got lost', async (app) => {
  const apps = await openOffer(app);
  await app.comesToRest();
  // Set after the screen has come to rest, so that the losses hit the previews asked for later,
  // not the one that opened the offer.
  await app.steer('next', { field: 'additional_tote_fee_preview', drop: true, times: 2 });
  await app.tap('button', '立即支付 ¥99');
  expect(await apps.choose('微信支付')).toContain('¥99');
});

journey('a price that comes without herself is asked again, so that she is warned', async (app) => {
  await app.startAs('member', { membership: 'endsSoon' });
  // Must precede `openRoute`, as it is the first preview that has to come without `me`.
  await app.steer('next', { field: 'additional_tote_fee_preview', data: { me: null } });
  await app.openRoute('ToteAdditional');
  await app.sees('¥159');
  await app.tap('button', '立即支付 ¥69');
  await app.sees('会员即将过期');
});
