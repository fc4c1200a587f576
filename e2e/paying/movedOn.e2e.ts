/*
 * Plays out what happens when her account changes on the server while a payment screen is still
 * open: a debt gets covered, a garment, tote or code is used from her other phone, or a price
 * rises. These journeys let the screen load, change the server's side through steer or
 * sendElsewhere, and then tap on with what the screen still shows. The order matters, because a
 * change made before the screen has asked would simply be loaded with it. Two journeys differ: one
 * checks which request buys a plan, the other loses the answer to an upgrade.
 */
import { CartScreen } from '../support/CartScreen';
import { journeys } from '../support/journeys';
import { PaymentApps } from '../support/PaymentApps';

const journey = journeys();

journey('a debt that a reward has covered meanwhile takes no money', async (app) => {
  const payment = new PaymentApps(app);
  await app.startAs('member', { inDebt: true });
  await app.openRoute('CreditAccount');
  await app.tap('button', '立即还款');
  await payment.choose('微信支付');
  await payment.finish('refuse');
  // The page has asked again on her return, and stays as it is from then on.
  await app.comesToRest();
  // The debt is 12.5, so this reward brings it to exactly zero while the page still offers to
  // repay it.
  await app.steer('do', { action: 'topUpBalance', amount: 12.5 });
  await app.tap('button', '立即还款');
  await payment.choose('微信支付');
  await app.sees('账户已没有欠款');
  // Being told isn't enough: the refused first try must not be taken up again either.
  expect(await app.variablesOf('RetryPayment')).toEqual([]);
});

journey('the partners come with the plan, not with its automatic renewal', async (app) => {
  const payment = new PaymentApps(app);
  await app.startAs('member');
  await app.openRoute('JoinMember', { ids: ['34'] });
  const renewal = app.page.getByRole('checkbox', { name: '自动续费' });
  await renewal.tap();
  await app.page.getByRole('button', { name: /\| 立即开通$/ }).tap();
  await payment.choose('微信支付');
  await payment.finish('pay');
  await app.allAnswered();
  // The one-element list also fixes the number of requests, so a second purchase would fail here.
  expect(await app.inputsOf('ExtendSubscription')).toMatchObject([
    { has_extend_member_redivurav: true },
  ]);
  expect(await app.variablesOf('EnableCustomerContract')).toEqual([]);
});

journey('an upgrade whose answer got lost is done', async (app) => {
  await app.startAs('member');
  await app.openRoute('TransferMember');
  // The server carries out the upgrade but its answer doesn't arrive, so the page has to learn of
  // the success in another way than by sending the request again.
  await app.steer('next', { field: 'SubscriptionMigration', lost: true });
  await app.tap('button', '立即升级');
  await app.sees('升级成功');
  expect(await app.variablesOf('SubscriptionMigration')).toHaveLength(1);
});

journey('a garment that she has bought on her other phone leaves her the other', async (app) => {
  const payment = new PaymentApps(app);
  await app.startAs('member', { credit: 0 });
  await app.tap('tab', '衣箱');
  await app.shown('tote-3007').getByRole('button', { name: '折扣购买' }).nth(1).tap();
  await app.tap('button', '我知道了');
  await app.page.getByRole('checkbox').filter({ visible: true }).nth(1).tap();
  await app.sees('¥1172');
  await app.comesToRest();
  // The last preview counts, as the ones before it were asked with another choice of garments.
  // That is why the page comes to rest first.
  const chosen = (await app.variablesOf('multi_tote_transaction_preview')).at(-1);
  // The variable may hold one id or a list, and flat() evens that out: ['a', 'b'] becomes [['a',
  // 'b']], then ['a', 'b'], and slice leaves ['a'] for the other phone to buy.
  const tote_product_ids = [chosen?.tote_product_ids].flat().slice(0, 1);
  await app.sendElsewhere('CreateMultiToteTransaction', { tote_product_ids });
  await app.steer('do', { action: 'payOrder' });

  await app.tap('button', '立即支付');
  await payment.choose('微信支付');
  await app.sees('雾蓝真丝衬衣已购买');
  await app.tap('button', '立即支付');
  await payment.choose('微信支付');
  // The sum for both was ¥1172. With the first garment gone, the second tap charges for the
  // remaining one alone.
  expect(await payment.finish('pay')).toBe(691);
  await app.arrivesAt('Totes');
});

journey('a tote that she has ordered on her other phone leads to her totes', async (app) => {
  const cart = new CartScreen(app);
  await app.startAs('member', { cart: 'full' });
  await cart.open();
  await cart.order();
  await app.comesToRest();
  const order = (await app.variablesOf('preview_tote_premium_service_fee_v1')).at(-1);
  // The variables of the last fee preview serve as the input of the checkout, so the other phone
  // orders just what this screen is about to order.
  await app.sendElsewhere('ToteCartCheckoutV2', { ...order });
  await app.tap('button', '确认下单');
  await app.sees('衣箱已下单');
  await app.arrivesAt('Totes');
});

journey('a price that has risen under the chooser is confirmed, charged and shown', async (app) => {
  const payment = new PaymentApps(app);
  await app.startAs('member', { contract: 'inApp' });
  await app.tap('tab', '衣箱');
  await app.shown('tote-3007').getByRole('button', { name: '折扣购买' }).nth(1).tap();
  await app.tap('button', '我知道了');
  await app.tap('button', '立即支付');
  await app.sees('免密支付  ¥421');
  // Taking 60 from her balance lifts what is left to pay from 421 to 481, while the open chooser
  // still says ¥421.
  await app.steer('do', { action: 'topUpBalance', amount: -60 });
  await payment.choose('微信支付');
  await app.tap('button', '免密支付  ¥481');
  await app.arrivesAt('Totes');
  await app.tap('button', '查看详情');
  await app.sees('合计 ¥481');
});

journey('a code that she has used on her other phone leaves the price without it', async (app) => {
  const payment = new PaymentApps(app);
  const plan = { subscription_type_id: '2', promo_code: 'QUARTER100' };
  await app.startAs('member', { credit: 0 });
  await app.openRoute('JoinMember', { ids: [2] });
  // ¥1299 is the price with the code, 1399 - 100. Waiting for it makes sure that the page counts
  // the code before the other phone uses it up.
  await app.shown('pay-plan').filter({ hasText: '¥1299' }).waitFor();
  await app.comesToRest();
  await app.sendElsewhere('ExtendSubscription', { ...plan, payment_method_id: -1 });
  await app.steer('do', { action: 'payOrder' });
  await app.shown('pay-plan').tap();
  await payment.choose('微信支付');
  await app.sees('该优惠券不可用');
  expect(await app.events('pay_member_error')).toMatchObject([{ error: '该优惠券不可用' }]);
  // The filter waits until the button has been priced anew, so the second try can't start from the
  // old ¥1299.
  await app.shown('pay-plan').filter({ hasText: '¥1399' }).tap();
  await payment.choose('微信支付');
  expect(await payment.finish('pay')).toBe(1399);
});
