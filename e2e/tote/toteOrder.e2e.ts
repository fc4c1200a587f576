/*
 * Takes the tote from the cart to a placed order, and covers payments that fail or stay in doubt,
 * pending orders, addresses, and orders that she leaves halfway. Most journeys go through
 * startInCart, order from the cart, choose a delivery that costs money or none, and then confirm.
 * PaymentApps plays the part of the payment apps where there is something to pay. The central rule
 * is that one order is made per intention, which checkouts proves by listing the input of every
 * checkout request.
 */
import type { App } from '../support/App';
import { CartScreen } from '../support/CartScreen';
import { fillInAddress } from '../support/fillInAddress';
import { Grid } from '../support/Grid';
import { holdNext } from '../support/holdNext';
import { journeys } from '../support/journeys';
import { PaymentApps } from '../support/PaymentApps';

const journey = journeys();

const checkouts = async (app: App) =>
  (await app.variablesOf('ToteCartCheckoutV2')).map((variables) => variables?.input);

async function startInCart(app: App, flags: Parameters<App['startAs']>[1]) {
  const cart = new CartScreen(app);
  // The clock is installed before the app starts, so that the app's timers run on it and can be
  // wound forward later.
  await app.page.clock.install();
  await app.startAs('member', flags);
  if (flags?.pendingToteOrder) {
    // It opens its own screen, unasked. Over that, the cart would lead back to it.
    await app.arrivesAt('ToteLockSlot');
    await app.openRoute('Home');
  }
  await cart.open();
  return cart;
}

/**
 * The dialog has to be gone before the caller goes on, as it would cover the button that confirms
 * the order.
 */
async function chooseExpress(app: App, name: RegExp) {
  const cart = new CartScreen(app);
  await cart.pick('button', /^配送方式/);
  await cart.pick('radio', name);
  await app.page.getByRole('dialog').waitFor({ state: 'detached' });
}

journey('from a card to a paid order, with a reload and a failed poll', async (app) => {
  const cart = new CartScreen(app);
  const apps = new PaymentApps(app);
  await app.startAs('member', { cart: 'full', cartSlots: 'cheap', credit: 0 });
  const grid = await Grid.open(app, 'JustInStock');
  await grid.cell('豆绿波点系带裹身半裙').getByRole('button', { name: '加入衣箱' }).tap();
  await app.tap('button', '加入M码');
  await app.tap('button', '加购衣位');
  await app.sees('加入成功');

  // The added skirt and the bought slot must outlast a reload, so the order below still counts 6
  // clothes and 4 accessories.
  await app.page.reload();
  await app.arrivesAt('Home');
  await cart.open();
  await cart.order();
  await app.arrivesAt('ToteLockSlot');
  await app.sees('共6件衣服，4件配饰');
  // The total without the express fee must never be the one that she agrees to.
  await app.steer('next', { field: 'preview_tote_premium_service_fee_v1', status: 500 });
  await chooseExpress(app, /顺丰特快/);
  await app.comesToRest();
  // The first look at the order after the payment fails. It has to be repeated before success can
  // be shown.
  await app.steer('next', { field: 'order', status: 500 });
  await app.tap('button', '确认下单');
  // The chooser shows the same sum that is charged in the next line, so the price she sees is the
  // price she pays.
  expect(await apps.choose('支付宝支付')).toContain('21.9');
  expect(await apps.finish('pay')).toBe(21.9);

  await app.sees('下单成功');
  await app.sees('2个');
  expect(await checkouts(app)).toMatchObject([
    { payment_method_id: -8, subscription_type_express_type_id: '3' },
  ]);
  // A placed order empties the cart that is saved on the phone too, not just the one on screen.
  expect(await app.saved('toteCart')).toMatchObject({ nowClothingCount: 0 });
  await app.tap('button', '返回衣箱');
  await app.arrivesAt('Totes');
});

journey('an order whose payment is in doubt leads to its own sequel', async (app) => {
  const apps = new PaymentApps(app);
  const cart = await startInCart(app, { cart: 'full', orderSequel: 'both', credit: 0 });
  await cart.order();
  await chooseExpress(app, /顺丰特快/);
  await app.tap('button', '确认下单');
  // Set before the payment app is chosen: the app gives no answer, so the outcome has to be
  // learned from the order itself.
  await apps.answer('never');
  await apps.choose('微信支付');
  // The three failures leave the payment in doubt for a while, and she must still reach the screen
  // that follows an order.
  await app.steer('next', { field: 'order', status: 500, times: 3 });
  await apps.finish('pay');
  await app.arrivesAt('FreePurchaseInvitaion');
});

