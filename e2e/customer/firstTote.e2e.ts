/*
 * Follows new customers from the style questions through the wait for a first tote to the cart or
 * to the plans. Most journeys begin with start, which takes over the page's clock, holds the tote
 * back and returns the steps for answering. They answer page by page, let a save or a question
 * fail on the way, and release the tote with fillTote once the app is seen to ask again. At the
 * end they compare the saved profile and the requests with the answers given. The journey that
 * pays for a plan works without start, as its tote is there from the outset.
 */
import type { SeedFlags } from '@/service/types';
import type { App } from '../support/App';
import { CartScreen } from '../support/CartScreen';
import { DETAILS, FirstToteSteps } from '../support/FirstToteSteps';
import { Grid } from '../support/Grid';
import { holdNext } from '../support/holdNext';
import { journeys } from '../support/journeys';
import { PaymentApps } from '../support/PaymentApps';

const journey = journeys();

const QUESTIONS = 'subscriber_onboarding_questions';
const SAVE_ANSWERS = 'CreateCustomerOnboardingAttributes';

/**
 * The clock has to be installed before the app starts, so that its timers can be moved on with
 * fastForward later. The flags are spread last and so win over holdTote.
 */
async function start(app: App, customer: SeedFlags['customer'], flags: SeedFlags) {
  await app.page.clock.install();
  // Its guides have yet to come.
  await app.startAs(customer, { holdTote: true, ...flags }, { guide: {} });
  return new FirstToteSteps(app);
}

/**
 * Spends itself on the next request for the field; the one after it is answered normally.
 */
const failOnce = (app: App, field: string) => app.steer('next', { field, status: 500 });

/** Lets the next question of a wait fail, and the tote be ready only for one after it. */
async function waitThroughFailure(app: App, field: string) {
  await failOnce(app, field);
  const askedBefore = (await app.variablesOf(field)).length;
  // Needs two more questions than before: with three asked, the fourth fails and only the fifth
  // ends the loop. That proves the app goes on asking, and only then is the tote filled.
  await app.until(async () => (await app.variablesOf(field)).length > askedBefore + 1);
  await app.steer('do', { action: 'fillTote' });
}

/** The guide of a first tote, which has a page less. */
async function passCartGuide(app: App) {
  for (const button of ['继续', '继续', '知道了']) await app.tap('button', button);
}

journey('a new member answers ten questions and finds her cart filled', async (app) => {
  // On a screen this low the last field doesn't fit, which the scrolling check below depends on.
  await app.page.setViewportSize({ width: 375, height: 667 });
  const steps = await start(app, 'registered', { entry: 'normal_question' });
  await failOnce(app, 'portrait_pages_v2');
  await app.openRoute('CreateMember', { type: 'customView' });
  await app.tap('button', '开启时尚之旅');
  await app.tap('button', '立即开始');
  await steps.shows('先认识一下你');
  // Escape must not lead out of the first page of questions: the next press still finds its
  // button.
  await app.page.keyboard.press('Escape');
  await steps.press('下一步');
  await app.sees('请先填写信息');

  await app.page.getByPlaceholder('请输入你的昵称').fill('满满');
  await steps.acceptWheels('请选择你的生日日期', ...DETAILS.slice(0, 2));
  // The last field lies below what she sees.
  await steps.press('下一步');
  // Gives 0 for a button without a box. If both are missing, 0 + 40 < 0 is false and the loop goes
  // on waiting.
  const topOf = async (name: string) =>
    (await app.page.getByRole('button', { name, exact: true }).boundingBox())?.y ?? 0;
  // Done when the field begins more than 40 pixels above the button: at 500 the button has to be
  // below 540.
  await app.until(async () => (await topOf('请选择你的婚育状态')) + 40 < (await topOf('下一步')));
  await steps.acceptWheels(...DETAILS.slice(2));
  // Holds the save back, so that the tap on the city surely falls while it is out.
  const saving = await holdNext(app, 'UpdateStyle');
  await steps.press('下一步');
  await saving.arrived();
  // force skips the checks that would wait for the field to become tappable. The tap must have no
  // effect, so no sheet may be open on the next page.
  await app.page.getByText('深圳市').tap({ force: true });
  saving.release();
  await steps.shows('你的购衣习惯');
  expect(await app.page.getByRole('dialog').count()).toBe(0);
  await steps.answerHabits();
  // The request itself succeeds here, and the refusal is inside the answer, unlike a status of
  // 500.
  const refusal = { [SAVE_ANSWERS]: { success: false, errors: ['系统维护中'] } };
  await app.steer('next', { field: SAVE_ANSWERS, data: refusal });
  await steps.press('下一步');
  await app.sees('系统维护中');
  // Now she could also leave.
  await app.page.getByRole('button', { name: '返回按钮' }).waitFor();
  // The same press again, now without a prepared refusal, saves the answers and moves on.
  await steps.next('你希望衣箱带来什么');
  await steps.tick('尝试不同的穿衣风格');
  await steps.next('更改我喜欢的风格');
  await steps.tick('我不确定');
  await steps.next('你的身型');
  await steps.answerAboutClothes();
  await steps.finish();

  await app.shown('tote-cart-wait').waitFor();
  await waitThroughFailure(app, 'me');
  await app.arrivesAt('ShoppingCar');
  expect((await app.saved('toteCart')).toteCart).toHaveProperty('clothing_items.0');
  expect(await app.variablesOf('UpdateShippingAddress')).toMatchObject([
    { shipping: { state: '广东省', city: '深圳市' } },
  ]);
  expect(await app.variablesOf('UpdateCustomerProductFilters')).toEqual([
    { input: { filters: { onboarding_clothing_categories: ['1007', '1008', '977'] } } },
  ]);
  expect(await app.variablesOf('CreateOnboardingTote')).toEqual([]);
  // The categories were sent as a list above; the profile keeps the same three in one string with
  // commas.
  expect(await steps.profile()).toMatchObject({
    ob_status: 1,
    ob_city: '深圳市',
    ob_height: 160,
    ob_top_size: 'Small',
    ob_nowear_category: '1007,1008,977',
    ob_earhole: '有耳洞',
  });
  await app.tap('button', '返回按钮');
  await app.arrivesAt('Totes');
  // At her first visit she had her clothes to look at.
  await app.openRoute('ShoppingCar');
  await passCartGuide(app);
});

