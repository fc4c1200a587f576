/*
 * Opens popups from the server's data or through the workbench, closes or taps them, and compares
 * the page they lead to with the `MarkPopup` requests they cause. `visit` reads the parameters of
 * the opened route and returns to Home, so that the next popup starts from the same place. The
 * last journeys rate a topic page shown in a frame, where success brings thanks and an analytics
 * event and a refusal brings neither.
 */
import type { ActivityPopupProps } from '@/common/popups/ActivityPopup';
import type { App } from '../support/App';
import { earlierVisit } from '../support/earlierVisit';
import { journeys } from '../support/journeys';

const journey = journeys();

/**
 * The properties cross into the page as serialised data, so functions can't be passed this way.
 */
const showPopup = (
  app: App,
  activityName: ActivityPopupProps['activityName'],
  extraData?: object,
) =>
  app.page.evaluate(async (props) => (await window.workbench()).showActivityPopup(props as never), {
    activityName,
    extraData,
  });

const popupCloses = (app: App) => app.page.locator('[aria-modal]').waitFor({ state: 'detached' });

const waitingPopups = (app: App) =>
  app.page.evaluate(async () => (await window.workbench()).stores.popupsStore.popups);

/** The parameters of the route, once it is in front. Then goes back. */
async function visit(app: App, route: string) {
  await app.arrivesAt(route);
  // Has to be read before the step to Home. JSON leaves out parameters that are undefined, and a
  // route without a parameter object would make `JSON.parse` throw, so each route visited here
  // needs at least `{}`.
  const params = await app.page.evaluate(async () =>
    JSON.stringify((await window.workbench()).stackedRoutes()[0]?.params),
  );
  await app.openRoute('Home');
  await app.arrivesAt('Home');
  return JSON.parse(params);
}

journey('a closed server popup is marked as viewed', async (app) => {
  await app.startAs('member', { popup: true });
  await app.tap('button', '关闭');
  // The request may follow the closing with a delay. The comparison afterwards also proves that it
  // was sent only once.
  await app.until(async () => (await app.variablesOf('MarkPopup')).length);

  expect(await app.variablesOf('MarkPopup')).toEqual([{ input: { popup_id: 41 } }]);
  expect(await waitingPopups(app)).toEqual([]);
  await app.arrivesAt('Home');
});

journey("a visitor's tap opens the popup's page, and nothing is marked", async (app) => {
  await app.startAs('visitor', { popup: true });
  await app.tap('button', 'popup_41');
  expect(await visit(app, 'WebPage')).toEqual({
    uri: expect.stringContaining('/promo/new_season'),
  });
  expect(await waitingPopups(app)).toEqual([]);
  // Checked after the way to the page and back, which leaves a late request time to be recorded.
  expect(await app.variablesOf('MarkPopup')).toEqual([]);
});

journey('each kind of picture leads where it should', async (app) => {
  await app.startAs('registered');
  const uri = new URL('/quiz', app.page.url()).href;

  // Each row gives the popup's kind, its record, the route it opens and that route's parameters. A
  // null route means that the popup closes and Home stays in front, as with the `tel:` link. The
  // same address gets `hideShareButton` from FloatHover but not from TransferMember.
  for (const [kind, record, route, params] of [
    ['Popup', { id: '1', url: new URL('/brands/4', uri).href }, 'Brand', expect.anything()],
    ['Popup', { id: '2', url: 'tel:110' }, null, null],
    ['FloatHover', { id: '3', url: uri }, 'WebPage', { uri, hideShareButton: true }],
    ['TransferMember', { url: uri }, 'WebPage', { uri }],
    ['PromoCodeSuccess', undefined, 'JoinMember', {}],
    ['CustomerPhotosPopup', undefined, null, null],
  ] as const) {
    await showPopup(app, kind, record);
    await app.page.getByRole('button', { name: /^popup_/ }).tap();
    await popupCloses(app);
    if (route) expect(await visit(app, route)).toEqual(params);
    else expect(await app.page.evaluate(() => window.currentRoute())).toBe('Home');
  }
  // Only the two of kind Popup are marked, though FloatHover had an id as well. The text ids '1'
  // and '2' are sent as numbers.
  expect(await app.variablesOf('MarkPopup')).toEqual([
    { input: { popup_id: 1 } },
    { input: { popup_id: 2 } },
  ]);
});

