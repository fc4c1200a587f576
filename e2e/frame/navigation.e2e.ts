/*
 * Walks through the app's tabs and stacked screens, by taps, by route and by the browser's Back,
 * and checks where each step ends. Later journeys read the recorded SDK calls through
 * `pageTracking`, where the order matters as much as the content. Since recorded calls pile up, a
 * journey either clears them first or compares the whole list.
 */
import type { App } from '../support/App';
import { journeys } from '../support/journeys';

const journey = journeys();

/**
 * Tab label to route name. The walk follows the order written here and so ends on Home.
 */
const TABS = { 选衣: 'Clothing', 衣箱: 'Totes', 商城: 'Mall', 我的: 'Account', 首页: 'Home' };

async function pageTracking(app: App) {
  const methods = ['trackViewScreen', 'pageEnterTo', 'pageLeave'];
  // Other SDK calls drop out and the order of the rest is kept, so a comparison also proves which
  // came first.
  const calls = (await app.sdkCalls()).filter(({ method }) => methods.includes(method));
  return calls.map(({ method, args }) => [method, ...args]);
}

journey(
  'from the first start through all five tabs, and straight there the next time',
  async (app) => {
    await app.start();
    await app.skipGuide();
    for (const [label, route] of Object.entries(TABS)) {
      await app.tap('tab', label);
      await app.arrivesAt(route);
      await app.page.getByRole('tab', { name: label, selected: true }).waitFor();
    }

    await app.page.reload();
    // The guide isn't skipped a second time, so the tabs must come up without it.
    await app.leaveIntroduction();
    await app.sees('首页');
  },
);

journey(
  'a wide window shows the app in a phone-sized frame',
  async (app) => {
    // `commit` returns as soon as the navigation has begun to take effect. The locators below do
    // the waiting for the app inside the frame.
    await app.page.goto('/', { waitUntil: 'commit' });
    const phone = app.page.frameLocator('iframe');
    for (const name of ['同意', '开启我的专属衣橱', '跳过']) {
      // A click, since Playwright refuses `tap` in a context without touch, which is how this
      // journey is set up.
      await phone.getByRole('button', { name, exact: true }).click();
    }
    await phone.getByRole('tab', { name: '选衣' }).click();
    await phone.getByTestId('product-card').first().waitFor();
    // Measured inside the frame: 375 there, while the window around it is 1280 wide.
    expect(await phone.locator('body').evaluate(() => innerWidth)).toBe(375);

    // Called on the outer window. Frames share one session history with their page, so this undoes
    // the step made inside the frame.
    await app.page.evaluate(() => history.back());
    await phone.getByRole('tab', { name: '首页', selected: true }).waitFor();
  },
  { viewport: { width: 1280, height: 900 }, hasTouch: false },
);

journey("the browser's Back closes one screen at a time and never leaves the app", async (app) => {
  await app.startAs('visitor');
  await app.openRoute('AboutUs');
  await app.openRoute('Privacy');
  // Two screens are open, so the first Back shows AboutUs and the second Home. The third has
  // nothing left to close and must stay on Home.
  for (const route of ['AboutUs', 'Home', 'Home']) {
    await app.page.evaluate(
      () =>
        new Promise((resolve) => {
          // `history.back()` returns before anything has happened. Without waiting for `popstate`,
          // the second check for Home could pass before the third Back had taken effect.
          addEventListener('popstate', resolve, { once: true });
          history.back();
        }),
    );
    await app.arrivesAt(route);
  }
});

journey('a stacked screen reaches a tab, and an open screen is returned to', async (app) => {
  await app.startAs('visitor');
  // The second Privacy returns to the one already open and drops Feedback. The stack is then
  // AboutUs, Privacy, so one step back shows AboutUs. A stacked copy would have led to Feedback.
  for (const route of ['AboutUs', 'Privacy', 'Feedback', 'Privacy']) await app.openRoute(route);
  await app.tap('button', '返回按钮');
  await app.arrivesAt('AboutUs');

  await app.openRoute('Totes');
  await app.page.getByRole('tab', { name: '衣箱', selected: true }).waitFor();
});

journey('back leads to where she tapped, though the same was open before', async (app) => {
  await app.startAs('member', { cart: 'full', newerTote: 'delivered' });
  // Here a tap, not a route call, opens a screen that is already in the stack. Back must lead to
  // the photos where she tapped, not past them to what was under the first Details. The second
  // half repeats this with ShippingAddress, opened again from ToteReturn.
  await app.openRoute('Details', { item: { id: '101' } });
  await app.openRoute('MyCustomerPhotos');
  await app.page.getByText('砖红收腰大摆连衣裙').filter({ visible: true }).first().waitFor();
  await app.page.locator('img').filter({ visible: true }).first().tap();
  await app.arrivesAt('Details');
  await app.goBackTo('MyCustomerPhotos');

  await app.openRoute('ShippingAddress', { isSelectAddress: true });
  await app.openRoute('ToteReturn', { toteId: 3007 });
  await app.page.getByText('林晚晴 13800000001').filter({ visible: true }).tap();
  await app.arrivesAt('ShippingAddress');
  await app.goBackTo('ToteReturn');
});

journey('a change of tab starts the new page, then ends the old one', async (app) => {
  await app.startAs('member');
  await app.tap('tab', '选衣');
  await app.arrivesAt('Clothing');
  // Comes after the arrival at Clothing, so that only the change to Totes is left to compare.
  await app.page.evaluate(() => window.standIns.reset());

  await app.tap('tab', '衣箱');
  await app.arrivesAt('Totes');
  expect(await pageTracking(app)).toEqual([
    ['trackViewScreen', 'Totes', { screen_name: 'Totes' }],
    ['pageEnterTo', 'Totes'],
    ['pageLeave', 'Clothing'],
  ]);
});

journey('nothing of a vendor runs before she has agreed, and the analytics first', async (app) => {
  await app.start();
  await app.page.getByRole('link', { name: '《隐私政策》' }).tap();
  await app.sees('1. 我们收集的信息');
  await app.goBackTo('Guide');
  // An empty list proves something only once the app has nothing more to do.
  await app.comesToRest();
  const vendors = async () => {
    const calls = await app.sdkCalls();
    // Calls to RNMivoraIntent are allowed before she agrees and aren't counted.
    return calls.filter(({ sdk }) => sdk !== 'RNMivoraIntent');
  };
  expect(await vendors()).toEqual([]);

  await app.tap('button', '同意');
  // Both calls concern the Guide. Her earlier look at the policy page isn't reported afterwards.
  await app.until(async () => (await pageTracking(app)).length === 2);
  expect((await vendors())[0]).toMatchObject({ sdk: 'analytics', method: 'init' });
  expect(await pageTracking(app)).toEqual([
    ['trackViewScreen', 'Guide', { screen_name: 'Guide' }],
    ['pageEnterTo', 'Guide'],
  ]);
});

journey('a tab lights up with her tap, however long its line takes', async (app) => {
  await app.startAs('member');
  // A handler that neither answers nor continues leaves each SVG request hanging, so the icons
  // have to show without the network.
  await app.page.route('**/*.svg', () => {});
  await app.tap('tab', '选衣');
  await app.page.waitForFunction(() => {
    const icons = document.querySelectorAll<HTMLImageElement>('[role=tab] img');
    // `every` is true for an empty list, hence the check of the length. `complete` is also true
    // for an image that failed, hence the check of the width.
    return icons.length > 0 && [...icons].every((icon) => icon.complete && icon.naturalWidth > 0);
  });
});
