/*
 * Drives three journeys around a member's free items: opening and closing the free service,
 * watching and buying a garment from the tote, and returning free pieces once a newer tote is
 * ordered. Each one signs in with seed flags that set the scene, acts through visible labels, and
 * then checks the screen reached or the request variables recorded for a field. Steps wait on the
 * screen or on the recorded requests, so their order matters.
 */
import type { App } from '../support/App';
import { journeys } from '../support/journeys';

const journey = journeys();

journey('the service is opened, refuses to close, and is closed', async (app) => {
  await app.startAs('member', { contract: 'inApp', freeItems: 'selection' });
  await app.openRoute('OpenFreeService');
  await app.sees('自动续费会员可免费开通raz服务');
  await app.comesToRest();
  await app.page.getByRole('button', { name: '免费开通' }).filter({ visible: true }).last().tap();
  await app.sees('已开通raz');
  expect(await app.variablesOf('PurchaseFreeService')).toEqual([
    { input: { payment_method_id: -2, free_service_type_id: '1' } },
  ]);

  await app.tap('button', '使用帮助');
  await app.page.frameLocator('iframe').getByText('查看衣服清洗流程').click();
  await app.arrivesAt('WebPage');

  await app.openRoute('FreeServiceActive');
  await app.sees('你已开通raz服务');
  await app.tap('button', '关闭raz');
  await app.sees('请先选择归还或留下衣箱里的raz');
  await app.tap('button', '取消');
  // Until the tote is received, the close button answers with a demand to return or keep what is
  // in it. This changes the state at the service, after which the same button leads on to the
  // confirmation.
  await app.steer('do', { action: 'receiveTote' });
  await app.tap('button', '关闭raz');
  await app.tap('button', '确认关闭');
  await app.sees('请先回答本题');

  await app.page.getByRole('radio', { name: '其他' }).tap();
  // The half-written text belongs to a reason that she then gives up. The request below must carry
  // the newly chosen reason alone, without this text.
  await app.page.getByPlaceholder(/^告诉我们/).fill('写到一半');
  await app.page.getByRole('radio', { name: '归还太麻烦' }).tap();
  await app.tapTwice('确认关闭');
  await app.sees('如有需要可再次开通使用');
  expect(await app.variablesOf('CancelFreeService')).toEqual([
    { cancelFreeServiceInput: { reason: '归还太麻烦' } },
  ]);
  await app.goBackTo('Home');
});

/**
 * Not being paused isn't enough, since a video that has yet to advance still stands at 0. Both
 * conditions together prove that it is running.
 */
const plays = (app: App, testId: string) =>
  app
    .shown(testId)
    .locator('video')
    .evaluate((video: HTMLVideoElement) => !video.paused && video.currentTime > 0);

journey(
  "a free-purchase garment's video starts by itself, and gives way to the brand's",
  async (app) => {
    await app.startAs('member', { freeItems: 'purchase' });
    await app.tap('tab', '衣箱');
    await app.tap('button', '姜黄伞摆半裙');
    await app.sees('1/4');
    await app.until(() => plays(app, 'product-video'));

    await app.shown('brand-video').getByRole('button', { name: '播放', exact: true }).tap();
    await app.until(() => plays(app, 'brand-video'));
    expect(await plays(app, 'product-video')).toBe(false);

    await app.tap('button', '立即购买');
    await app.arrivesAt('ToteBuyClothes');
    expect(await app.routeParams()).toMatchObject({ toteId: 3007, toteProduct: { id: 30074 } });
  },
);

journey(
  'with the next tote ordered, her free pieces still go back with the tote before',
  async (app) => {
    await app.startAs('member', {
      newerTote: 'delivered',
      freeItems: 'selection',
      cart: 'full',
      credit: 100,
    });
    await app.openRoute('ToteLock');
    await app.tap('button', '确认下单');
    // The order has to be sent and answered before the totes are opened. Otherwise the return
    // below could start from the state before the order.
    await app.until(async () => (await app.variablesOf('ToteCartCheckoutV2')).length > 0);
    await app.allAnswered();
    await app.openRoute('Totes');
    await app.tap('button', '还raz');
    await app.arrivesAt('RateTote');
    expect(await app.routeParams()).toEqual({ toteId: 3007 });
  },
);
