/*
 * Takes a customer through her own pages: profile, wallet, codes, pause, deletion, feedback, help
 * and benefits. The journeys act by taps and use steer to make a chosen answer fail, come late or
 * get lost, or to change something behind the app's back. They then check the screen, the saved
 * stores and the exact list of requests, which shows whether a double tap or a retry sent too
 * much. A fault set for the next request has to be set just before the step that sends it, or
 * another request may use it up.
 */
import { chinaNow } from '@/platform/clocks';
import type { App } from '../support/App';
import { CartScreen } from '../support/CartScreen';
import { Fingers } from '../support/Fingers';
import { journeys } from '../support/journeys';

const journey = journeys();

/** A row of the profile or a figure of the tab: its name goes on with its value. */
const row = (app: App, name: string | RegExp) =>
  app.page.getByRole('button', { name }).filter({ visible: true });

/**
 * The filter leaves out fields that are in the page but hidden.
 */
const field = (app: App, placeholder: string) =>
  app.page.getByPlaceholder(placeholder).filter({ visible: true });

/**
 * Chooses an entry on a wheel. The slider has to name the entry before 确定 is tapped, since a wheel
 * still turning could give another value. Waiting for the sheet to go keeps it from catching the
 * next tap.
 */
async function pick(app: App, box: string, entry: string) {
  await app.tap('button', box);
  const sheet = app.page.getByRole('dialog');
  await sheet.getByText(entry, { exact: true }).tap();
  await app.page.locator(`[role="slider"][aria-valuetext="${entry}"]`).waitFor();
  await app.tap('button', '确定');
  await sheet.waitFor({ state: 'detached' });
}

journey('she changes her name, her marital status and, once, her birthday', async (app) => {
  await app.startAs('member');
  await app.openProfile();
  await row(app, '我的昵称').tap();
  await field(app, '请输入昵称').fill('米沃官方');
  await app.tap('button', '提交');
  await app.sees('该昵称不可使用，请换一个');
  // The refused name must not reach the saved customer.
  expect(await app.saved('currentCustomer')).toMatchObject({ nickname: '晚晴' });
  await field(app, '请输入昵称').fill('晴天');
  await app.tap('button', '提交');
  await row(app, '我的昵称 晴天').waitFor();

  await row(app, '婚育').tap();
  await pick(app, '婚育', '已婚未育');
  await app.steer('next', { field: 'UpdateStyle', errors: ['服务繁忙'] });
  await app.tap('button', '提交');
  // The refused save has to be answered before she submits again, so that the second tap counts as
  // a new attempt.
  await app.allAnswered();
  await app.tap('button', '提交');
  await row(app, '婚育 已婚未育').waitFor();

  await row(app, '生日').tap();
  await pick(app, '生日', '6月');
  // Corrected in a hurry, without "确定": that takes where the wheel comes to rest, and sends nothing unread.
  const submit = await app.page.getByRole('button', { name: '提交' }).last().boundingBox();
  const fingers = await Fingers.on(app.page);
  await app.tap('button', '生日');
  // The sheet can be closed only once this control is no longer disabled, so the throw waits for
  // that.
  await app.page.locator('[aria-label="收起"]:not([aria-disabled])').waitFor();
  await fingers.throw([187, 780], [187, 480]);
  // Taps by position, 50 and 20 pixels inside the corner of the submit button as measured before
  // the sheet opened. The first tap closes the sheet over it, and the second must not submit a
  // date she hasn't read.
  await fingers.doubleTap([(submit?.x ?? 0) + 50, (submit?.y ?? 0) + 20]);
  await app.sees('1994年12月18日');
  await app.page.getByRole('dialog').waitFor({ state: 'detached' });
  await app.tap('button', '提交');
  await app.sees('1994-12-18');
  await app.arrivesAt('UserProfile');
  // Once saved, the birthday has no row to tap any more.
  await row(app, '生日').waitFor({ state: 'detached' });
  // slice drops the refused save of the marital status. Its repetition and one birthday remain, so
  // the double tap sent nothing.
  expect((await app.variablesOf('UpdateStyle')).slice(1)).toEqual([
    { input: { marital_status: 'married', mom: false } },
    { input: { birthday: '1994-12-18T00:00:00.000Z' } },
  ]);
});

journey('the wallet lists each state, and leads to the plans and to the mall', async (app) => {
  // Counts the visible buttons from zero: use(1) is the second coupon in the list and use(3) the
  // fourth.
  const use = (place: number) => row(app, /^去使用$/).nth(place);
  await app.startAs('member', { fullWallet: true });
  await app.tap('tab', '我的');
  await row(app, '8 优惠券(张)').tap();
  await app.tap('tab', '已使用');
  await app.sees('新人礼券');
  await app.tap('tab', '未使用');

  await use(1).tap();
  await app.arrivesAt('JoinMember');
  expect(await app.routeParams()).toMatchObject({ ids: ['1', '2'], nowCoupon: { code: 'PLAN60' } });
  await app.goBackTo('Coupon');
  await use(3).tap();
  await app.arrivesAt('Mall');
});