journey('the questions that she has answered open the wait, and then her cart', async (app) => {
  await start(app, 'member', { entry: 'normal_question', tote: 'none', pastTotes: 0 });
  // Sent with the page's cookies and so as hers, but without the app, which still has to learn
  // that her answers are in.
  const query = 'mutation { QueueProductSizer(input: {}) { errors } }';
  await app.page.request.post('/api/query', { data: { query } });
  await app.tap('button', '立即开启');
  await app.shown('tote-cart-wait').waitFor();
  // The way home is offered after a long wait; thirty seconds pass on the page's clock without
  // being spent.
  await app.page.clock.fastForward(30_000);
  await app.tap('button', '返回首页');

  await app.steer('do', { action: 'fillTote' });
  await app.tap('tab', '衣箱');
  await app.sees('去下单');
});

journey('a customer without a plan gets a first tote to change and order', async (app) => {
  const steps = await start(app, 'registered', {});
  await failOnce(app, QUESTIONS);
  await app.openRoute('Onboarding');
  await steps.answerHabits();
  await steps.next('你希望衣箱带来什么');
  await steps.tick('尝试不同的穿衣风格');
  await steps.next('上班时你会怎么穿');
  await steps.tick('look_120', 'look_107');
  await steps.next('周末时你会怎么穿');
  // This page is left without a choice, which the profile must keep as an empty ob_style_2.
  await steps.next('约会时你会怎么穿');
  await steps.next('你的身型');
  await steps.answerAboutClothes();
  await steps.next('再多了解你一点');
  await steps.choose('25-30岁');
  await steps.acceptWheels(...DETAILS);
  await steps.finish();

  await app.arrivesAt('CustomizedTote');
  // The tote arrives while another screen lies over the wait.
  await app.openRoute('FavoriteStyle');
  await waitThroughFailure(app, 'latest_rental_tote');
  await app.page.waitForResponse(async (answer) =>
    (await answer.text()).includes('stock_locked_at'),
  );
  // The wait beneath has turned into the tote by itself, so going back finds OnboardingTote and
  // not CustomizedTote.
  await app.goBackTo('OnboardingTote');
  await app.page.getByText(/^库存锁定 \d\d:\d\d$/).waitFor();
  expect(await app.variablesOf('QueueProductSizer')).toEqual([]);
  expect(await steps.profile()).toMatchObject({
    ob_style_1: 'look_120,look_107',
    ob_style_2: '',
    ob_age_range: '25-30岁',
    ob_finish_time: expect.any(Number),
  });

  await app.tap('button', '更换商品');
  await app.arrivesAt('SwapCollection');
  await app.goBackTo('OnboardingTote');
  await app.page.getByRole('button', { name: '立即下单' }).tap();
  await app.arrivesAt('JoinMember');
  // Only the order counts as a click to join; the visit to the other clothes before it adds none.
  expect(await app.events('member_join_click')).toHaveLength(1);
});

