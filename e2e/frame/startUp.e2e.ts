/*
 * Starts and restarts the app under good and bad conditions: a failing, slow or empty answer, lost
 * cookies, damaged storage, no network. Most journeys prepare the saved state or the answers,
 * start the app, and then compare what is saved and what was requested. `restart` returns only
 * after the `me` request has finished, so the checks after it see its effect or poll for it. The
 * saved customer and the session cookie are treated as two separate copies, and several journeys
 * take away one of them.
 */
import type { SeedAnswer } from '@/service/types';
import type { App } from '../support/App';
import { earlierVisit } from '../support/earlierVisit';
import { HomeFeed } from '../support/HomeFeed';
import { journeys } from '../support/journeys';
import { SignInForm } from '../support/SignInForm';

const journey = journeys();

/**
 * Reads the copy in storage, not the store in memory, so a change shows only once it has been
 * saved.
 */
const customer = (app: App) => app.saved('currentCustomer');

const asked = async (app: App, field: string) =>
  (await app.requests()).filter(({ fields }) => fields?.includes(field));

/** Reloads, and waits until the app has taken the answer to its `me` request. */
async function restart(app: App) {
  // Listens before the reload, since a quick answer could otherwise be missed. The pattern looks
  // for `me` with a selection after it, and a request without a body counts as empty text.
  const answered = app.page.waitForEvent('requestfinished', (request) =>
    /\bme \{/.test(request.postData() ?? ''),
  );
  await app.page.reload();
  await answered;
  await app.tap('tab', '我的');
}

journey('a member is refreshed at start, and stays signed in while `me` fails', async (app) => {
  await app.startAs('member');
  const member = await customer(app);
  expect(member).toMatchObject({ isValidSubscriber: true, nickname: expect.any(String) });

  // Twenty failures, so that repeated attempts fail as well.
  await app.steer('next', { field: 'me', status: 500, times: 20 });
  await restart(app);
  // The same id and cookie: an error says nothing about the session, so she is kept.
  expect(await customer(app)).toMatchObject({ id: member.id, cookie: member.cookie });
});

journey('the app does not wait for a slow `me`', async (app) => {
  await app.startAs('member');
  // The handler never answers, so every query stays open for the whole journey.
  await app.page.route('/api/query', () => {});
  await app.page.reload();
  await app.tap('tab', '商城');
  await app.arrivesAt('Mall');
});

journey('an answer without a customer signs her out, and leaves her in the tabs', async (app) => {
  await app.startAs('member');
  // This answer succeeds but names nobody. Unlike the status 500 above, it ends the session.
  await app.steer('next', { field: 'me', data: { me: null }, times: 20 });
  await restart(app);

  await app.until(async () => (await customer(app)).id === null);
  expect(await customer(app)).toMatchObject({ cookie: null, isSubscriber: false });
  expect(await app.page.context().cookies()).toEqual([]);
  // `restart` had opened this tab, and signing out must not move her from it.
  await app.arrivesAt('Account');
});

journey('a session that the jar lost is put back from the saved copy', async (app) => {
  await app.startAs('member');
  const { id } = await customer(app);
  // Only the cookies go. The saved customer still holds her `cookie`, from which the session can
  // be restored.
  await app.page.context().clearCookies();
  await restart(app);

  // Orders are asked only after `me` named a customer.
  await app.until(async () => (await asked(app, 'orders')).length === 2);
  expect((await customer(app)).id).toBe(id);
});

journey('a damaged record is asked for anew, and a damaged setting starts afresh', async (app) => {
  await app.startAs('member');
  const { id } = await customer(app);
  const restartWith = async (text: string) => {
    // Written before the reload, because the app reads its storage when it starts.
    await app.page.evaluate((saved) => localStorage.setItem('currentCustomer', saved), text);
    await restart(app);
    await app.until(async () => (await customer(app)).id === id);
  };
  // Cut off in the middle of a key, so it can't be parsed at all.
  await restartWith('{"id": "1001", "nickna');
  // This one parses, but the season setting has no `options`. The clothing list below must still
  // show its products.
  await restartWith(`{"id": "${id}", "season_sort_switch": {"selected_option": "summer"}}`);
  await app.tap('tab', '选衣');
  await app.page.getByTestId('product-card').first().waitFor();
});

journey('a saved customer without any session is signed out unasked', async (app) => {
  await app.start(earlierVisit('registered', '7'));
  await app.leaveIntroduction();
  await app.comesToRest();
  expect((await customer(app)).id).toBeNull();
  // Only the request for her whole record has this field beside `me`.
  expect(await asked(app, 'mall_cart')).toEqual([]);
});

journey('on a phone set up from a backup she accepts the agreement first', async (app) => {
  const { page } = app;
  await app.startAs('member');
  // Cookies travel, what the app has saved doesn't.
  await page.evaluate(() => localStorage.clear());
  await page.reload();
  // The record was cleared, so it may be missing at first, hence the `?.`. The id comes back
  // through the cookie alone.
  await app.until(async () => (await customer(app))?.id);
  await app.comesToRest();
  const vendorsCalls = async () => (await app.sdkCalls()).filter(({ sdk }) => sdk === 'analytics');
  // Being signed in doesn't stand for consent: analytics stays silent until she agrees on this
  // phone.
  expect(await vendorsCalls()).toEqual([]);

  await app.tap('button', '同意');
  await app.until(async () => (await vendorsCalls()).length);
  expect(await app.saved('app')).toMatchObject({ isGuided: true });
});

journey('the first activation is reported and preloads the clothing list, once', async (app) => {
  const installs = async () =>
    (await app.sdkCalls()).filter(({ args }) => args[0] === 'app_install');
  await app.start();
  await app.skipGuide();
  // The clothing tab hasn't been opened yet, so this request is the preload.
  await app.until(async () => (await asked(app, 'product_hybrid')).length);
  expect(await installs()).toHaveLength(1);
  await app.comesToRest();

  // What she sees at once stays in its place when the list itself is answered.
  await app.steer('next', { field: 'product_hybrid', delay: 1500 });
  await app.tap('tab', '选衣');
  // By its title, as labels come and go on its photo.
  const firstCard = () => app.shown('product-card').first().getAttribute('aria-label');
  const preloaded = await firstCard();
  // The second request is the list's own. The card is compared only after its answer has been
  // taken in.
  await app.until(async () => (await asked(app, 'product_hybrid')).length === 2);
  await app.allAnswered();
  await app.comesToRest();
  expect(await firstCard()).toBe(preloaded);

  await app.page.reload();
  await app.leaveIntroduction();
  await app.tap('tab', '我的');
  // The recorded SDK calls begin anew with the page, while the requests are kept across the
  // reload. So none is expected here, and still two below.
  expect(await installs()).toHaveLength(0);
  expect(await asked(app, 'product_hybrid')).toHaveLength(2);
});

journey('whoever signs in on the first run finds each garment once', async (app) => {
  await app.start();
  await app.skipGuide();
  // Lets the first run's preload finish before she signs in, so that products from both sides of
  // the sign-in could meet in the list.
  await app.comesToRest();
  await app.tap('tab', '我的');
  await app.tap('button', '登入/注册');
  await new SignInForm(app).signInAs('registered');
  await app.passPersona();
  await app.tap('tab', '选衣');
  await app.shown('product-card').first().waitFor();
  await app.comesToRest();
  const ids = await app.page.evaluate(async () => {
    const { productsClothingStore } = (await window.workbench()).stores;
    // Entries without a title aren't garments and drop out through the empty array.
    return productsClothingStore.productHybird.flatMap((item) => ('title' in item ? item.id : []));
  });
  // A set drops repeats: ['5', '6', '5'] would be compared with ['5', '6'] and fail.
  expect(ids).toEqual([...new Set(ids)]);
});

journey('the app starts while the service is out of reach', async (app) => {
  // Set before the start, so that even the first requests fail.
  await app.page.route(/\/api\/query|\/hps\//, (route) => route.abort());
  await app.start();
  await app.skipGuide();
  await app.sees('首页');
});

/**
 * Splitting at any run of white space lets the names stand on several lines. A store that saves
 * under a new key needs its name added here to be covered.
 */
const STORAGE_KEYS = `app currentCustomer banners brands occasion collections lookbook newArrival
  recommend hot guide toteCart copyWritingStore searchStore userPersonaStore citiesStore
  salesmanStore recommendServiceStore productsClothingStore daqStore faq`.split(/\s+/);

// One text can't be parsed. The others are valid JSON of the wrong shape: null, an array, and an
// object whose fields hold the wrong types.
for (const text of ['{"id": "7", "isGui', 'null', '[1]', '{"tabbarItems": [null], "filters": 3}']) {
  journey(`the app starts with ${text} under every storage key`, async (app) => {
    await app.start(Object.fromEntries(STORAGE_KEYS.map((key) => [key, text])));
    await app.skipGuide();
    await app.sees('首页');
    // The damaged record has been replaced by a sound one.
    expect(await app.saved('app')).toMatchObject({ isGuided: true });
  });
}

journey('tabs that start without a network fill when it is back', async (app) => {
  // The saved customer gets the id that the seed has given, so both sides mean the same member.
  const { customerId } = await app.steer<SeedAnswer>('seed', { customer: 'member' });
  // The app's own files come from the device.
  await app.page.route('**/api/**', (route) => route.abort());
  await app.start(earlierVisit('member', customerId));
  // Opens every tab while requests fail, so that each has something to make up for. It ends on 品牌,
  // which shows the message below.
  for (const tab of ['首页', '衣箱', '商城', '我的', '选衣', '品牌']) await app.tap('tab', tab);
  await app.sees('页面暂时无法打开');

  await app.page.unroute('**/api/**');
  // Removing the route doesn't change the browser's own connection state, so the event is sent by
  // hand. No tap follows before the alphabet list is awaited: the open page has to fill by itself.
  await app.page.evaluate(() => window.dispatchEvent(new Event('online')));
  await app.shown('alphabet-list').waitFor();
  for (const tab of ['衣服', '商城']) {
    await app.tap('tab', tab);
    await app.shown('product-card').first().waitFor();
  }
  // Texts that come from the service, so the tab's frame alone wouldn't satisfy the check.
  for (const [tab, texts] of [
    ['首页', ['活跃中', '会员服务']],
    ['衣箱', ['衣箱已签收', '历史衣箱']],
    ['我的', ['晚晴']],
  ] as const) {
    await app.tap('tab', tab);
    for (const text of texts) await app.sees(text);
  }
  await app.tap('tab', '首页');
  await new HomeFeed(app).scrollToPosts();
});
