/*
 * Plays whole visits to the Totes tab through a browser page and checks what the app shows and
 * asks for. A journey usually signs in with seed flags, steers the service's state, opens the tab,
 * then taps and waits. Proof comes from visible text, the route and its params, the recorded
 * request variables and the app's own stores. Steering done after the tab is open is mostly
 * followed by `pullTotes`, which makes the app read the new state.
 */
import type { SeedFlags } from '@/service/types';
import type { App } from '../support/App';
import { journeys } from '../support/journeys';
import { pullTotes } from '../support/pullTotes';

const journey = journeys();

async function openTab(app: App) {
  await app.tap('tab', '衣箱');
  await app.arrivesAt('Totes');
  await app.comesToRest();
}

/**
 * The actions run one by one between signing in and opening the tab, so the tab opens on the
 * steered state.
 */
async function startOnTab(app: App, flags: SeedFlags = {}, ...actions: object[]) {
  await app.startAs('member', flags);
  for (const action of actions) await app.steer('do', action);
  await openTab(app);
}

/**
 * Counts the recorded requests for a field. Callers compare two counts or wait for a number.
 */
const asked = async (app: App, field: string) => (await app.variablesOf(field)).length;

/**
 * The browser clamps `scrollTop`, so this reaches the end of the rows drawn so far. A list that
 * grows needs it again, which is why callers repeat it inside `until`.
 */
const scrollToEnd = (app: App, testId: string) =>
  app.shown(testId).evaluate((list) => {
    list.scrollTop = list.scrollHeight;
  });

journey(
  'she follows a shipped tote, confirms it, and may return it after 48 hours',
  async (app) => {
    await startOnTab(app, { tote: 'shipped' }, { action: 'setTotesLeft', count: 1 });
    await app.tap('button', '查看物流');
    await app.sees('快递单号: SF1348260003007');
    await app.sees('快件到达【华南转运中心】');
    await app.goBackTo('Totes');

    await app.tap('button', '衣箱进度');
    await app.tap('button', '确认签收');
    await app.tap('button', '确定');
    await app.sees('衣箱已签收');
    expect(await app.variablesOf('MarkToteDelivered')).toEqual([{ input: { tote_id: 3007 } }]);
    // The reload has left the tracker open.
    await app.sees('已发货');

    // She signed for the tote a moment ago, so this first attempt meets the 48-hour message and
    // goes no further.
    await app.tap('button', '还衣箱');
    await app.page
      .getByText(/^衣箱签收还未超过48小时\s\d+月\d+日\d\d点\d+分后即可预约归还$/)
      .waitFor();
    await app.tap('button', '取消');

    // 49 hours is just past the 48-hour limit, so the same button now leads on to the return.
    await app.steer('do', { action: 'deliverTote', hoursAgo: 49 });
    await pullTotes(app);
    await app.tap('button', '还衣箱');
    await app.page.getByText(/^你的会员有效期还有\d+天，当前剩余1个衣箱/).waitFor();
    await app.tap('button', '确定');
    await app.arrivesAt('RateTote');
    expect(await app.routeParams()).toMatchObject({ toteId: 3007 });
    // The button was tapped twice but one event is expected: the attempt that was turned away must
    // not count.
    expect(await app.events('enter_returnTote')).toHaveLength(1);
  },
);

journey('with two totes in hand, the free items wait for the older one', async (app) => {
  await startOnTab(app, { newerTote: 'delivered', freeItems: 'selection' });
  await app.sees('查看自在选帮助');
  // Tote 3007 is the older one and still unreturned, so the free items' button leads to rating it,
  // not to returning 3008.
  await app.tap('button', '还raz');
  await app.arrivesAt('RateTote');
  expect(await app.routeParams()).toMatchObject({ toteId: 3007 });
  await app.goBackTo('Totes');

  // Once the return of 3007 is booked, the same button opens the return of 3008, for its free
  // items alone.
  await app.steer('do', { action: 'bookToteReturn', toteId: 3007 });
  await pullTotes(app);
  await app.sees('预约归还衣箱信息');
  await app.tap('button', '还raz');
  await app.arrivesAt('ToteReturn');
  expect(await app.routeParams()).toMatchObject({
    toteId: 3008,
    isOnlyReturnToteFreeProduct: true,
  });
});

