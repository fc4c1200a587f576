/*
 * Walks one customer through her whole time with the app, from a first start as a visitor to the
 * moment another customer signs in on the same device. The steps share a single app and a single
 * seeded service, and each begins on the screen and with the data that the one before it left, so
 * they can neither be reordered nor run alone. Between them, stands() compares the home and
 * account tabs with the totals that should follow from what she has done so far. The journey at
 * the bottom runs the list in order and names the step in which it broke.
 */
import { startState } from '@/service/startState';
import type { App } from './support/App';
import { CartScreen } from './support/CartScreen';
import { DETAILS, FirstToteSteps } from './support/FirstToteSteps';
import { fillInAddress } from './support/fillInAddress';
import { Grid } from './support/Grid';
import { journeys } from './support/journeys';
import { PaymentApps } from './support/PaymentApps';
import { PersonaPages } from './support/PersonaPages';
import { ProductScreen } from './support/ProductScreen';
import { pickPhotos } from './support/pickPhotos';
import { pickTime } from './support/pickTime';
import { pullTotes } from './support/pullTotes';
import { SignInForm } from './support/SignInForm';

// A whole life has more steps than any other journey.
jest.setTimeout(900_000);

const journey = journeys();

/**
 * The last step searches the device for each of these values, so anything added here must also be
 * gone after she signs out. The addressee is not typed from here; it has to stay the name that the
 * mall checkout shows, or looking for it would prove nothing.
 */
const HERS = { telephone: '13911112222', nickname: '满满', addressee: '周雨桐' };

/** Where she stands, as each tab that tells of it should say. */
interface Standing {
  todo: string;
  totesLeft: number;
  credit: number;
  coupons: number;
}

/**
 * Ends on the account tab, so whatever follows has to choose its own tab first.
 */
async function stands(app: App, { todo, totesLeft, credit, coupons }: Standing) {
  await app.tap('tab', '首页');
  await app.shown('top-card').getByText(todo, { exact: true }).waitFor();
  await app.tap('tab', '我的');
  await app.sees(`剩余${totesLeft}个衣箱`);
  await seesFigures(app, credit, coupons);
}

/**
 * Figure and label are matched as one run of text, as in "20信用账户(元)". Hidden matches are filtered
 * out because waitFor fails when a locator finds more than one element.
 */
async function seesFigures(app: App, credit: number, coupons: number) {
  await app.page.getByText(`${credit}信用账户(元)`).filter({ visible: true }).waitFor();
  await app.page.getByText(`${coupons}优惠券(张)`).filter({ visible: true }).waitFor();
}

async function signIn(app: App, telephone: string) {
  const form = new SignInForm(app);
  await form.agree();
  // The inner call asks for the code and returns it, so the field is filled after the service has
  // issued one. Filling is the last thing done to the form; isGone() then waits for it to close.
  await form.code.fill(await form.askForCode(telephone));
  await form.isGone();
}

/**
 * A name has to read on from "It ended when", as in "It ended when she buys a plan."
 */
