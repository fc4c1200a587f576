/*
 * Covers buying in the mall, from filling a cart or buying at once, through checkout and the
 * payment app, to the list of orders and a refund. The service is steered between taps to delay
 * answers, lose them, run orders out of time or take garments off sale, and the journeys check
 * what she sees against what was sent. Much of it guards one rule: a purchase makes one order, and
 * an order that waits is paid or cancelled rather than made twice. The sums come from the sample
 * products, so a changed price there breaks many journeys here.
 */
import type { Request } from 'playwright-core';
import { SAMPLE_TELEPHONES } from '@/service/areas/customers/sampleCustomers';
import type { App } from '../support/App';
import { Fingers } from '../support/Fingers';
import { Grid } from '../support/Grid';
import { holdNext } from '../support/holdNext';
import { journeys } from '../support/journeys';
import { PaymentApps } from '../support/PaymentApps';
import { ProductScreen } from '../support/ProductScreen';
import { listed } from '../support/productSamples';
import { SignInForm } from '../support/SignInForm';

const journey = journeys();

/**
 * The titles also serve as accessible names of cards and checkboxes. This dress is product 101, at
 * ¥768.
 */
const DRESS = '砖红收腰大摆连衣裙';
const SHIRT = '珍珠白翻领衬衣';

const tick = (app: App, name: string) =>
  app.page.getByRole('checkbox', { name, exact: true }).tap();

/**
 * Several cards carry buttons of the same name, so the search stays within one of them.
 */
const tapIn = (app: App, testId: string, name: string) =>
  app.shown(testId).getByRole('button', { name, exact: true }).tap();

async function pickSize(app: App, name: string) {
  await app.page.getByRole('dialog').getByRole('radio', { name, exact: true }).click();
  await app.tap('button', '确认');
}

/** At the checkout. Of three addresses the second is chosen, and the others move up. */
async function deleteFirstAddress(app: App) {
  // Written straight into the running app's store, so the service knows nothing of these three
  // addresses.
  await app.page.evaluate(async () => {
    const { currentCustomerStore: customer } = (await window.workbench()).stores;
    const own = { ...customer.shippingAddress };
    customer.localShippingAddresses = [
      own,
      { ...own, full_name: '周雨桐', isSelected: true },
      { ...own, full_name: '陈思' },
    ];
  });
  // The chosen addressee's row at the checkout opens the list of addresses.
  await app.page.getByRole('button', { name: /^周雨桐/ }).tap();
  await app.arrivesAt('ShippingAddress');
  // The first entry goes, not the chosen one. She moves from place 1 to place 0, and a choice kept
  // by its place would now fall on the third address. The journeys that call this check full_name
  // in the order.
  await app.page.getByRole('button', { name: '编辑' }).first().tap();
  await app.tap('button', '删除');
  await app.page.getByRole('alertdialog').getByRole('button', { name: '删除' }).tap();
  await app.arrivesAt('ShippingAddress');
  await app.goBackTo('MallShoppingCartCheckOrder');
}

/** At the checkout: she breaks off in WeChat, and her order waits. */
async function breakOff(app: App) {
  await app.tap('button', '确认支付');
  const apps = new PaymentApps(app);
  await apps.choose('微信支付');
  await apps.finish('refuse');
  await app.sees('支付失败');
  // The button's new wording shows that an order exists and that tapping again will pay it.
  await app.sees('继续支付');
}

async function leaveUnpaid(app: App) {
  await breakOff(app);
  await app.tap('button', '返回按钮');
  // Leaving an unpaid order has to be confirmed before the screen closes.
  await app.tap('button', '确定离开');
}