journey('out of totes, she is asked once why she does not renew', async (app) => {
  await startOnTab(app, {}, { action: 'setTotesLeft', count: 0 });
  await app.tap('button', '还衣箱');
  await app.tap('button', '暂不续费');
  // The question is a web page in an iframe, so its buttons are out of reach of a plain page
  // locator.
  await app.page.frameLocator('iframe').getByRole('button', { name: '价格偏高' }).click();
  await app.arrivesAt('RateTote');
  await app.goBackTo('Totes');

  // The same two taps now lead straight to rating, with no answer given in the frame.
  await app.tap('button', '还衣箱');
  await app.tap('button', '暂不续费');
  await app.arrivesAt('RateTote');
});

journey(
  'a pull ends and she keeps her totes when a section fails, or the service knows nobody',
  async (app) => {
    await startOnTab(app);
    await app.steer('next', { field: 'totes', status: 500, times: 2 });
    await pullTotes(app);
    for (const tote of ['tote-3007', 'past-tote-3006']) await app.shown(tote).waitFor();

    // An answer without a customer must not empty the tab: the signed tote is still there after
    // two pulls.
    await app.steer('next', { field: 'me', data: { me: null } });
    await pullTotes(app);
    await pullTotes(app);
    await app.sees('衣箱已签收');
  },
);

journey('a push about a changed pickup opens that return once', async (app) => {
  await startOnTab(app, { tote: 'returnBooked' });
  // Leaving the tab first makes sure that the push, not the open tab, brings her to the return.
  await app.tap('tab', '首页');
  // The last step of starting the push service.
  await app.until(async () =>
    (await app.sdkCalls()).some(({ method }) => method === 'initCrashHandler'),
  );
  // `route_params` travels as JSON text, and its `tote_id` must arrive as the route's `toteId`.
  await app.page.evaluate(() =>
    window.standIns.emit('push', 'notification', {
      notificationEventType: 'notificationOpened',
      extras: {
        event: 'notify_scheduled_pickup_order_change',
        route_name: 'Totes',
        route_params: '{"tote_id":3007}',
      },
    }),
  );
  await app.arrivesAt('ToteReturnDetail');
  expect(await app.routeParams()).toMatchObject({
    toteId: 3007,
    scheduledReturnType: 'tote_scheduled_return',
  });

  // Going back and loading again must not reopen the detail, so the route has to stay on Totes.
  await app.goBackTo('Totes');
  await pullTotes(app);
  expect(await app.page.evaluate(() => window.currentRoute())).toBe('Totes');
});

journey("signing out during a load leaves a visitor's tab", async (app) => {
  await app.startAs('member', { toteQuiz: 'float' });
  // The two-second delays keep the totes loading while she is signed out below.
  await app.steer('next', { field: 'totes', delay: 2000, times: 4 });
  await app.tap('tab', '衣箱');
  await app.shown('float-banner').waitFor();
  await app.page.evaluate(async () => (await window.workbench()).forgetCustomer({ isIdle: true }));
  await app.comesToRest();

  await app.sees('加入会员');
  // `count()` reads at once and does not retry, so the wait for the visitor's button has to come
  // first.
  expect(await app.shown('float-banner').count()).toBe(0);
  const totes = app.page.evaluate(
    async () => (await window.workbench()).stores.totesStore.current_totes,
  );
  expect(await totes).toBeNull();
});

journey(
  "a visitor's guide turns its page after the clip, and joining asks her to sign in",
  async (app) => {
    await app.startAs('visitor');
    await app.tap('tab', '衣箱');
    // Nothing was tapped, so page 2 of 4 can only show if the guide turned by itself.
    await app.page.getByRole('img', { name: '第2页，共4页' }).waitFor();
    await app.tap('button', '加入会员');
    await app.until(() =>
      app.page.evaluate(
        async () => (await window.workbench()).stores.currentCustomerStore.loginModalVisible,
      ),
    );
  },
);