const steps: [name: string, walk: (app: App) => Promise<unknown>][] = [
  [
    'she starts the app, tells her taste and signs in',
    async (app) => {
      const pages = new PersonaPages(app);
      await app.start();
      for (const button of ['同意', '开启我的专属衣橱']) await app.tap('button', button);
      await pages.answerUpToSizes();
      await pages.chooseSize('M', '上装');
      await pages.chooseSize('M', '裙装');
      await pages.answerTheRest();
      await pages.press('立即登入');
      await signIn(app, HERS.telephone);
      await app.arrivesAt('Home');
    },
  ],
  [
    'she buys a plan',
    async (app) => {
      const apps = new PaymentApps(app);
      await app.tap('tab', '衣箱');
      await app.tap('button', '加入会员');
      await app.shown('pay-plan').filter({ hasText: '¥499' }).tap();
      await apps.choose('微信支付');
      // finish() returns the sum that was asked for in the payment app, which must be the ¥499 of
      // the plan tapped above.
      expect(await apps.finish('pay')).toBe(499);
      await app.page.getByText('寄出或 7天后开始计算').waitFor();
    },
  ],
  [
    'she answers the questions before her first tote',
    async (app) => {
      const questions = new FirstToteSteps(app);
      for (const button of ['开启时尚之旅', '立即开始']) await app.tap('button', button);
      await questions.shows('先认识一下你');
      await app.page.getByPlaceholder('请输入你的昵称').fill(HERS.nickname);
      await questions.acceptWheels('请选择你的生日日期', ...DETAILS);
      await questions.next('你的购衣习惯');
      await questions.answerHabits();
      await questions.next('你希望衣箱带来什么');
      await questions.tick('尝试不同的穿衣风格');
      await questions.next('更改我喜欢的风格');
      await questions.next('你的身型');
      await questions.answerAboutClothes('M');
      await questions.finish();
      await app.arrivesAt('ShoppingCar');
    },
  ],
  [
    'she swaps a garment',
    async (app) => {
      await app.tap('button', '去挑选更多服饰');
      await app.tap('button', '象牙色蕾丝喇叭袖连衣裙');
      const product = new ProductScreen(app);
      await product.passGuide();
      await app.tap('button', '加入M码');
      // The garment that gives way is found by its ending, so any single piece whose name ends in
      // 裙 will do.
      await new CartScreen(app).pick('checkbox', /裙$/);
      await app.tap('button', '替换这件');
      // Waits until the swap shows on the product's own button, so that the order is not begun
      // with the old contents.
      await product.settlesOn('M码已在衣箱');
      await app.tap('button', '下单');
    },
  ],
  [
    'she orders the tote',
    async (app) => {
      await app.tap('button', '下单衣箱');
      await app.page.getByText('选择收件地址').tap();
      await fillInAddress(app);
      await app.sees('顺丰标快');
      await app.comesToRest();
      await app.tap('button', '确认下单');
      await app.sees('1个');
      await app.tap('button', '返回衣箱');
      await app.sees('衣箱已下单');
      // What a photo will earn her.
      await app.tap('button', '关闭');
      await stands(app, { todo: '首个衣箱已下单', totesLeft: 1, credit: 0, coupons: 0 });
    },
  ],
  [
    'the courier brings it',
    async (app) => {
      // The service changes here without the app taking part, which is why the totes are pulled
      // before the delivery is looked for.
      await app.steer('do', { action: 'deliverTote', hoursAgo: 49 });
      await app.tap('tab', '衣箱');
      await pullTotes(app);
      await app.sees('衣箱已签收');
      await stands(app, { todo: '开通raz', totesLeft: 1, credit: 0, coupons: 0 });
    },
  ],
  [
    'her first photo earns her credit, and a card a coupon',
    async (app) => {
      await app.tap('tab', '衣箱');
      await app.tap('button', '晒单');
      // Page locators do not reach into frames, so what lies in the embedded page needs
      // frameLocator, here and again after the photo is posted.
      await app.page.frameLocator('iframe').getByText('去晒单').tap();
      await app.shown('post-entry').first().getByText('去晒单').tap();
      await pickPhotos(app, 1);
      for (const button of ['继续', '知道了', '下一步']) await app.tap('button', button);
      await app.page.getByLabel('晒单内容').fill('第一个衣箱，好开心');
      await app.tap('button', '发布晒单赢好礼');
      await app.page.frameLocator('iframe').getByText('已放进你的账户').waitFor();
      await app.tap('button', '返回按钮');
      await app.sees('查看晒单');
      await app.goBackTo('Totes');

      await app.tap('tab', '我的');
      await app.tap('button', '会员卡兑换');
      await app.page.getByRole('textbox').filter({ visible: true }).fill('COUPON150');
      await app.tap('button', '确认兑换');
      await app.sees('立即使用');
      await app.goBackTo('Account');
      // Both figures move in this step: the photo takes the credit from 0 to 20, the card takes
      // the coupons from 0 to 1.
      await stands(app, { todo: '开通raz', totesLeft: 1, credit: 20, coupons: 1 });
    },
  ],
  [
    'she keeps a garment, and her credit pays a part',
    async (app) => {
      const apps = new PaymentApps(app);
      await app.tap('tab', '衣箱');
      await app.page.getByRole('button', { name: '折扣购买' }).first().tap();
      await app.tap('button', '我知道了');
      // The 20 earned with the photo come off this price in full, which is why the credit stands
      // at 0 again below, while the coupon stays.
      await app.sees('-¥20');
      await app.tap('button', '立即支付');
      await apps.choose('微信支付');
      await apps.finish('pay');
      await app.arrivesAt('Totes');
      await stands(app, { todo: '开通raz', totesLeft: 1, credit: 0, coupons: 1 });
    },
  ],
  [
    'she rates the tote and sends it back',
    async (app) => {
      const screen = new CartScreen(app);
      await app.tap('tab', '衣箱');
      await app.tap('button', '还衣箱');
      await app.tap('button', '确定');
      await screen.pick('radio', '5星');
      await app.tap('button', '下一步');
      await app.arrivesAt('SatisfiedProduct');
      await app.tap('button', '确认');
      await app.arrivesAt('ToteReturn');
      await pickTime(app);
      await app.tap('button', '确认提交');
      // She could still earn a reward with her garments.
      await app.page.getByRole('button', { name: '评价衣箱' }).waitFor();
      await app.tap('button', '返回衣箱');
      await app.sees('预约归还衣箱信息');

      // The return is booked first; then the service takes the tote in, and another pull moves it
      // to the history.
      await app.steer('do', { action: 'receiveTote' });
      await pullTotes(app);
      await app.sees('历史衣箱');
      // The credit was 0 before this step, so the 2 were earned by rating the tote and sending it
      // back.
      await stands(app, { todo: '新衣箱等你下单', totesLeft: 1, credit: 2, coupons: 1 });
    },
  ],
  [
    'she buys a dress in the mall',
    async (app) => {
      const apps = new PaymentApps(app);
      const grid = new Grid(app);
      const dress = '砖红收腰大摆连衣裙';
      await app.tap('tab', '商城');
      // The titles are read anew after each stretch of scrolling, until the dress is among them.
      await grid.scrollUntil(async () => (await grid.titles()).includes(dress));
      await grid.cards.and(app.page.getByLabel(dress)).tap();
      await app.tap('button', '加入购物车');
      await app.sees('已在购物车');
      await app.tap('button', '购物车');
      await app.page.getByRole('checkbox', { name: '全选' }).tap();
      await app.tap('button', '结算 (1)');
      await app.tap('button', '不要赠品');
      // The address given for her tote serves the mall as well. Its telephone differs from the one
      // she signs in with.
      await app.sees('周雨桐 13900001111');
      await app.tap('button', '确认支付');
      await apps.choose('微信支付');
      // The full price of the dress: her 2 of credit and her coupon take nothing off, and both are
      // still there in the next step.
      expect(await apps.finish('pay')).toBe(768);
      await app.tap('button', '返回商城');
    },
  ],
  [
    'she starts the app again, and all is as it was',
    async (app) => {
      // A reload drops what the app held in memory, so the same standing afterwards must come from
      // storage or from the service.
      await app.page.reload();
      await stands(app, { todo: '新衣箱等你下单', totesLeft: 1, credit: 2, coupons: 1 });
      await app.signOut();
    },
  ],
  [
    'another customer signs in and finds nothing of her',
    async (app) => {
      await app.tap('button', '已有账号，立即登入');
      await signIn(app, '13933334444');
      await app.tap('button', '跳过');
      await app.tap('tab', '我的');
      // The first three and the last four digits of 13933334444 stay readable.
      await app.sees('139****4444');
      await seesFigures(app, 0, 0);
      await app.tap('tab', '衣箱');
      await app.sees('加入会员');
      // JSON.stringify leaves Chinese characters as they are, so the nickname and the addressee
      // can be searched for as plain text.
      const device = await app.page.evaluate(() => JSON.stringify(localStorage));
      for (const trace of Object.values(HERS)) expect(device).not.toContain(trace);
    },
  ],
];

journey('one life, from the first start to the next customer', async (app) => {
  // Put in place before the first step starts the app, so that the app runs on the replaced timers
  // from its beginning.
  await app.page.clock.install();
  await app.steer('seed', { ...startState, customer: 'visitor' });
  for (const [name, walk] of steps) {
    // The error ends the loop, since later steps build on this one, and keeps the original failure
    // as its cause.
    await walk(app).catch((cause) => {
      throw new Error(`It ended when ${name}.`, { cause });
    });
  }
});