/** From the tab, as a visitor who has to sign in on the way. */
async function fillCart(app: App) {
  // Ends in the cart, signed in as the sample member, with the dress in size L.
  await app.tap('tab', '商城');
  const grid = new Grid(app);
  await app.sees('精选推荐');
  const topOf = async (collection: string) =>
    (await app.page.getByRole('button', { name: collection, exact: true }).boundingBox())?.y;
  // Equal tops mean that the two collections lie side by side in one row.
  expect(await topOf('温柔针织')).toBe(await topOf('质感外套'));
  await grid.list.getByText('连衣裙', { exact: true }).last().tap();
  // The first request came from opening the mall, the second from the tapped category; without
  // this wait, the last entry could still be the first.
  await app.until(async () => (await app.variablesOf('product_hybrid')).length > 1);
  const asked = await app.variablesOf('product_hybrid');
  expect(asked[0]).toEqual({
    filters: {
      filter_terms: ['clothing'],
      temperature: [],
      in_product_mall: true,
      page: 1,
      sort: 'in_product_mall',
    },
    search_context: null,
  });
  expect(asked.at(-1)).not.toMatchObject({ filters: { filter_terms: ['clothing'] } });

  await grid.scrollUntil(async () => (await grid.titles()).includes(DRESS));
  await grid.cards.and(app.page.getByLabel(DRESS)).tap();
  await app.arrivesAt('MallProductDetails');
  const product = new ProductScreen(app);
  await product.size('L').tap();
  // For a visitor this tap opens the sign-in form and adds nothing, so the same button is tapped
  // again once she is signed in.
  await app.tap('button', '加入购物车');
  const form = new SignInForm(app);
  await form.agree();
  await form.code.fill(await form.askForCode(SAMPLE_TELEPHONES.member));
  await form.isGone();
  await product.list
    .getByText(/^推荐：|腰围/)
    .first()
    .waitFor();
  await app.comesToRest();
  await app.tap('button', '加入购物车');
  await product.settlesOn('已在购物车');
  await app.tap('button', '购物车');
}

journey('a visitor buys with coupon and gift, and follows her order to its refund', async (app) => {
  await app.startAs('visitor');
  await fillCart(app);
  await app.tap('button', '领券');
  // The new price is still on its way when the dialog closes, so claiming must not depend on it.
  await app.steer('next', { field: 'preview_mall_order', delay: 1000 });
  await app.tap('button', '一键领取');
  // The dialog lists the coupon too; counted before it is gone, the text could be found twice.
  await app.page.getByRole('dialog', { name: '领券' }).waitFor({ state: 'detached' });
  expect(await app.page.getByText('800减60').count()).toBe(1);
  await app.comesToRest();

  // The price of one line arrives after that of both.
  await app.steer('next', { field: 'preview_mall_order', delay: 1500 });
  // The delay falls on this tick's request, while the one for both lines is answered at once. The
  // late price of a single line must not replace the newer one.
  await tick(app, DRESS);
  await tick(app, '全选');
  await app.allAnswered();
  await app.sees('共优惠 ¥195.6');
  const order = app.page.getByRole('button', { name: '结算 (2)' });
  // ¥195.6 off ¥1356 leaves ¥1160.4.
  expect(await order.getAttribute('aria-valuetext')).toBe('¥1160.4');
  await order.tap();
  await app.tap('button', '去领赠品');
  await tick(app, '赠品真丝衬衣');
  // The gift counts as a third piece, but the sum below stays at ¥1160.4.
  await app.tap('button', '结算 (3)');
  await pickSize(app, 'L');
  await app.sees('应付：¥1160.4');
  await app.sees('赠品');

  // One failed look at the order must not keep a paid purchase from reaching its success screen.
  await app.steer('next', { field: 'order', status: 500 });
  await app.tap('button', '确认支付');
  const apps = new PaymentApps(app);
  await apps.choose('支付宝支付');
  expect(await apps.finish('pay')).toBe(1160.4);
  await app.arrivesAt('MallPaymentSuccess');
  expect(await app.variablesOf('CreateMallOrder')).toMatchObject([
    {
      input: {
        promo_code: 'SHOP60',
        payment_method_id: -8,
        gift_operation_plan: { gift_operation_plan_id: '61', product_size_id: '1024' },
      },
    },
  ]);

  await app.tap('button', '查看订单');
  await app.sees('待发货');
  await app.sees('支付方式：支付宝支付');
  // Going back passes through every screen she came by, and the cart has to be empty by then
  // because the order took its lines.
  await app.goBackTo('MallShoppingCart');
  await app.sees('还没有添加任何商品');
  await app.goBackTo('MallProductDetails');
  await app.goBackTo('Mall');

  await app.steer('do', { action: 'shipMallOrder' });
  await app.tap('button', '我的订单');
  await app.tap('button', '查看物流');
  await app.sees('快递员已在【东莞松山湖营业点】收取快件');
  await app.goBackTo('MallMyOrders');
  // The order is delivered and refunded while the list lies open, so the details must show the
  // newest state and not the one the list was loaded with.
  for (const action of ['deliverMallOrder', 'refundMallOrder']) await app.steer('do', { action });
  await app.tap('button', '订单详情');
  await app.sees('退款成功');
});