journey('a coupon gives her tote cart its slots', async (app) => {
  await app.startAs('member', { fullWallet: true });
  await new CartScreen(app).open();
  await row(app, '立即使用').first().tap();
  await app.sees('使用加衣券');
  const choices = app.page.getByRole('radio').filter({ visible: true });
  await choices.nth(1).tap();
  // count doesn't wait, but the tap on the second choice has already waited for the list.
  expect(await choices.count()).toBe(2);
  await app.tapTwice('确定使用');
  await app.sees('已使用加衣券，增加2个衣位');
  // Two quick taps may use up only one coupon.
  expect(await app.variablesOf('ApplyCouponToToteCart')).toHaveLength(1);
});

journey('she redeems codes, and takes the coupon to the plans', async (app) => {
  const code = field(app, '请输入券码');
  await app.startAs('registered');
  await app.tap('tab', '我的');
  await app.tap('button', '会员卡兑换');
  await code.fill('NOSUCH');
  await app.tap('button', '确认兑换');
  await app.sees('兑换码不存在或已过期，请核对后重新输入');
  await app.tap('button', '返回');
  // Coming back from the refusal leaves the field empty, so the rejected code can't be sent again
  // by mistake.
  expect(await code.inputValue()).toBe('');

  await app.allAnswered();
  await code.fill('NEWONLY');
  await app.tap('button', '确认兑换');
  await app.sees('新人体验卡的名额已用完');

  await app.comesToRest();
  await code.fill('COUPON150');
  await app.steer('next', { field: 'RedeemYouzanCode', errors: ['服务繁忙'] });
  await app.tap('button', '确认兑换');
  await app.sees('服务繁忙');
  await app.tapTwice('确认兑换');
  await app.tap('button', '立即使用');
  await app.arrivesAt('JoinMember');
  expect(await app.routeParams()).toMatchObject({ ids: ['2'], nowCoupon: { code: 'CARD150' } });
  // One request each for NOSUCH and NEWONLY, one for the attempt that failed, and one for the
  // double tap: four in all.
  expect(await app.variablesOf('RedeemYouzanCode')).toHaveLength(4);
  await app.goBackTo('Account');
  await row(app, '1 优惠券(张)').waitFor();
});

journey('a coupon that came without a word of the app counts when she is back', async (app) => {
  await app.startAs('registered');
  await app.tap('tab', '我的');
  await row(app, '0 优惠券(张)').waitFor();
  // The code is redeemed without the app taking part, so its count stays at 0 until her return
  // makes it ask again.
  await app.sendElsewhere('RedeemYouzanCode', { code: 'COUPON150' });
  await app.stayAway(1);
  await row(app, '1 优惠券(张)').waitFor();
});

journey('she hears of a redeemed code without its answer, and after she has left', async (app) => {
  // Sets the fault after the page is open and before the tap, so that it falls on this very
  // redemption.
  const redeem = async (code: string, fault: object) => {
    await app.openRoute('RedeemInput');
    await app.steer('next', { field: 'RedeemYouzanCode', ...fault });
    await field(app, '请输入券码').fill(code);
    await app.tap('button', '确认兑换');
  };
  await app.startAs('registered');
  // The answer never arrives, and yet she has to be told that the code was accepted.
  await redeem('COUPON150', { lost: true });
  await app.sees('优惠券兑换成功');

  await app.goBackTo('Home');
  // She is back on the home screen well within the 1.5 seconds, so the message has to appear away
  // from the page that sent the code.
  await redeem('QUARTERCARD', { delay: 1500 });
  await app.goBackTo('Home');
  await app.sees('兑换季卡会员成功');
});

journey('a pause is applied for, begins and ends', async (app) => {
  // Days are counted in China's time, so the expected dates don't depend on the zone of the
  // machine.
  const today = chinaNow();
  const day = (days: number) => today.add(days, 'day').format('YYYY年MM月DD日');
  // The change is made behind the app, and the reload makes it fetch her state anew.
  const reopenTab = async (action: string) => {
    await app.steer('do', { action });
    await app.page.reload();
    await app.tap('tab', '我的');
  };
  await app.startAs('member');
  await app.openProfile();
  await app.tap('button', '暂停会员服务');
  // The empty form is refused one field at a time, first for the reason and then for the date.
  await app.tap('button', '提交');
  await app.sees('请选择暂停理由');
  await app.page.getByRole('radio', { name: '我要去度假' }).tap();
  await app.tap('button', '提交');
  await app.sees('请选择暂停时间');
  await pick(app, '暂停的时间', day(2));
  // Service resumes the day after the chosen one: with today the 10th, she picks the 12th and
  // reads the 13th.
  await app.sees(`将于${day(3)}上午8点恢复`);
  await app.tap('button', '提交');
  await app.tap('button', '确定');
  await app.sees('剩余3个衣箱 | 已申请暂停');
  expect(await app.variablesOf('HoldSubscription')).toMatchObject([
    { input: { subscription_id: 1001, comment: 'vacation' } },
  ]);

  await reopenTab('beginPause');
  await app.sees('剩余3个衣箱 | 会员已暂停');
  await reopenTab('endPause');
  await app.sees('剩余3个衣箱');
  // A midnight on the way leaves one day less to pause.
  await app.page.getByText(new RegExp(`^会员有效期至(${day(47)}|${day(46)})$`)).waitFor();
});