// Both get a code for plans 8 and 9. The expired customer is offered just those, the member plan 2
// instead.
for (const [customer, ids] of [
  ['member', ['2']],
  ['expired', ['8', '9']],
] as const) {
  journey(`a promo card offers the ${customer} customer the plans ${ids}`, async (app) => {
    await app.startAs(customer);
    const code = {
      discount_amount: 100,
      expiration_date: '2024-03-09',
      subscription_type_ids: ['8', '9'],
    };
    await showPopup(app, 'AlertPromoCode', code);
    await app.sees('有效期至2024年03月09日');
    await app.tap('button', '立即开通');
    // The code travels along unchanged as `nowCoupon`.
    expect(await visit(app, 'JoinMember')).toEqual({ ids, nowCoupon: code });
  });
}

journey('a newer version is offered, and a double tap opens its link once', async (app) => {
  await app.steer('seed', { customer: 'visitor', newerVersion: true });
  // Read after the seed, so that the document saved below is the one with the newer version.
  const versionData = await (await app.page.request.get('/hps/version.json')).json();
  // The home tab goes by the document that an earlier start has saved.
  const visit = earlierVisit('visitor', null);
  await app.start({ ...visit, app: { ...visit.app, versionData } });
  await app.tapTwice('popup_');
  await popupCloses(app);

  const opened = (await app.sdkCalls()).filter(({ sdk }) => sdk === 'openUrl');
  // `toMatchObject` also compares the length of an array, so a link opened twice would fail here.
  expect(opened).toMatchObject([{ args: [new URL('/download', app.page.url()).href] }]);
});

async function readTopicPage(app: App) {
  const collection = { id: 12, title: '秋日通勤', like_enable: true };
  await app.openRoute('WebPage', { uri: new URL('/promo/topic', app.page.url()).href, collection });
  await app.sees('本周穿搭灵感');
  const body = app.page.frameLocator('iframe').locator('body');
  // The rating buttons show only after some scrolling inside the frame. `isVisible` answers at
  // once without waiting, so each try scrolls 20 pixels further and looks again.
  await app.until(async () => {
    await body.evaluate(() => window.scrollBy(0, 20));
    return app.page.getByText('不喜欢').isVisible();
  });
}

journey('a rated topic page thanks once', async (app) => {
  await app.startAs('member');
  await readTopicPage(app);
  // The thanks go by themselves, on a busy machine before the second tap is through.
  await Promise.all([app.sees('感谢你的反馈'), app.tapTwice('不喜欢')]);
  await app.page.getByText('感谢你的反馈').waitFor({ state: 'detached' });

  expect(await app.variablesOf('SaveCustomerEnsemble')).toEqual([
    { input: { ensemble_id: '12', like_state: 'disliked' } },
  ]);
  expect(await app.events('collection_evaluation')).toMatchObject([
    { _id: '12', like_state: 'disliked' },
  ]);
});

journey('a refused rating earns no thanks', async (app) => {
  // Installed before the start, so that the app's timers run on this clock and can be moved
  // forward below.
  await app.page.clock.install();
  await app.startAs('visitor');
  await readTopicPage(app);
  // Set up before the tap, or a quick answer could be missed. Requests without a body give
  // undefined and are passed over.
  const answer = app.page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('SaveCustomerEnsemble')),
  );
  await app.tap('button', '喜欢');
  await (await answer).finished();
  // Three seconds of page time pass at once, in which a late event would have to appear.
  await app.page.clock.runFor(3000);

  // The refused like still leaves the other button disabled.
  await app.page.getByRole('button', { name: '不喜欢', disabled: true }).waitFor();
  expect(await app.events('collection_evaluation')).toEqual([]);
});
