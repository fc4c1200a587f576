/*
 * Covers what reaches the app from outside it: photos from the picker, notifications, deep links,
 * system settings and the customer chat. The native side is played by window.standIns, through
 * which the journeys emit events, queue answers and set switches, while argumentsOf reads back the
 * calls that the app made to it. Order matters throughout: an answer must be queued before the app
 * asks for it, and an event may be emitted only once the app listens.
 */
import type { App } from '../support/App';
import { journeys } from '../support/journeys';
import { SignInForm } from '../support/SignInForm';

const journey = journeys();

const PLACE = 'N22.5431 E114.0579';

/** A JPEG that tells where it was taken, as a camera's does. */
async function takePhoto(app: App) {
  // The picture is drawn in the browser, so its bytes are a real JPEG that can be decoded. The
  // text before the comma of the data URL is cut off, leaving pure base64.
  const text = await app.page.evaluate(() => {
    const canvas = document.createElement('canvas');
    Object.assign(canvas, { width: 30, height: 40 });
    canvas.getContext('2d')?.fillRect(0, 0, 20, 20);
    return canvas.toDataURL('image/jpeg').replace(/^.*,/, '');
  });
  const jpeg = Buffer.from(text, 'base64');
  // The two leading zero bytes keep room for the length, which is known only when the note is
  // complete.
  const note = Buffer.from(`\0\0Exif\0\0${PLACE}`);
  // A JPEG segment's length counts its own two bytes but not the marker. Here that is 2 + 6 + 18 =
  // 26.
  note.writeUInt16BE(note.length);
  // The first two bytes open every JPEG, and the note has to follow them with its marker FF E1 in
  // front. The rest of the picture comes after it unchanged.
  const buffer = Buffer.concat([
    jpeg.subarray(0, 2),
    Buffer.from([0xff, 0xe1]),
    note,
    jpeg.subarray(2),
  ]);
  return { name: 'IMG_0001.jpg', mimeType: 'image/jpeg', buffer };
}

async function pick(app: App, count: number) {
  const photo = await takePhoto(app);
  // The wait begins before the tap and is not awaited yet; begun afterwards, it could miss the
  // chooser.
  const chooser = app.page.waitForEvent('filechooser');
  await app.tap('button', '添加照片');
  await (await chooser).setFiles(Array(count).fill(photo));
}

/**
 * One entry for each call, in order, and each entry is itself the list of arguments.
 */
const argumentsOf = async (app: App, method: string) =>
  (await app.sdkCalls()).filter((call) => call.method === method).map(({ args }) => args);

/**
 * The journeys take the first call of this method as the sign that push is running. A notification
 * emitted before that could find no listener.
 */
const pushHasStarted = (app: App) =>
  app.until(async () => (await argumentsOf(app, 'initCrashHandler')).length);

journey(
  'picked photos are uploaded without their place, shown and deleted; a failed one keeps waiting',
  async (app) => {
    const { page } = app;
    const tiles = page.getByRole('button', { name: /^第\d张照片$/ });
    const addresses: string[] = [];
    // Registered before the app starts, so no upload is missed. Refused uploads are skipped, which
    // leaves only addresses where a picture can be fetched.
    page.on('response', async (response) => {
      if (response.request().method() !== 'POST' || !response.url().endsWith('/uploads')) return;
      if (response.ok()) addresses.push(`${response.url()}/${(await response.json()).key}`);
    });
    await app.startAs('member');
    await app.openRoute('RateService', { toteId: 3007 });
    await app.tap('button', '我知道了');
    await app.shown('complaint-item').first().tap();

    await app.steer('next', { path: '/uploads', status: 413 });
    await pick(app, 1);
    await app.sees('2/5');
    // The refusal must have been used up by this photo before the next five are picked.
    await app.allAnswered();

    // One more than there is room for.
    await pick(app, 5);
    // One tile is taken by the refused photo, so four of the five find room. Those four are
    // uploaded, and the fifth tile keeps its progress bar.
    await app.until(async () => addresses.length === 4);
    await app.until(async () => (await tiles.getByRole('progressbar').count()) === 1);
    expect(await tiles.count()).toBe(5);
    const published = await page.request.get(addresses[0] ?? '');
    expect(published.headers()['content-type']).toBe('image/jpeg');
    // Searches the raw bytes of the published picture for the place that takePhoto wrote into it.
    expect((await published.body()).includes(PLACE)).toBe(false);
    // The second tile is looked at because the first holds the refused photo. Decoding fails if
    // the address does not lead to a real picture.
    await tiles
      .nth(1)
      .locator('img')
      .evaluate((img: HTMLImageElement) => img.decode());
    expect(await page.getByRole('button', { name: '添加照片' }).count()).toBe(0);

    await page.getByRole('button', { name: '删除照片' }).first().tap();
    await page.getByRole('button', { name: '添加照片' }).waitFor();
    // The first tile was the waiting one. With it the last progress bar goes, and the room for
    // another photo comes back.
    expect(await tiles.getByRole('progressbar').count()).toBe(0);
  },
);