journey(
  'she buys at once without her coupon, leaves unpaid, and pays from the list',
  async (app) => {
    await app.startAs('member', { mallCodes: true });
    const product = await ProductScreen.open(app, '106', 'MallProductDetails');
    await product.size('M').tap();
    await app.comesToRest();
    await app.tap('button', '立即购买');
    // ¥504 less her coupon of ¥20, which is applied without her asking.
    await app.sees('应付：¥484');

    await app.page.getByRole('button', { name: /^券\s*优惠券/ }).tap();
    await app.tap('button', '不使用优惠券');
    await app.sees('本次不使用优惠券');
    await app.sees('应付：¥504');

    await deleteFirstAddress(app);

    const apps = new PaymentApps(app);
    await leaveUnpaid(app);
    // She bought at once, so leaving the checkout returns to the product and not to a cart.
    await app.arrivesAt('MallProductDetails');

    await app.openRoute('MallMyOrders');
    await app.tap('button', '去支付');
    await app.tap('button', '继续支付');
    await apps.choose('微信支付');
    expect(await apps.finish('pay')).toBe(504);
    await app.arrivesAt('MallPaymentSuccess');
    await app.goBackTo('MallMyOrders');
    await app.sees('待发货');
    // Paying from the list retries the order that exists. The single entry expected for
    // CreateMallOrder below proves that no second one was made.
    expect(await app.variablesOf('RetryPayment')).toHaveLength(1);
    expect(await app.inputsOf('CreateMallOrder')).toMatchObject([
      { shipping_address: { full_name: '周雨桐' } },
    ]);
  },
);

journey(
  'the same, bought at once again, is the order that waits until it runs out',
  async (app) => {
    await app.startAs('member', { mallCodes: true });
    const product = await ProductScreen.open(app, '106', 'MallProductDetails');
    const apps = new PaymentApps(app);
    // Expects the product screen and leaves the checkout open. The button tells whether the app
    // has recognised an order that waits: 确认支付 makes a new one, 继续支付 pays the old.
    async function buy(size: string, sum: string, button: string) {
      await product.size(size).tap();
      await app.comesToRest();
      await app.tap('button', '立即购买');
      await app.comesToRest();
      await app.sees(sum);
      await app.sees(button);
    }

    await buy('M', '应付：¥484', '确认支付');
    await leaveUnpaid(app);
    await app.arrivesAt('MallProductDetails');

    // Her coupon is bound to that order.
    await buy('L', '应付：¥504', '确认支付');
    await app.goBackTo('MallProductDetails');
    // Size M again matches the waiting order, so its sum with the coupon returns: ¥484, against
    // ¥504 for size L.
    await buy('M', '应付：¥484', '继续支付');
    await app.goBackTo('MallProductDetails');
    // With no time left the order lapses and frees its coupon, so the same purchase starts anew at
    // ¥484.
    await app.steer('do', { action: 'timeMallOrder', secondsLeft: 0 });
    await buy('M', '应付：¥484', '确认支付');
    await app.tap('button', '确认支付');
    await apps.choose('微信支付');
    expect(await apps.finish('pay')).toBe(484);
    await app.arrivesAt('MallPaymentSuccess');
    // One order from the first visit and one from the last; looking at size L and coming back to
    // the waiting M made none.
    expect(await app.inputsOf('CreateMallOrder')).toHaveLength(2);
  },
);

