/*
 * Follows a member through the cards that meet her on the home, from the first tap to the request
 * that answers them. The journeys start with a card seeded by its code, work it by its visible
 * labels and then check what went out as AnswerCustomerCard, so that a second answer fails the
 * check as surely as a missing one. Where a late duplicate could slip past, isGone comes before
 * that check. The last journey differs: it seeds no card and puts one into the running app's store
 * by hand.
 */
import type { App } from '../support/App';
import { CartScreen } from '../support/CartScreen';
import { journeys } from '../support/journeys';

const journey = journeys();

const NOT_WORN = 'first_tote_delivered_at_5day_not_wear';
const TAPE_MEASURE = 'first_tote_delivered_next_tote_not_delivered_style_not_completed';
const OVERDUE = 'return_remind_delivered_more_then_48hour_not_scheduled_pickup';
const UNPAID = 'tote_transaction_needs_payment';
const ADVISOR = 'remind_add_adviser';

/**
 * Reads the list afresh at each call and covers the whole journey so far. A request without
 * variables stays in it as undefined, so it still counts.
 */
const sent = async (app: App) =>
  (await app.variablesOf('AnswerCustomerCard')).map((variables) => variables?.input);

/**
 * One pair ['a', 'b'] becomes [{"id":"a","answers":[{"value":"b"}]}]. The result is compared as a
 * string, so the order of the pairs matters, and so does the order of keys inside a value.
 */
const toJson = (...answers: [id: string, value: unknown][]) =>
  JSON.stringify(answers.map(([id, value]) => ({ id, answers: [{ value }] })));

/**
 * Detached means gone from the page, not merely hidden. The wait for open requests comes second,
 * because the closing of a card may itself send one.
 */
async function isGone(app: App, text: string) {
  await app.page.getByText(text).waitFor({ state: 'detached' });
  await app.allAnswered();
}

journey(
  'she says what was wrong and when to call, and the service gets each answer once',
  async (app) => {
    // Put in later, it begins in 1970, and a sheet that slides in just then never arrives.
    await app.page.clock.install();
    await app.startAs('member', { card: NOT_WORN });
    // The service's own clock would correct the phone's.
    await app.page.route('**/api/**', async (route) => {
      const response = await route.fetch();
      // The date has to stand after the spread, or the service's own header would win. Status and
      // body pass through unchanged.
      await route.fulfill({ response, headers: { ...response.headers(), date: '' } });
    });
    // 14:35 at +08:00 is 12:05 on this phone, which runs in Asia/Kolkata. Slots reckoned in the
    // phone's own zone would therefore miss the expected times by two and a half hours.
    await app.page.clock.setSystemTime('2030-03-14T14:35:00+08:00');
    await app.sees('请问试穿满意吗?');
    // Escape must not dismiss this card, since the next tap needs it open.
    await app.page.keyboard.press('Escape');
    await app.tapTwice('不满意');
    for (const option of ['2件', '季节不合适', '选择接听时间']) await app.tap('button', option);

    // Another day forgets the slot, and without one nothing is confirmed.
    await app.tap('tab', '今天');
    await app.page.getByRole('radio', { name: '10分钟内' }).tap();
    await app.tap('tab', '明天');
    await app.tap('button', '确认');
    await app.page.getByRole('radio', { name: '15:00-16:00' }).tap();
    await app.tap('button', '确认');
    await app.sees('客服专员将在明天15:00-16:00\n联系你，了解具体情况');
    // Even a confirmed slot sends nothing yet: the answers are collected and leave together with
    // the last button.
    expect(await sent(app)).toEqual([]);
    await app.tap('button', '我知道了');
    await isGone(app, '设置成功');

    // Date.parse gives milliseconds, while the answer carries seconds. The slot of tomorrow
    // 15:00-16:00 starts at 07:00 UTC and ends 3600 seconds later.
    const start_time = Date.parse('2030-03-15T15:00:00+08:00') / 1000;
    const answer = toJson(
      ['question_whether_satisfied', '不满意'],
      ['question_unsatisfactory_count', '2件'],
      ['question_unsatisfactory_reason', '季节不合适'],
      ['question_whether_need_unsatisfactory_service', '选择接听时间'],
      [
        'question_unsatisfactory_service_schedule_time',
        { start_time, end_time: start_time + 3600 },
      ],
      ['feedback_service_time', '我知道了'],
    );
    // The double tap on 不满意 must leave a single entry for that question, and the whole card a
    // single request.
    expect(await sent(app)).toEqual([{ card_code: NOT_WORN, answer, tote_id: 3007 }]);
  },
  { timezoneId: 'Asia/Kolkata' },
);