journey('a tapped notification and a deep link each open their screen once', async (app) => {
  const stack = () =>
    app.page.evaluate(async () =>
      (await window.workbench()).stackedRoutes().map(({ name }) => name),
    );
  await app.startAs('member');
  await pushHasStarted(app);

  await app.page.evaluate(() =>
    window.standIns.emit('push', 'notification', {
      notificationEventType: 'notificationOpened',
      extras: { route_name: 'CustomerPhotoDetails', route_params: '{"id":"3"}' },
    }),
  );
  await app.arrivesAt('CustomerPhotoDetails');
  await app.page.evaluate(() =>
    window.standIns.emit('RNMivoraIntent', 'sensors_deeplink', `${location.origin}/brands/12`),
  );
  await app.arrivesAt('Brand');
  // The exact list shows that neither event opened its screen twice and that the link came on top
  // of the notification's screen.
  expect(await stack()).toEqual(['CustomerPhotoDetails', 'Brand']);

  await app.page.evaluate(() => {
    window.standIns.leaveApp();
    window.standIns.returnToApp();
  });
  // One call with one argument, hence the nested lists.
  expect(await argumentsOf(app, 'setBadge')).toEqual([[{ badge: 0, appBadge: 0 }]]);
});

journey('a tapped notification shows an open screen as it is now, over all others', async (app) => {
  await app.startAs('member', { stylingService: 'opened' });
  await pushHasStarted(app);
  await app.openRoute('RecommendEntrance');
  await app.sees('搭配师正在为你选衣');
  await app.openRoute('AboutUs');

  // The service is finished while its screen lies beneath AboutUs, so what that screen loaded
  // before is now out of date.
  await app.steer('do', { action: 'finishStyling' });
  await app.page.evaluate(() =>
    window.standIns.emit('push', 'notification', {
      notificationEventType: 'notificationOpened',
      extras: { route_name: 'RecommendEntrance' },
    }),
  );
  await app.sees('开启服务');
  // Going back leads to AboutUs and from there straight to the home. A second copy of the entrance
  // beneath would stand in between.
  await app.goBackTo('AboutUs');
  await app.goBackTo('Home');
});

journey('the link that started the app is followed, once she has signed in', async (app) => {
  // Runs before the page's own scripts, when window.standIns does not exist yet. The setter
  // catches the moment it is assigned, so the link is queued before the app can ask for it.
  await app.page.addInitScript(() => {
    Object.defineProperty(window, 'standIns', {
      configurable: true,
      set(value: typeof window.standIns) {
        // Replaces the setter by the plain value, so later reads find the object itself. This
        // works only because the property was declared configurable.
        Object.defineProperty(window, 'standIns', { value });
        const link = `${location.origin}/free_password`;
        value.answerNext('RNMivoraIntent', 'getDeepLinkParamsFromSensors', link);
      },
    });
  });
  await app.start({ app: { isInstall: true, isGuided: true, userAgreementAccepted: true } });
  await new SignInForm(app).signInAs('member');
  await app.arrivesAt('Contract');
});

journey('the notification dialog leads to the settings', async (app) => {
  await app.startAs('member');
  await app.page.evaluate(() => window.standIns.setSwitch('notificationsOff', true));
  await app.openRoute('ToteLockSuccess');
  await app.sees('开启物流提醒');
  await app.tap('button', '去设置');
  await app.page.getByRole('alertdialog').waitFor({ state: 'detached' });
  expect(await argumentsOf(app, 'gotoPermissionSetting')).toHaveLength(1);
});

journey('a rating of the customer service is sent once, with its reason', async (app) => {
  const { page } = app;
  const reason = page.getByPlaceholder('请告诉我们不满意的原因');
  const submit = page.getByRole('button', { name: '提交评价' });
  // The service says when its staff answer.
  await page.route('**/api/query', async (route) => {
    const response = await route.fetch();
    // 02:00 GMT is the time the phone's clock is given below, so the two agree.
    const headers = { ...response.headers(), date: 'Thu, 14 Mar 2030 02:00:00 GMT' };
    await route.fulfill({ response, headers });
  });
  await page.clock.install({ time: '2030-03-14T02:00:00Z' });
  await app.startAs('member');
  await app.tap('tab', '我的');
  await page.evaluate(() => {
    // The timer runs on the page's installed clock. The chat therefore lasts until fastForward has
    // passed 16 seconds, with no real waiting.
    const chat = new Promise((resolve) => setTimeout(resolve, 16_000));
    window.standIns.answerNext('customerChat', 'entryChat', chat);
  });
  await app.tap('button', '联系客服');
  await page.clock.fastForward(16_000);
  await submit.waitFor();
  expect(await submit.isDisabled()).toBe(true);

  await page.getByRole('radio', { name: '3星' }).tap();
  await reason.fill('等了很久');
  await page.getByRole('radio', { name: '4星' }).tap();
  // Four stars need no reason and the field goes, but the text already written is kept and sent
  // with the rating.
  await reason.waitFor({ state: 'detached' });
  // Both clicks fall into one call inside the page, so there is no pause between them in which the
  // button could be waited for or found disabled.
  await submit.evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });

  await app.sees('评价成功');
  await submit.waitFor({ state: 'detached' });
  const events = await argumentsOf(app, 'track');
  expect(events.filter(([id]) => id === 'customer_service_evaluation')).toEqual([
    ['customer_service_evaluation', { score: '4', text: '等了很久' }],
  ]);
});