/**
 * Waits for open answers first, because a late one could write her data back after the check. Then
 * neither her name nor her number may be in the local storage, and no cookie may be left.
 */
async function expectNothingOfHer(app: App) {
  await app.allAnswered();
  expect(await app.page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(
    /晚晴|13800000001/,
  );
  expect(await app.page.context().cookies()).toEqual([]);
}

journey('a profile that a link opened signs her out, with its answer still out', async (app) => {
  await app.startAs('member');
  // Two answers are held for four seconds, so that she signs out while her data is still on the
  // way.
  await app.steer('next', { field: 'me', delay: 4000, times: 2 });
  await app.openRoute('UserProfile');
  await app.sees('个人信息');
  await app.signOut();
  await expectNothingOfHer(app);
});

journey(
  'a deletion is refused, then accepted, with its answer lost after she has left',
  async (app) => {
    const apply = async () => {
      await app.tap('button', '申请注销');
      await app.tap('button', '继续注销');
    };
    await app.startAs('member');
    await app.openProfile();
    await app.tap('button', '注销账号');
    await apply();
    await app.sees('你还有未归还的衣箱');

    // With the tote received, the reason for the refusal is gone and the same steps can succeed.
    await app.steer('do', { action: 'receiveTote' });
    await app.steer('next', { field: 'DestroyMe', delay: 2000, lost: true });
    await apply();
    await app.sees('申请中...');
    // She leaves while the deletion is under way. The app still has to end at the guide, though
    // the answer is lost.
    await app.page.keyboard.press('Escape');
    await app.arrivesAt('Guide');
    await expectNothingOfHer(app);
  },
);

journey('her feedback survives a wrong number and a failure', async (app) => {
  const posts = async () =>
    (await app.requests()).filter(({ endpoint }) => endpoint === '/native/app/feedback');
  const telephone = field(app, '留下你的手机号');
  await app.startAs('member', { telephone: 'prefixed' });
  await app.tap('tab', '我的');
  await app.tap('button', '设置');
  await app.tap('button', '意见反馈');
  expect(await telephone.inputValue()).toBe('13800000001');
  await telephone.fill('12800000001');
  // Without a text nothing may be sent; the list of two posts at the end covers this tap as well.
  await app.tap('button', '提交反馈');
  await field(app, '请留下你宝贵的意见').fill('想要更多大衣');
  await app.tap('button', '提交反馈');
  await app.sees('请输入正确的手机号码');
  await app.tap('button', '确定');

  await telephone.fill('');
  await app.steer('next', { path: '/native/app/feedback', status: 500 });
  await app.tap('button', '提交反馈');
  // The failing post must have gone out before the second tap, or that tap could meet the failure
  // instead.
  await app.until(async () => (await posts()).length);
  await app.tap('button', '提交反馈');
  await app.sees('反馈成功');
  await app.goBackTo('AboutUs');
  const body = { text: '想要更多大衣', customer_id: '1001', telephone: '' };
  // The empty object accepts whatever the failed post held. Only the repeated one is compared, and
  // its empty number is allowed.
  expect(await posts()).toMatchObject([{}, { body }]);
});

journey('the help centre shows a newer document from its next opening', async (app) => {
  const answer = app.page.getByText('第一步：');
  await app.startAs('visitor');
  await app.steer('do', { action: 'raiseFaqVersion' });
  await app.tap('tab', '我的');
  await app.tap('button', '常见问题');
  await app.tap('button', '1. 怎样在米沃衣箱租衣？');
  await answer.waitFor();
  await app.tap('tab', '还衣规则');
  await app.tap('tab', '租衣规则');
  // The newer document is already saved here, while the open page must go on showing the old one.
  await app.until(async () => (await app.saved('faq')).faqVersion === 2);
  // Changing tabs has closed the answer, and the new announcement isn't mixed into the page she is
  // reading.
  expect([await answer.count(), await app.page.getByText('最新公告').count()]).toEqual([0, 0]);

  await app.goBackTo('Account');
  await app.tap('button', '常见问题');
  await app.sees('最新公告');
});

journey('the benefit centre follows her tasks', async (app) => {
  const button = (title: string) =>
    app.shown('benefit').filter({ hasText: title }).getByRole('button');
  await app.startAs('member');
  await app.tap('tab', '我的');
  await app.tap('button', '福利中心');
  // The daily sign-in can't be done here; she is asked to update the app instead.
  await button('每日签到').tap();
  await app.sees('请升级到最新版本的App');
  await button('评价衣箱').tap();
  await app.arrivesAt('ToteUnRated');
  // The task is finished behind the app, so coming back to the page has to be enough to show it as
  // done.
  await app.steer('do', { action: 'finishBenefit', type: 'ToteRating' });
  await app.goBackTo('BenefitCenters');
  await button('评价衣箱').getByText('已完成').waitFor();
});
