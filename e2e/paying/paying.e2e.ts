/*
 * Walks through buying garments, settling open orders and repaying a debt, from the tap on a pay
 * button to what the app shows and sends afterwards. PaymentApps plays the part of WeChat Pay and
 * Alipay: choose picks a way in the chooser and returns the words of its button, and finish ends
 * the payment and returns the sum charged. The journeys compare these with the recorded requests
 * and events, so the price shown, the price charged and the order sent have to agree. Faults set
 * through steer apply to requests still to come and therefore stand before the tap that causes
 * them.
 */
import type { App } from '../support/App';
import { journeys } from '../support/journeys';
import { PaymentApps } from '../support/PaymentApps';

const journey = journeys();

/**
 * Hidden matches are dropped because the callers pick by position or count. Without a name, an
 * element of the role matches whatever it is called.
 */
const visible = (app: App, role: 'button' | 'checkbox' | 'radio', name?: string | RegExp) =>
  app.page.getByRole(role, { name }).filter({ visible: true });

/** From the blouse in her tote 3007, which a contract may pay for, past the guide. */
async function startBuying(app: App) {
  await app.tap('tab', '衣箱');
  await app.shown('tote-3007').getByRole('button', { name: '折扣购买' }).nth(1).tap();
  await app.tap('button', '我知道了');
}

/**
 * The place counts the visible codes from zero, and null means paying without a code.
 */
async function chooseCode(app: App, place: number | null) {
  await visible(app, 'button', /^优惠券/).tap();
  await app.arrivesAt('UsePromoCode');
  // Compared with null and not just tested for truth, since place 0 is the first code.
  if (place !== null) await visible(app, 'radio').nth(place).tap();
  await app.tap('button', place === null ? '不使用优惠券' : '确定使用');
}

journey('she buys garments from two totes with a code, by Alipay', async (app) => {
  const payment = new PaymentApps(app);
  await app.startAs('member', { newerTote: 'delivered', garmentCodes: true });
  await startBuying(app);
  await app.sees('*可同时购买2个衣箱的商品');
  // Positions run through the checkboxes of both totes: this one adds a garment of tote 3008 to
  // the one from 3007, which the request below confirms.
  await visible(app, 'checkbox').nth(3).tap();
  await app.sees('2件9.5折');
  // At the last tier nothing above the garments goes, so that they stay under her finger.
  const third = visible(app, 'checkbox').nth(4);
  // Measured before the tap and compared once the new discount is on the screen, so a shift of the
  // layout would show up as a different box.
  const place = await third.boundingBox();
  await third.tap();
  await app.sees('3件9折');
  expect(await third.boundingBox()).toEqual(place);
  await third.tap();
  await app.sees('2件9.5折');
  // The page has applied a code worth 30 by itself. Choosing the second one in the list changes
  // that to 20, and KEEP20 must then be in the request.
  await app.sees('-¥30');
  await chooseCode(app, 1);
  await app.sees('-¥20');

  await app.tap('button', '立即支付');
  const words = await payment.choose('支付宝支付');
  const amount = await payment.finish('pay');
  // The chooser's button has to name the very sum that the payment app charges.
  expect(words).toBe(`确认支付  ¥${amount}`);
  await app.arrivesAt('Totes');
  expect(await app.inputsOf('CreateMultiToteTransaction')).toEqual([
    {
      tote_product_ids: [expect.stringMatching(/^3007/), expect.stringMatching(/^3008/)],
      payment_method_id: -8,
      promo_code: 'KEEP20',
    },
  ]);
  expect(await app.events('pay_order')).toMatchObject([
    { pay_amount: String(amount), order_amount: expect.stringMatching(/^\d+$/) },
  ]);

  // One failed answer for the order must not keep the details from showing how it was paid and
  // what was taken off.
  await app.steer('next', { field: 'order', status: 500 });
  await app.shown('tote-3007').getByRole('button', { name: '查看详情' }).tap();
  for (const text of ['支付宝支付', '-¥20', '-¥60', `合计 ¥${amount}`, `¥${amount}`]) {
    await app.sees(text);
  }
});

journey('her contract pays once, without a payment app', async (app) => {
  await app.startAs('member', { contract: 'inApp' });
  await startBuying(app);
  await app.tap('button', '立即支付');
  const confirm = visible(app, 'button', /^免密支付/);
  // The label holds the price, so it is read from the page. The second tap must not create another
  // order, which the one-element list below checks.
  await app.tapTwice(String(await confirm.textContent()));
  await app.arrivesAt('Totes');
  await app.sees('查看详情');
  expect(await app.inputsOf('CreateMultiToteTransaction')).toMatchObject([
    { payment_method_id: -3 },
  ]);
});