// The first order is made without the coupon, the second with it, so the two can be told apart by
// their promo_code.
journey('who buys again to correct something cancels the order that waits', async (app) => {
  await app.startAs('member', { mallCodes: true });
  const product = await ProductScreen.open(app, '106', 'MallProductDetails');
  const coupon = app.page.getByRole('button', { name: /^券\s*优惠券/ });
  const apps = new PaymentApps(app);
  await product.size('M').tap();
  await app.comesToRest();
  await app.tap('button', '立即购买');
  await app.sees('应付：¥484');
  await coupon.tap();
  await app.tap('button', '不使用优惠券');
  await app.sees('应付：¥504');
  await leaveUnpaid(app);

  await app.tap('button', '立即购买');
  await app.sees('继续支付');
  // A waiting order is fixed in its coupon, so touching that row asks whether to cancel the order
  // first.
  await coupon.tap();
  await app.page.getByRole('alertdialog').getByRole('button', { name: '取消订单' }).tap();
  // Once the order is cancelled the coupon applies again by itself: ¥504 less ¥20.
  await app.sees('应付：¥484');
  await deleteFirstAddress(app);
  await app.tap('button', '确认支付');
  await apps.choose('微信支付');
  expect(await apps.finish('pay')).toBe(484);
  await app.arrivesAt('MallPaymentSuccess');
  expect(await app.variablesOf('CancelOrder')).toHaveLength(1);
  expect(await app.inputsOf('CreateMallOrder')).toMatchObject([
    { promo_code: null },
    { promo_code: 'SHOP20', shipping_address: { full_name: '周雨桐' } },
  ]);
});

journey('a garment whose order ran out is bought from her cart once more', async (app) => {
  await app.startAs('member');
  const product = await ProductScreen.open(app, '106', 'MallProductDetails');
  const apps = new PaymentApps(app);
  // Used for both purchases, so the second goes the same way as the first, from adding the garment
  // to the checkout.
  async function checkOut() {
    await app.tap('button', '加入购物车');
    await product.settlesOn('已在购物车');
    await app.tap('button', '购物车');
    await tick(app, listed('106').title);
    await app.tap('button', '结算 (1)');
  }

  await product.size('M').tap();
  await app.comesToRest();
  await checkOut();
  await leaveUnpaid(app);
  // The order lapses after she has left it, without a word to the app.
  await app.steer('do', { action: 'timeMallOrder', secondsLeft: 0 });
  await app.goBackTo('MallProductDetails');

  await checkOut();
  // The old order may still be looked up, and gives way.
  await app.comesToRest();
  await app.tap('button', '确认支付');
  await apps.choose('微信支付');
  await apps.finish('pay');
  await app.arrivesAt('MallPaymentSuccess');
  // The lapsed order cannot be paid, so the second purchase has to make its own.
  expect(await app.variablesOf('CreateMallOrder')).toHaveLength(2);
});

journey('an order whose answer got lost is found, and paid instead of made again', async (app) => {
  await app.startAs('member', { mallOrders: 3 });
  // Looking at another order first leaves its details in the app, and they must not be taken for
  // the order she is about to make.
  await app.openRoute('MallMyOrdersDetail', { id: '8003' });
  await app.sees('待收货');
  await app.openRoute('MallShoppingCart');
  await tick(app, '全选');
  await app.tap('button', '结算 (1)');
  await app.tap('button', '不要赠品');
  // The service makes the order but its answer does not arrive, so the app has to find the order
  // by itself.
  await app.steer('next', { field: 'CreateMallOrder', lost: true });
  await app.tap('button', '确认支付');
  const apps = new PaymentApps(app);
  await apps.choose('微信支付');
  // She is asked to check what was found before she pays, since she has not seen that order
  // confirmed.
  await app.sees('订单已提交，请核对后继续支付');
  await app.tap('button', '继续支付');
  await apps.choose('微信支付');
  await apps.finish('pay');
  await app.tap('button', '查看订单');
  await app.sees('待发货');
  await app.goBackTo('MallShoppingCart');
  await app.sees('还没有添加任何商品');
  // Paying after the loss must not send the order again.
  expect(await app.variablesOf('CreateMallOrder')).toHaveLength(1);
});