journey('without a plan she swaps a piece, and pays once she orders the tote', async (app) => {
  const cart = new CartScreen(app);
  const apps = new PaymentApps(app);
  await app.startAs('registered');
  // The tote is created without the questions, so the route of the wait leads straight on to it.
  const query = 'mutation { CreateOnboardingTote(input: {}) { errors } }';
  await app.page.request.post('/api/query', { data: { query } });
  await app.openRoute('CustomizedTote');
  await app.arrivesAt('OnboardingTote');
  await app.tap('button', '更换商品');
  await app.tap('button', '同城的她');
  const grid = new Grid(app);
  await grid.cards.first().waitFor();
  const [wanted = ''] = await grid.titles();
  await app.tap('button', wanted);

  await cart.pick('radio', 'M');
  await app.tap('button', '加入M码');
  // No piece can simply be added: she has to name the one that goes out first.
  await app.sees('请选择服饰进行替换');
  // Slots are sold only with a plan.
  expect(await app.page.getByText(/加购/).filter({ visible: true }).count()).toBe(0);
  await app.page.getByRole('checkbox', { disabled: false }).first().tap();
  await app.tap('button', '替换这件');
  await app.sees('M码已在衣箱');

  await app.tap('button', '下单');
  await app.tap('button', '下单衣箱');
  await app.sees('还未开通会员');
  await app.tap('button', '去开通');
  await app.shown('pay-plan').filter({ hasText: '¥499' }).tap();
  await apps.choose('微信支付');
  // Noted before she pays, so that the comparison afterwards shows whether the plans were asked
  // for again.
  const prices = await app.variablesOf('subscription_type');
  await apps.finish('pay');
  await app.arrivesAt('CreateMember');
  // While it is confirmed, the page doesn't turn into the offer of the next month.
  expect(await app.variablesOf('subscription_type')).toEqual(prices);
  expect(await app.routeParams()).toMatchObject({ onboardingTote: true });
  await app.openRoute('ShoppingCar');
  // The piece she swapped in before paying must still be in the cart afterwards.
  await app.page.getByRole('button', { name: `移除${wanted}` }).waitFor();
});

journey(
  'a new member with a first tote confirms her name and her locked birthday',
  async (app) => {
    await start(app, 'member', { entry: 'onboarding_question', birthday: 'changed' });
    await app.openRoute('CreateMember', { type: 'customView', onboardingTote: true });
    await app.tap('button', '开启时尚之旅');
    expect(await app.page.getByRole('button', { name: '1994年5月18日' }).isDisabled()).toBe(true);
    await app.tap('button', '提交');

    await app.sees('衣箱服饰加载中…');
    await app.page.clock.fastForward(30_000);
    await app.sees('返回首页');
    await waitThroughFailure(app, 'me');
    await app.arrivesAt('ShoppingCar');
    expect(await app.routeParams()).toEqual({ goTotes: true });
    // Midnight in UTC is still the afternoon of 17 May in Los Angeles, so a date built from local
    // time would slip by a day. The 18th has to arrive unchanged.
    expect(await app.variablesOf('UpdateStyle')).toEqual([
      { input: { birthday: '1994-05-18T00:00:00.000Z' } },
    ]);
    expect(await app.saved('currentCustomer')).toMatchObject({
      displayCartEntry: true,
      subscription: { tote_entry_state: 'cart_guide' },
    });
  },
  { timezoneId: 'America/Los_Angeles' },
);

journey(
  'a member gets out when the questions fail, or when there is nothing to answer',
  async (app) => {
    await start(app, 'member', {});
    // So many failures that no repeated question gets through, which leaves the back button as her
    // way out.
    await app.steer('next', { field: QUESTIONS, status: 500, times: 1000 });
    await app.openRoute('CustomizeTote');
    await app.tap('button', '返回按钮');
    await app.arrivesAt('Home');

    // With no questions to answer, the start button leads to her totes.
    await app.openRoute('ToteFirst');
    await app.tap('button', '立即开始');
    await app.arrivesAt('Totes');
  },
);

journey('a failed save keeps her answers, and a late one skips no step', async (app) => {
  const steps = await start(app, 'registered', {});
  await app.openRoute('Onboarding');
  await steps.answerHabits();
  await failOnce(app, SAVE_ANSWERS);
  await steps.press('下一步');
  await app.comesToRest();
  // After the failed save she is still on the same page with her choice in place, so the next
  // press can send it again.
  expect(await steps.isChosen('很享受')).toBe(true);
  await steps.next('你希望衣箱带来什么');

  await steps.tick('尝试不同的穿衣风格');
  await app.steer('next', { field: SAVE_ANSWERS, delay: 1500 });
  await steps.press('下一步');
  // She goes back while the save is still out. When its answer comes, it must not push her forward
  // from the page she has returned to.
  await app.tapTwice('上一步');
  await app.comesToRest();
  await steps.shows('你的购衣习惯');
  await steps.next('你希望衣箱带来什么');

  // Opened again, the flow shows what she has saved.
  await app.goBackTo('Home');
  await app.openRoute('Onboarding');
  expect(await steps.isChosen('适中')).toBe(true);
});