journey('a refused payment leaves an order that she pays after all', async (app) => {
  const apps = new PaymentApps(app);
  const cart = await startInCart(app, { cart: 'full', orderSequel: 'questionnaire', credit: 0 });
  await cart.order();
  await chooseExpress(app, /顺丰特快/);
  await app.tap('button', '确认下单');
  await apps.choose('微信支付');
  // The refusal leaves the order in place with its stock held. She pays it on the second attempt,
  // and no second checkout is sent.
  await apps.finish('refuse');
  await app.sees('支付失败');
  await app.sees('已为你锁定库存，剩余支付时间');

  await app.tap('button', '继续支付');
  await apps.choose('微信支付');
  expect(await apps.finish('pay')).toBe(12);
  await app.arrivesAt('RateToteSwap');
  expect(await checkouts(app)).toHaveLength(1);
});

/** On the phone and at the service. */
async function runOutOfTime(app: App) {
  await app.steer('do', { action: 'timeOutToteOrder' });
  // Runs 200 seconds, which is past the 180 that the pending order starts with, so its countdown
  // ends at once and not in real time.
  await app.page.clock.runFor(200_000);
}

// Four ways to lose a pending order, run through the same journey. Each has to end in the cart,
// with the pieces still there and a new order possible.
for (const [way, cancel] of Object.entries({
  hand: async (app: App) => {
    await app.tap('button', '取消订单');
    await app.tap('button', '是');
  },
  'going back': async (app: App) => {
    await app.page.keyboard.press('Escape');
    // Declining keeps her on the order, and the back button then has to ask the same question
    // again.
    await app.tap('button', '否');
    await app.tap('button', '返回按钮');
    await app.sees('返回将会自动关闭订单 确认要返回吗？');
    await app.tap('button', '是');
  },
  'time, under the open chooser': async (app: App) => {
    await app.tap('button', '继续支付');
    await app.sees('微信支付');
    await runOutOfTime(app);
    // When the time is up the chooser must close by itself, or she could still pay for an order
    // that is gone.
    await app.page.getByText('微信支付', { exact: true }).waitFor({ state: 'detached' });
  },
  'time, under a screen that stays': async (app: App) => {
    // The order runs out beneath another screen, which must not be pulled away from her. She finds
    // the cart when she goes back.
    await app.openRoute('Closet');
    await runOutOfTime(app);
    await app.comesToRest();
    await app.arrivesAt('Closet');
    await app.page.keyboard.press('Escape');
  },
})) {
  journey(`a pending order is cancelled by ${way}`, async (app) => {
    const cart = await startInCart(app, { pendingToteOrder: 180 });
    // Counted before the order, to show afterwards that cancelling gave back every piece.
    const count = await cart.items.count();
    await cart.order('京东快递');
    await cancel(app);
    await app.arrivesAt('ShoppingCar');
    expect(await cart.items.count()).toBe(count);
    await cart.order();
    await app.sees('确认下单');
  });
}

journey('her first address, a free order tapped twice, and a free purchase', async (app) => {
  await startInCart(app, { cart: 'full', address: 'none', orderSequel: 'freePurchase' });
  await app.tap('button', '下单衣箱');
  // Without an address the confirmation leads to adding one. The empty form is then refused for
  // want of a name.
  await app.tap('button', '确认下单');
  await app.tap('button', '添加');
  await app.tap('button', '确认添加');
  await app.sees('请填写您的姓名');
  await app.tap('button', '确定');
  await fillInAddress(app);
  await app.sees('顺丰标快');
  await app.comesToRest();

  // The order is free, so no chooser stands between the two taps. One checkout is expected all the
  // same.
  await app.tapTwice('确认下单');
  await app.arrivesAt('FreePurchaseInvitaion');
  // The invitation is accepted but the answer is lost. She must still read the success message,
  // after a single request.
  await app.steer('next', { field: 'InviteToteFreePurchase', lost: true });
  await app.tapTwice('立即体验');
  await app.sees('vav随衣箱发出，请耐心等待');
  expect(await app.variablesOf('InviteToteFreePurchase')).toHaveLength(1);
  expect(await checkouts(app)).toMatchObject([
    { shipping_address: { full_name: '周雨桐', district: '芙蓉区', zip_code: '410000' } },
  ]);
  expect((await app.saved('currentCustomer')).localShippingAddresses).toHaveLength(1);
});

journey('the order follows the address book: a new address, then its deletion', async (app) => {
  const cart = await startInCart(app, { cart: 'full' });
  await cart.order();
  // This delivery is offered for the address she has now. With the new address in another city it
  // no longer holds, and the order falls back to the standard one.
  await chooseExpress(app, /同城/);
  await cart.pick('button', /^林晚晴/);
  await app.tap('button', '新增地址');
  await fillInAddress(app);
  await app.arrivesAt('ShippingAddress');
  await app.goBackTo('ToteLock');
  await app.sees('湖南省长沙市芙蓉区和平路1号');
  await app.sees('顺丰标快');

  await cart.pick('button', /^周雨桐/);
  // The new address stands last in the list, so this edits that one and leaves the older one
  // alone.
  await app.page.getByRole('button', { name: '编辑' }).last().tap();
  await app.tap('button', '删除');
  // The form behind the dialog has a delete button of the same name, so the search is limited to
  // the dialog.
  await app.page.getByRole('alertdialog').getByRole('button', { name: '删除' }).tap();
  await app.arrivesAt('ShippingAddress');
  await app.goBackTo('ToteLock');
  await app.comesToRest();
  await app.tap('button', '确认下单');
  await app.sees('下单成功');
  // With the new address deleted, the order goes to the remaining one in Shenzhen.
  expect(await checkouts(app)).toMatchObject([
    { shipping_address: { city: '深圳市' }, subscription_type_express_type_id: '1' },
  ]);
});