journey('a card that she leaves sends nothing, and is back at the next start', async (app) => {
  await app.startAs('member', { card: TAPE_MEASURE });
  await app.tap('button', '收到');
  await app.sees('去完善');
  await app.openRoute('Coupon');
  await isGone(app, '去完善');
  expect(await sent(app)).toEqual([]);

  // A full page load starts the app anew. The card then asks its first question again, so the 收到
  // from before was not kept as progress.
  await app.page.goto('/');
  await app.tap('button', '收到');
  await app.tap('button', '去完善');
  // Her measures are incomplete, so the size screen asks for them at once.
  await app.arrivesAt('EditSize');
  const routes = await app.page.evaluate(async () => (await window.workbench()).stackedRoutes());
  // The match also fixes the length and order of the stack: StyleAndSize lies beneath EditSize,
  // and nothing else does.
  expect(routes).toMatchObject([{ name: 'StyleAndSize' }, { name: 'EditSize' }]);
  await isGone(app, '谢谢反馈');
  const answer = toJson(
    ['question_whether_received_flexible_rule', '收到'],
    ['feedback_recived_flexible_role', '去完善'],
  );
  expect(await sent(app)).toEqual([{ card_code: TAPE_MEASURE, answer, tote_id: 3007 }]);
});

journey(
  'a return reminder leads past the rating to a booking with the return address',
  async (app) => {
    await app.startAs('member', { card: OVERDUE });
    // The to-do under the card has a button of the same name.
    await app.page.getByRole('dialog', { name: '归还提醒' }).getByLabel('去归还').tap();
    await app.arrivesAt('RateTote');
    await new CartScreen(app).pick('radio', '5星');
    await app.tap('button', '下一步');
    await app.arrivesAt('SatisfiedProduct');
    await app.page.getByRole('checkbox').filter({ visible: true }).first().tap();
    await app.tap('button', '确认');

    await app.tap('tab', '自行寄回');
    await app.page.getByText(/^广东省东莞市松山湖工业北路6号/).waitFor();
    // The answer belongs to the tap on the card. The rating and the booking that follow must not
    // add another.
    expect(await sent(app)).toEqual([
      { card_code: OVERDUE, answer: toJson([OVERDUE, '去归还']), tote_id: 3007 },
    ]);
  },
);

journey('a reminder opens its screen once, though its answer fails', async (app) => {
  await app.startAs('member', { card: UNPAID, tote: 'none' });
  // Only the next answer fails. A retry by the app would show up as a second entry in the list
  // below.
  await app.steer('next', { field: 'AnswerCustomerCard', status: 500 });
  await app.sees('支付提醒');
  await app.tapTwice('去看看');
  await app.arrivesAt('PaymentPending');
  await isGone(app, '支付提醒');
  // No tote was seeded, so the expected input has no tote_id.
  expect(await sent(app)).toEqual([{ card_code: UNPAID, answer: toJson([UNPAID, '去看看']) }]);
  await app.goBackTo('Home');
});

journey('the advisor’s card leaves the home usable, and gives way to the forecast', async (app) => {
  await app.page.clock.install();
  await app.startAs('member', { card: ADVISOR });
  await app.sees('专属时尚顾问安然');
  expect(await app.events('advisor_button_viewable')).toEqual([
    { channel: 'customer_activate_card' },
  ]);

  // The tap goes to the home while the card is still shown, so it would fail if the card covered
  // or blocked what lies behind. The exact match keeps out longer labels that contain the same
  // word.
  await app.page.getByLabel('天气', { exact: true }).first().tap();
  await isGone(app, '专属时尚顾问安然');
  await app.until(async () => (await sent(app)).length);
  // This answer is a bare string turned into JSON, hence the quotes inside the quotes, and not a
  // list of questions as toJson builds it.
  expect(await sent(app)).toEqual([{ card_code: ADVISOR, answer: '"finished"' }]);
  // A closing would have ended by now.
  await app.page.clock.runFor(1000);
  expect(await app.shown('forecast').count()).toBe(1);
});

journey('a tap on the advisor’s card asks for her advisor, once', async (app) => {
  await app.startAs('member', { card: ADVISOR }, { 'standIns.weChatInstalled': 'true' });
  await app.sees('专属时尚顾问安然');
  await app.tapTwice('添加专属时尚顾问');
  await app.sees('给你发送了一条微信消息，请');
  await isGone(app, '随时为你提供贴心会员服务');
  expect(await sent(app)).toHaveLength(1);
  // A list must match in length too, so the double tap may ask for the message only once.
  expect(await app.variablesOf('PushWechatSubscribeMessage')).toMatchObject([
    { messageInfo: { channel: 'customer_activate_card' } },
  ]);
});

journey(
  'a card that waited is asked for anew: she may have done what it reminds her of',
  async (app) => {
    await app.startAs('member');
    await app.openRoute('Account');
    await app.page.evaluate(async () => {
      // The store gets the card while another tab is in front, so it has to wait. The service
      // knows of no card for her, and its answer must win over the stored one.
      const { popupsStore } = (await window.workbench()).stores;
      popupsStore.updateCustomerCard({ card_code: 'remind_add_adviser', tote: null });
    });
    await app.tap('tab', '首页');
    await app.until(async () => (await app.variablesOf('customer_card_v1')).length);
    // Without this wait the count below could be zero merely because the answer had not come yet.
    await app.allAnswered();
    expect(await app.page.getByRole('dialog').count()).toBe(0);
  },
);