journey('a cart that has changed under the chooser has to be looked at again', async (app) => {
  await app.startAs('member', { mallCart: 'full' });
  await app.openRoute('MallShoppingCart');
  await tick(app, '全选');
  await app.tap('button', '结算 (3)');
  await app.tap('button', '不要赠品');
  await app.sees('应付：¥1188.3');
  await app.tap('button', '确认支付');
  await app.sees('确认支付  ¥1188.3');
  // The garment goes off sale while she is in another app with the chooser open, so the new sum
  // can reach her on her return.
  await app.page.evaluate(() => window.standIns.leaveApp());
  await app.steer('do', { action: 'takeOffSale', productId: '101' });
  await app.page.evaluate(() => window.standIns.returnToApp());
  await app.sees('确认支付  ¥567');
  const apps = new PaymentApps(app);
  await apps.choose('微信支付');
  // She confirmed ¥1188.3, and the sum is now ¥567. The choice is turned down once, so that she
  // does not pay for contents she has not looked at.
  await app.sees('内容有更新，请核对后再提交');
  await app.tap('button', '确认支付');
  await apps.choose('微信支付');
  expect(await apps.finish('pay')).toBe(567);
  // Two of the three lines are left; the one off sale must not be sent along.
  expect(await app.inputsOf('CreateMallOrder')).toMatchObject([
    { cart_item_ids: [expect.any(String), expect.any(String)] },
  ]);
});

// With its one garment gone the checkout has nothing to sell, unlike the journey above, where two
// lines remain.
journey('a checkout whose garments have gone leads back to her cart', async (app) => {
  await app.startAs('member', { mallCart: 'full' });
  await app.openRoute('MallShoppingCart');
  await tick(app, DRESS);
  await app.tap('button', '结算 (1)');
  await app.tap('button', '不要赠品');
  await app.sees('应付：¥768');
  await app.page.evaluate(() => window.standIns.leaveApp());
  await app.steer('do', { action: 'takeOffSale', productId: '101' });
  await app.page.evaluate(() => window.standIns.returnToApp());
  await app.sees('商品已不在购物车中');
  await app.arrivesAt('MallShoppingCart');
});

