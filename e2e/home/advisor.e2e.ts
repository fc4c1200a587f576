/*
 * Plays the two ways a customer gets in touch with her advisor over WeChat: ask goes through the
 * help screen and invite through leaving the plans. Either ends in a message being sent or in an
 * offer to add the advisor by hand, which addsHerself follows to its screen. startWithWeChat has
 * to come first in a journey, and failures are set up just before the step that should meet them.
 */
import type { App } from '../support/App';
import { journeys } from '../support/journeys';

const journey = journeys();

const SETTINGS = 'wechat_subscribe_message_config';
const CONSENT = 'PushWechatSubscribeMessage';
const SENT = '给你发送了一条微信消息，请';
const ADD_YOURSELF = '主动添加时尚顾问';

async function startWithWeChat(app: App, customer: 'member' | 'visitor') {
  await app.startAs(customer);
  // The texts checked later contain the advisor's name, so the journeys wait until the copy that
  // carries it has been stored.
  await app.page.waitForFunction(() => localStorage.copyWritingStore?.includes('advisor_name'));
  await app.page.evaluate(() => window.standIns.setSwitch('weChatInstalled', true));
}

async function ask(app: App) {
  await app.openRoute('Helper');
  await app.tap('button', '联系专属顾问');
}

/** She looks at the plans and leaves without one. */
async function invite(app: App) {
  await app.page.evaluate(async () => {
    (await window.workbench()).stores.copyWritingStore.open_wechat_subscribe = true;
  });
  await app.openRoute('JoinMember');
  await app.arrivesAt('JoinMember');
  await app.comesToRest();
  await app.goBackTo('Home');
}

const declineNext = (app: App) =>
  app.page.evaluate(() =>
    window.standIns.answerNext('weChat', 'subscribeMessage', { action: 'cancel' }),
  );

async function addsHerself(app: App, channel: string) {
  // Tapped twice to show that a hasty second tap does no harm.
  await app.tapTwice(ADD_YOURSELF);
  await app.arrivesAt('WechatAdvisor');
  expect(await app.routeParams()).toMatchObject({ channel });
  await app.openRoute('Home');
  await app.arrivesAt('Home');
}

journey('her consent is reported, and the note closes itself but no other modal', async (app) => {
  // The clock has to be replaced before the app starts, or timers set by the app would run on real
  // time and fastForward would not move them.
  await app.page.clock.install();
  await startWithWeChat(app, 'member');
  await ask(app);
  await app.sees('添加你的专属顾问【安然】');
  await app.until(async () => (await app.variablesOf(CONSENT)).length);
  expect(await app.variablesOf(CONSENT)).toEqual([
    { messageInfo: { openid: 'browser-openid', scene: 1001, channel: 'faq_page' } },
  ]);
  await app.page.clock.fastForward(10_000);
  await app.page.getByText(SENT).waitFor({ state: 'detached' });

  await ask(app);
  await app.sees(SENT);
  await app.page.evaluate(async () => (await window.workbench()).showAlert({ message: '删除吗' }));
  await app.page.getByText(SENT).waitFor({ state: 'detached' });
  // The alert has taken the place of the second note. After the time in which a note closes
  // itself, the alert's button must still be there to tap.
  await app.page.clock.fastForward(10_000);
  await app.tap('button', '取消');
});

journey('whatever goes wrong, she can add the advisor herself', async (app) => {
  await startWithWeChat(app, 'visitor');
  const mishaps = [
    () => declineNext(app),
    () => app.page.evaluate(() => window.standIns.failNext('weChat', 'subscribeMessage')),
    () => app.steer('next', { field: SETTINGS, status: 500 }),
    () => app.steer('next', { field: SETTINGS, data: { [SETTINGS]: null } }),
    () => app.steer('next', { field: CONSENT, status: 500 }),
    () => app.steer('next', { field: CONSENT, data: { [CONSENT]: { success: false } } }),
  ];
  for (const arrange of mishaps) {
    await arrange();
    await ask(app);
    await app.sees('很抱歉，无法给你发送微信消息，你可以选择主动去添加时尚顾问【小禾】微信');
    await addsHerself(app, 'faq_page');
  }
  // Six mishaps, but two requests: declining, a failing WeChat and the two bad answers for the
  // settings all stop before consent is reported.
  expect(await app.variablesOf(CONSENT)).toHaveLength(2);
});

journey('the invitation outlasts failed settings, and gives way to each outcome', async (app) => {
  await startWithWeChat(app, 'visitor');
  await app.steer('next', { field: SETTINGS, status: 500 });
  await invite(app);
  // The wait starts before the tap so that a quick response is not missed. The invitation must
  // still be open afterwards for the next tap.
  const failure = app.page.waitForResponse((response) => response.status() === 500);
  await app.tap('button', '添加时尚顾问');
  await failure;

  await declineNext(app);
  await app.tap('button', '添加时尚顾问');
  await addsHerself(app, 'exit_payment_page');

  await invite(app);
  await app.tapTwice('添加时尚顾问');
  await app.tap('button', '我知道了');
  await app.page.getByText(SENT).waitFor({ state: 'detached' });

  expect(await app.variablesOf(CONSENT)).toMatchObject([
    { messageInfo: { scene: 1002, channel: 'exit_payment_page' } },
  ]);
  expect(await app.events('advisor_button_viewable')).toHaveLength(2);
  // One click met the failed settings, one was declined, and the double tap counts once. The two
  // outcomes below add up to two, so one click ended without any.
  expect(await app.events('advisor_button_click')).toHaveLength(3);
  expect(await app.events('buy_page_popup_tips_fail')).toHaveLength(1);
  expect(await app.events('buy_page_popup_tips_success')).toHaveLength(1);
});