journey('impatient taps while the prices are slow open the chooser once', async (app) => {
  const cart = await startInCart(app, { cart: 'full', credit: 0 });
  await cart.order();
  const field = 'preview_tote_premium_service_fee_v1';
  // Earlier steps have already asked for the price, so the count is taken here and compared with
  // the one after the taps.
  const before = (await app.variablesOf(field)).length;
  await app.steer('next', { field, delay: 1500, times: 20 });
  await chooseExpress(app, /顺丰特快/);
  const button = app.page.getByRole('button', { name: /^(确认下单|提交中)$/ });
  for (let tap = 0; tap < 3; tap++) {
    // Clicks the element directly, because a normal tap would wait until the button is ready and
    // so hide the impatience. The pattern above finds the button under both of its names.
    await button.evaluate((element: HTMLElement) => element.click());
  }
  await app.sees('请选择支付方式');
  // The change of delivery asks for the price once. The three clicks must wait for that answer
  // without asking again.
  expect(await app.variablesOf(field)).toHaveLength(before + 1);
  expect(await new PaymentApps(app).choose('微信支付')).toContain('12');
});

// With no credit, the first delivery has to be paid for and the second costs nothing. The button
// named last is what shows that the lost order was found.
for (const [what, express, button] of [
  ['an order', '顺丰特快', '继续支付'],
  ['a free order', '顺丰标快', '返回衣箱'],
] as const) {
  journey(`${what} whose answer got lost is found, and not made again`, async (app) => {
    const cart = await startInCart(app, { cart: 'full', credit: 0 });
    await cart.order();
    await chooseExpress(app, RegExp(express));
    await app.steer('next', { field: 'ToteCartCheckoutV2', lost: true });
    await app.tap('button', '确认下单');
    if (button === '继续支付') await new PaymentApps(app).choose('微信支付');
    await app.sees(button);
    expect(await checkouts(app)).toHaveLength(1);
  });
}

journey('a free order that she leaves is being placed, as her cart then says', async (app) => {
  const cart = await startInCart(app, { cart: 'full' });
  await cart.order();
  // The request is held from before the tap, so it is certain to be open while she leaves and
  // returns to the cart.
  const order = await holdNext(app, 'ToteCartCheckoutV2');
  await app.tap('button', '确认下单');
  await order.arrived();
  await app.goBackTo('ShoppingCar');
  await app.tap('button', '下单衣箱');
  // A second order is turned away while the first is still open. Once that is released, its
  // success reaches her in the cart.
  await app.sees('正在下单，请稍候');
  order.release();
  await app.sees('下单成功');
});

journey('who leaves while an order is on its way reads what became of it', async (app) => {
  const cart = await startInCart(app, { cart: 'full' });
  await cart.order();
  // The delay keeps the step before the checkout waiting. She leaves before anything is sent, and
  // is told so.
  await app.steer('next', { field: 'me', delay: 1500 });
  await app.tap('button', '确认下单');
  await app.goBackTo('ShoppingCar');
  await app.sees('已离开页面，本次未提交');

  await cart.order();
  const errors = [{ error_code: 'tote_lock_error', message: '衣箱暂时无法下单，请稍后再试' }];
  await app.steer('next', {
    field: 'ToteCartCheckoutV2',
    data: { ToteCartCheckoutV2: { errors } },
  });
  // This time the checkout has reached the service before she leaves. It can't be taken back, so
  // the refusal prepared above has to be shown to her in the cart.
  const order = await holdNext(app, 'ToteCartCheckoutV2');
  await app.tap('button', '确认下单');
  await order.arrived();
  await app.goBackTo('ShoppingCar');
  order.release();
  await app.sees('衣箱暂时无法下单，请稍后再试');
});

journey('after her first order the totes tab waits for its list, however slow', async (app) => {
  // She has no tote yet, so the tab is first opened empty and has to take up the new order later.
  const cart = await startInCart(app, { cart: 'full', tote: 'none' });
  await app.openRoute('Totes');
  await app.comesToRest();
  await app.page.clock.runFor(4000);
  await app.tap('button', '去下单');
  await cart.order();
  // The list is slow for the next five requests. Meanwhile the tab must wait, and neither show an
  // error nor stay empty.
  await app.steer('next', { field: 'totes', delay: 3000, times: 5 });
  await app.tap('button', '确认下单');
  await app.tap('button', '返回衣箱');
  await app.arrivesAt('Totes');
  expect(await app.page.getByText('页面暂时无法打开').isVisible()).toBe(false);
  await app.sees('衣箱已下单');
});