journey(
  'her next purchase begins anew, though an earlier one waits for its payment',
  async (app) => {
    await app.startAs('member', { mallCart: 'full' });
    // The second round picks everything in the cart, which makes it a different purchase from the
    // first.
    for (const garments of [DRESS, '全选']) {
      // As a push does it.
      await app.page.evaluate(async () => (await window.workbench()).pushRoute('MallShoppingCart'));
      // The push lays a new cart over the old one and both stay in the page, so the last match is
      // the one on top.
      await app.page.getByRole('checkbox', { name: garments, exact: true }).last().tap();
      await app.page
        .getByRole('button', { name: /^结算 \(/ })
        .last()
        .tap();
      await app.tap('button', '不要赠品');
      await breakOff(app);
    }
    // Had the second checkout taken up the waiting order, there would be one entry here.
    expect(await app.inputsOf('CreateMallOrder')).toHaveLength(2);
  },
);

journey('what she buys next stays before her while her last order is made', async (app) => {
  await app.startAs('member', { mallCart: 'full' });
  await app.openRoute('MallShoppingCart');
  await tick(app, DRESS);
  await app.tap('button', '结算 (1)');
  await app.tap('button', '不要赠品');
  // Has to be set before the tap, or the request would be through already. arrived() and release()
  // then mark the two ends of the time in which the order is being made.
  const order = await holdNext(app, 'CreateMallOrder');
  await app.tap('button', '确认支付');
  await new PaymentApps(app).choose('微信支付');
  await order.arrived();
  await app.goBackTo('MallShoppingCart');
  await tick(app, SHIRT);
  await app.tap('button', '结算 (1)');
  await app.arrivesAt('MallShoppingCartCheckOrder');
  // The first order is answered while she stands at her next checkout.
  order.release();
  await app.sees('订单已提交，可在“我的订单”中支付');
  await app.comesToRest();
  // Neither the payment nor the success of the first order may take her away from here.
  await app.arrivesAt('MallShoppingCartCheckOrder');
  await app.goBackTo('MallShoppingCart');
  // The finished order clears its own garment, and the shirt she ticked since then stays chosen.
  await app.sees('结算 (1)');
});

journey(
  'the same checkout, opened again while its order is on its way, names the sum',
  async (app) => {
    await app.startAs('member', { mallCart: 'full' });
    await app.openRoute('MallShoppingCart');
    await tick(app, DRESS);
    const checkOut = async () => {
      await app.tap('button', '结算 (1)');
      await app.tap('button', '不要赠品');
    };
    await checkOut();
    // The promise resolves when the request is seen, and the route is left unanswered, so the
    // order stays on its way for the rest of the journey.
    const order = new Promise<void>((arrived) =>
      app.page.route('**/api/query', (route) => {
        // Every other query goes on to the next handler, so the app keeps working around the held
        // order.
        if (!route.request().postData()?.includes('CreateMallOrder')) return route.fallback();
        // It never reaches the service, so her cart still holds the dress.
        arrived();
      }),
    );
    await app.tap('button', '确认支付');
    await new PaymentApps(app).choose('微信支付');
    await order;
    await app.goBackTo('MallShoppingCart');
    await checkOut();
    // The same garments lead back to the pending order. The sum must be there although no answer
    // has come yet.
    await app.sees('提交中');
    await app.sees('应付：¥768');
  },
);

journey('an order is paid once, and never behind her back', async (app) => {
  await app.startAs('member', { mallOrders: 3 });
  await app.openRoute('MallMyOrders');
  const apps = new PaymentApps(app);
  const card = app.shown('mall-order-8001');

  await tapIn(app, 'mall-order-8001', '订单详情');
  // Two seconds leave time to see the disabled button and to walk away before the answer arrives.
  await app.steer('next', { field: 'RetryPayment', delay: 2000 });
  await app.tap('button', '立即支付');
  await apps.choose('微信支付');
  await app.sees('提交中');
  // Cancelling while a payment is being prepared could end an order that is about to be paid.
  expect(await app.page.getByRole('button', { name: '取消订单' }).last().isDisabled()).toBe(true);
  await app.goBackTo('MallMyOrders');
  await app.allAnswered();
  await app.tap('button', '去支付');
  // The late answer belongs to a screen she has left, so no chooser may open on its account.
  expect(await app.page.getByRole('dialog').count()).toBe(0);

  // The payment is not known at the first few looks, so she is offered 查询结果 and leaves before it
  // is settled.
  await app.steer('do', { action: 'timeMallOrder', polls: 4 });
  await app.tap('button', '继续支付');
  await apps.choose('支付宝支付');
  await apps.finish('pay');
  await app.sees('查询结果');
  await app.goBackTo('MallMyOrders');
  // The card in the list has to learn of the payment although the page that asked for it is gone.
  await card.getByText('待发货').waitFor();
  // Walking away twice must not cancel anything.
  expect(await app.variablesOf('CancelOrder')).toEqual([]);
});

journey(
  'an order that runs out of time closes its page, and none that lies over it',
  async (app) => {
    await app.page.clock.install();
    await app.startAs('member', { mallOrders: 3 });
    await app.openRoute('MallMyOrders');
    await app.sees('待支付');
    // The page reads 20 seconds when it opens and counts them down on the installed clock.
    await app.steer('do', { action: 'timeMallOrder', secondsLeft: 20 });
    await tapIn(app, 'mall-order-8001', '订单详情');
    await app.sees('立即支付');
    await app.openRoute('MallShoppingCart');
    await app.arrivesAt('MallShoppingCart');
    await app.steer('do', { action: 'timeMallOrder', secondsLeft: 0 });
    // Two seconds beyond the 20, so the countdown has run out under the cart that lies over it.
    await app.page.clock.runFor(22_000);
    await app.sees('支付超时，订单已取消');
    await app.arrivesAt('MallShoppingCart');
    // The order's page closed beneath the cart, so going back leads to the list.
    await app.goBackTo('MallMyOrders');
    await app.shown('mall-order-8001').getByText('已取消').waitFor();
  },
);

journey('an order that was cancelled elsewhere is no longer offered for payment', async (app) => {
  await app.startAs('member', { mallOrders: 3 });
  await app.openRoute('MallMyOrders');
  await app.sees('去支付');
  // The list still says 去支付 from when it was loaded; tapping it has to look at the order again
  // first.
  await app.steer('do', { action: 'timeMallOrder', secondsLeft: 0 });
  await app.tap('button', '去支付');
  await app.arrivesAt('MallMyOrdersDetail');
  await app.sees('已取消');
  await app.goBackTo('MallMyOrders');
  await app.shown('mall-order-8001').getByText('已取消').waitFor();
});

journey('she changes a size, swipes a line away and clears what is off sale', async (app) => {
  await app.startAs('member', { mallCart: 'full' });
  await app.openRoute('MallShoppingCart');
  await tick(app, DRESS);
  // The chip answers beside it, yet all of the title above opens the garment.
  const title = app.shown('cart-line-101').getByText(DRESS);
  const { height = 0 } = (await title.boundingBox()) ?? {};
  // Two pixels above the lower edge, where the chip's touch area comes closest.
  await title.click({ position: { x: 10, y: height - 2 } });
  await app.arrivesAt('MallProductDetails');
  await app.goBackTo('MallShoppingCart');
  await tapIn(app, 'cart-line-101', 'M码');
  await pickSize(app, 'L');
  await app.sees('L码');
  // The line stays chosen although its size has changed.
  await app.sees('结算 (1)');
  await app.page.getByRole('dialog').waitFor({ state: 'detached' });

  const row = app.shown('cart-line-108');
  // Hovering scrolls the row into view, so its place is read afterwards. The drag then runs from x
  // 350 to x 200 at the same height, 150 pixels to the left, to uncover the delete button.
  await row.hover({ position: { x: 350, y: 60 } });
  const { y = 0 } = (await row.boundingBox()) ?? {};
  await app.page.mouse.down();
  await app.page.mouse.move(200, y + 60, { steps: 5 });
  await app.page.mouse.up();
  await app.tap('button', '删除');
  await row.waitFor({ state: 'detached' });

  await app.tap('button', '清空');
  await app.shown('cart-line-127').waitFor({ state: 'detached' });
  await app.arrivesAt('MallShoppingCart');
  // Clearing removes what is off sale and leaves the chosen dress alone.
  await app.sees('结算 (1)');
});

journey(
  'a checkout that she has left shows no price elsewhere, and opens no payment app',
  async (app) => {
    // Opens the checkout directly, with the third size of the sample product, so no cart is
    // involved.
    async function buyAtOnce(id: string) {
      const product = listed(id);
      const product_size = product.product_sizes[2];
      await app.openRoute('MallShoppingCartCheckOrder', { product, product_size });
      await app.arrivesAt('MallShoppingCartCheckOrder');
    }

    await app.startAs('member');
    await app.steer('next', { field: 'preview_mall_order', delay: 3000 });
    await buyAtOnce('103');
    // She must not leave before the request is out, or there would be no late price to test.
    await app.until(async () => (await app.variablesOf('preview_mall_order')).length);
    await app.goBackTo('Home');
    await buyAtOnce('101');
    await app.allAnswered();
    // The price of product 103 arrives last, three seconds late, and must not show at the checkout
    // of 101.
    await app.sees('应付：¥768');

    let letThrough = () => {};
    // The promise runs its function at once, so letThrough is the real release before any request
    // can meet the route.
    const held = new Promise<void>((resolve) => {
      letThrough = resolve;
    });
    const isOrder = (request: Request) => !!request.postData()?.includes('CreateMallOrder');
    await app.page.route('/api/query', async (route) => {
      if (isOrder(route.request())) await held;
      await route.continue();
    });
    // Set up before the tap so that the request cannot be missed. It resolves when the page sends
    // the request, even while the route holds it back.
    const hasLeft = app.page.waitForRequest(isOrder);
    await app.tapTwice('确认支付');
    await new PaymentApps(app).choose('微信支付');
    await hasLeft;
    await app.sees('提交中');
    // While the order is on its way, its coupon can no longer be changed.
    expect(await app.page.getByRole('button', { name: /优惠券/ }).isDisabled()).toBe(true);
    await app.tap('button', '返回按钮');
    await app.arrivesAt('Home');
    await app.openRoute('MallMyOrders');
    // The held request has not reached the service yet, so the list is truly empty.
    await app.sees('还没有相关订单呢');
    letThrough();

    // The order appears in the open list without a reload, and the chooser's choice must not open
    // WeChat now that she has left.
    await app.sees('待支付');
    expect(await app.page.getByRole('dialog', { name: '微信支付' }).count()).toBe(0);
    await buyAtOnce('101');
    // The same once more pays the order that waits.
    await app.tap('button', '继续支付');
    await new PaymentApps(app).choose('微信支付');
    await new PaymentApps(app).finish('pay');
    await app.arrivesAt('MallPaymentSuccess');
    // Two taps, a departure and a second checkout still come to one order.
    expect(await app.variablesOf('CreateMallOrder')).toHaveLength(1);
  },
);

journey(
  'an activity gives its coupons once, and each collection asks in its own way',
  async (app) => {
    await app.startAs('member', { mallActivity: true });
    await app.tap('tab', '商城');
    // The same banner is tapped twice; the second tap must say that she has the coupons already.
    for (const toast of ['领券成功', '你已经领取过了']) {
      await app.shown('banner').nth(1).tap();
      await app.sees(toast);
    }

    await app.tap('button', '人气榜单');
    await app.arrivesAt('MallCollection');
    // Reading to the end loads two pages for each collection, which the requests below confirm:
    // pages 1 and 2 for 41, then for 49.
    expect(await new Grid(app).readToEnd()).toHaveLength(20);
    await app.openRoute('MallCollection', { column: 'MallSalesCollection', id: '49' });
    await app.sees('6.0折');
    expect(await new Grid(app).readToEnd()).toHaveLength(25);
    // The second collection is asked for without a sort of its own, while the first names
    // display_order.
    expect(await app.variablesOf('browse_collection')).toMatchObject([
      { id: '41', filters: { page: 1, sort: 'display_order', filter_terms: [] } },
      { id: '41', filters: { page: 2 } },
      { id: '49', filters: { page: 1, sort: null } },
      { id: '49', filters: { page: 2 } },
    ]);
  },
);

journey('a pull that nothing answers leaves the mall as it was', async (app) => {
  await app.startAs('member');
  await app.tap('tab', '商城');
  await app.sees('超低折扣');
  await app.comesToRest();
  const asked = async () => (await app.variablesOf('product_hybrid')).length;
  const before = await asked();
  // A thousand failures outlast any number of retries within this journey.
  await app.steer('next', { path: '/api/query', status: 500, times: 1000 });
  // One finger goes down 400 pixels from near the top, which pulls the list to refresh.
  await (await Fingers.on(app.page)).drag([
    [180, 200],
    [180, 600],
  ]);
  // By the fourth round the list counts as failing.
  await app.until(async () => (await asked()) >= before + 4);
  // The content loaded before the pull must stay, and no error may take its place.
  await app.sees('超低折扣');
});