journey('the questionnaire pops up until she has closed it once', async (app) => {
  await startOnTab(app, { toteQuiz: 'pop' });
  await app.tap('button', '关闭');
  // Waits for the second request for `float_hover`, so that the missing dialog is judged after the
  // fresh answer.
  await app.until(async () => (await asked(app, 'float_hover')) === 2);
  await app.comesToRest();
  expect(await app.variablesOf('MarkFloatHover')).toEqual([{ input: { id: '1' } }]);
  expect(await app.page.locator('[aria-modal]').count()).toBe(0);
});

journey("the server's popup shows when the tab comes to the front", async (app) => {
  await startOnTab(app);
  // The popup is added while another tab is in front, so it is coming back to Totes that has to
  // show it.
  await app.tap('tab', '选衣');
  await app.page.evaluate(async () => {
    const popup = {
      id: '41',
      image: `${location.origin}/pictures/popups/new_season.svg`,
      routes: ['Totes'],
    };
    (await window.workbench()).stores.popupsStore.updatePopups([popup as never]);
  });
  await app.tap('tab', '衣箱');
  await app.page.getByRole('button', { name: 'popup_41' }).waitFor();
});

journey('she looks back: a return parcel, then twelve totes page by page', async (app) => {
  await startOnTab(app, { tote: 'none', pastTotes: 12 });
  await app.sees('衣箱商品待评价');
  await app.tap('button', '查看返程物流');
  await app.sees('快件到达【东莞松山湖营业点】');
  await app.goBackTo('Totes');

  await app.tap('button', '查看全部历史衣箱');
  // A count of 0 is falsy and repeats the step. Each loaded page lengthens the list, so it scrolls
  // anew every time.
  await app.until(async () => {
    await scrollToEnd(app, 'past-totes');
    return app.shown('all-loaded').count();
  });
  // The page size of 5 picks the history's requests out of the others for `totes`. Twelve totes
  // make 5 + 5 + 2, hence three pages and no fourth request.
  const pages = (await app.variablesOf('totes')).filter(({ per_page }) => per_page === 5);
  expect(pages.map(({ page }) => page)).toEqual([1, 2, 3]);
});

journey('her purchases come at once, and each opens its order', async (app) => {
  await startOnTab(app, { purchases: 25 });
  await app.tap('button', '我的订单');
  // The end stands there before the rows above it are drawn.
  await app.until(async () => {
    await scrollToEnd(app, 'purchased-orders');
    return (await app.shown('purchased-order').count()) === 25;
  });
  await app.shown('all-loaded').waitFor();
  await app.shown('purchased-order').last().getByRole('button').tap();
  await app.arrivesAt('ToteBuyClothesDetails');
  expect(await app.routeParams()).toMatchObject({ order: { id: '5224' } });
});

journey('the photo reward shows once a day, and two minutes away reload the tab', async (app) => {
  const { page } = app;
  const reward = page.getByRole('button', { name: 'popup_' });
  const start = Date.now();
  // Fixes what the page reads as the current time, in seconds after `start`, while its timers go
  // on running.
  const setClock = (seconds: number) => page.clock.setFixedTime(start + seconds * 1000);
  await startOnTab(app, { photoReward: true, firstMonth: true });
  await app.tap('button', '关闭');

  // Leaves the app at `leftAt` and returns `seconds` later. More requests for `tote_state_tips`
  // than before mean that the tab was reloaded, so the page must come to rest before the second
  // count.
  async function reloadsAfter(leftAt: number, seconds: number) {
    const before = await asked(app, 'tote_state_tips');
    await setClock(leftAt);
    await page.evaluate(() => window.standIns.leaveApp());
    await setClock(leftAt + seconds);
    await page.evaluate(() => window.standIns.returnToApp());
    await app.comesToRest();
    return (await asked(app, 'tote_state_tips')) > before;
  }
  // 119 and 121 seconds lie on either side of the two-minute limit. The second absence starts at
  // 2000, after the first ended at 1119, so the clock never runs backwards.
  expect(await reloadsAfter(1000, 119)).toBe(false);
  expect(await reloadsAfter(2000, 121)).toBe(true);

  await app.tap('tab', '首页');
  await openTab(app);
  expect(await reward.count()).toBe(0);

  // 25 hours after the start is past a full day, so the reward may show again.
  await setClock(25 * 3600);
  await app.tap('tab', '首页');
  await openTab(app);
  await reward.tap();
  await app.arrivesAt('WebPage');
});