journey(
  'a tap before the price is there counts; a begun order needs a payment app',
  async (app) => {
    const payment = new PaymentApps(app);
    await app.startAs('member', { contract: 'inApp' });
    await app.tap('tab', '衣箱');
    // Three slow previews keep the price away long enough for the tap on the pay button to come
    // first. That tap has to be remembered and open the chooser later.
    await app.steer('next', { field: 'multi_tote_transaction_preview', delay: 1500, times: 3 });
    await app.shown('tote-3007').getByRole('button', { name: '折扣购买' }).nth(1).tap();
    await app.tap('button', '立即支付');
    await payment.choose('支付宝支付');
    await payment.finish('refuse');
    await app.sees('支付失败');

    await app.tap('button', '立即支付');
    // The refused try has already created the order, so the contract is no longer offered: the
    // button says 确认支付 and not 免密支付.
    expect(await payment.choose('微信支付')).toContain('确认支付');
    await payment.finish('pay');
    await app.arrivesAt('Totes');
    // Two tries, one order: the second pays what the first one created.
    expect(await app.inputsOf('CreateMultiToteTransaction')).toHaveLength(1);
  },
);

journey('a failed contract charge leads to WeChat Pay, which answers late', async (app) => {
  const payment = new PaymentApps(app);
  await app.startAs('member', { contract: 'inWeChat', contractCharge: 'fails' });
  // Has to be set before the payment, as it decides when the app hears of the result.
  await payment.answer('after');
  await startBuying(app);
  await app.tap('button', '立即支付');
  await payment.choose('微信支付');
  await payment.finish('pay');
  await app.arrivesAt('Totes');
  const inputs = await app.inputsOf('CreateMultiToteTransaction');
  // The sequence counts: first the try by contract, then a new request for the way she picked in
  // the chooser.
  expect(inputs).toMatchObject([{ payment_method_id: -4 }, { payment_method_id: -1 }]);
});

journey('an open order is refused, left unanswered, and then paid by WeChat Pay', async (app) => {
  const payment = new PaymentApps(app);
  await app.startAs('member', { unpaidOrder: true, garmentCodes: true });
  // An answer without a list doesn't say that she owes nothing.
  await app.steer('next', { field: 'orders', data: { orders: null } });
  await app.openRoute('PaymentPending');
  await app.sees('¥320');
  await app.tap('button', '去结算');
  // Giving up the code takes its 30 off the discount, so the sum goes from 320 to 350.
  await chooseCode(app, null);
  await app.sees('合计 ¥350');

  // The same order goes through three endings, and its sum must stay 350 in each. Only an outright
  // refusal is expected to show a failure; after an unanswered try she can simply tap again.
  for (const way of ['refuse', 'leave', 'pay'] as const) {
    await app.tap('button', '立即支付');
    await payment.choose('微信支付');
    expect(await payment.finish(way)).toBe(350);
    if (way === 'refuse') await app.sees('支付失败');
  }
  await app.sees('支付成功');
  // Two unsuccessful tries must leave no event behind, so the list holds just the one success.
  expect(await app.events('pay_products')).toEqual([{ amounts: '350' }]);
  await app.goBackTo('PaymentPending');
  await app.sees('暂无待付款信息');
});

journey('an order that her credit covers is paid without the chooser', async (app) => {
  await app.startAs('member', { unpaidOrder: 'several' });
  await app.openRoute('PaymentPending');
  await app.sees('¥0');
  await app.comesToRest();
  // Without its price the order still has a way back.
  await app.steer('next', { field: 'multi_tote_transaction_preview', status: 500, times: 2 });
  await visible(app, 'button', '去结算').last().tap();
  await app.sees('订单详情');
  await app.tap('button', '返回按钮');
  await app.arrivesAt('PaymentPending');
  await app.comesToRest();

  // And the price is asked for until it comes.
  await visible(app, 'button', '去结算').last().tap();
  // No choose follows, because a price of ¥0 is settled without a payment app. The tap may also
  // come before the price, which was still failing a moment ago.
  await app.tap('button', '立即支付');
  await app.sees('支付成功');
  await app.comesToRest();
  await app.sees('合计 ¥0');

  // The credit is spent, so only the other estimates rise.
  await app.goBackTo('PaymentPending');
  await app.sees('¥399');
  expect(await visible(app, 'button', '去结算').count()).toBe(3);
});

journey('she reads her whole account and settles her debt', async (app) => {
  const payment = new PaymentApps(app);
  await app.startAs('member', { inDebt: true });
  await app.openRoute('CreditAccount');
  const rows = app.shown('credit-transaction');
  // Rows load as the last one comes into view, so scrolling and counting repeat until the history
  // is complete. The count must be exactly 45: doubled rows would overshoot it and the wait would
  // fail.
  await app.until(async () => {
    await rows.last().scrollIntoViewIfNeeded();
    return (await rows.count()) === 45;
  });

  await app.tap('button', '立即还款');
  await payment.choose('微信支付');
  expect(await payment.finish('pay')).toBe(12.5);
  await app.sees('+12.5');
  // The list and the balance above it are drawn one after the other.
  await app.until(async () => (await visible(app, 'button', /还款|确认支付/).count()) === 0);
});
