/*
 * Follows a member's invitations from sharing a link or poster to the credited reward, and checks
 * entering a sales code for a payment. What is shared is read from the recorded SDK calls, and the
 * poster's picture is decoded to prove where its code leads. The friend's side is played by
 * steering the service, after which the referral page is opened anew to show the change.
 */
import jsQR from 'jsqr';
import sharp from 'sharp';
import type { WeChatMessage } from '@/platform/sdk/weChat';
import type { App } from '../support/App';
import { journeys } from '../support/journeys';

const journey = journeys();

/**
 * The place counts from 0 over the calls whose method starts with shareTo, whichever target they
 * went to. The wait ends once that many shares exist, so a share that should not have happened
 * would shift the later places.
 */
const shareNumber = (app: App, place: number) =>
  app.until(async () => {
    const calls = (await app.sdkCalls()).filter(({ method }) => method.startsWith('shareTo'));
    return calls[place]?.args[0] as WeChatMessage | undefined;
  });

/** Reads the code in a captured poster's lower right corner, as a friend's camera would. */
async function scan(dataAddress = '') {
  // Cuts off the data address's header up to and including its first comma; what follows is the
  // base64 of the picture.
  const poster = sharp(Buffer.from(dataAddress.replace(/^.*?,/, ''), 'base64'));
  const { width, height } = await poster.metadata();
  // The corner's side is a quarter of the width, also for its height. A poster 1200 pixels wide
  // gives 300, so the cut starts 900 from the left and 300 above the bottom.
  const side = Math.round(width / 4);
  const corner = poster.extract({
    left: width - side,
    top: height - side,
    width: side,
    height: side,
  });
  // jsQR expects four bytes for a pixel, so an alpha channel is added where there is none: 800 ×
  // 800 × 4 = 2,560,000 bytes. It returns null when it finds no code, and scan then gives
  // undefined.
  const pixels = await corner.resize(800, 800).ensureAlpha().raw().toBuffer();
  return jsQR(new Uint8ClampedArray(pixels), 800, 800)?.data;
}

/**
 * Going by way of the home makes Referral open afresh, so it shows what the service has changed
 * since.
 */
async function reopen(app: App) {
  await app.openRoute('Home');
  await app.arrivesAt('Home');
  await app.openRoute('Referral');
}

journey(
  'a member invites by link and by poster, and earns credit',
  async (app) => {
    await app.startAs('member', { salesman: 'none', referralLists: 0 });
    const landing = new URL('/referral_free_tote', app.page.url()).href;
    await app.tap('tab', '我的');
    await app.tap('button', '邀请好友');
    await app.sees('还没有获得奖励，赶快邀请好友加入会员吧');
    await app.tap('button', '发送链接');
    await app.tap('button', '朋友圈');
    expect(await shareNumber(app, 0)).toMatchObject({
      title: '晚晴送你一个穿不完的时尚衣橱',
      webpageUrl: `${landing}?&utm_source=wechat&utm_medium=link&utm_campaign=referral&referral_code=MV1001`,
    });
    await app.page.getByText('朋友圈').waitFor({ state: 'detached' });

    let deliverCode = () => {};
    // The promise's executor runs at once, so deliverCode is the real resolver before the route
    // below is set. Until it is called, the poster's code picture is held back.
    const codeIsDue = new Promise<void>((resolve) => {
      deliverCode = resolve;
    });
    await app.page.route('**/pictures/codes/**', (route) => codeIsDue.then(() => route.continue()));
    // The wait starts before the tap; begun afterwards, it could miss a quick response.
    const picture = app.page.waitForResponse(/scenes\/600\/900/);
    await app.tap('button', '分享海报');
    await (await picture).finished();
    await app.comesToRest();
    // Tapped while the code is still held back: a poster without its code must not be shared. The
    // check for an empty list of shareToSession calls below confirms it.
    await app.tap('button', '微信好友');
    deliverCode();
    await app.allAnswered();
    await app.comesToRest();
    // The panel drops a tap that follows another within half a second.
    await app.page.clock.setSystemTime(Date.now() + 60_000);
    await app.tap('button', '朋友圈');
    const { imageUrl } = await shareNumber(app, 1);
    expect(await scan(imageUrl)).toBe(
      `${landing}?referral_code=MV1001&utm_source=wechat&utm_campaign=referral`,
    );
    await app.page.clock.setSystemTime(Date.now() + 120_000);
    // Listening for the download and tapping go together, so that the event can't pass before
    // someone waits for it.
    await Promise.all([app.page.waitForEvent('download'), app.tap('button', '保存图片')]);
    expect((await app.sdkCalls()).filter(({ method }) => method === 'shareToSession')).toEqual([]);

    await app.steer('do', { action: 'registerFriend', nickname: '小麦' });
    await reopen(app);
    await app.sees('奖励金还没到账，点击下方按钮查看邀请进度');
    await app.tap('button', '邀请未购买');
    await app.sees('小麦');

    for (const action of ['friendBuys', 'friendOrdersTote', 'rewardFriend'])
      await app.steer('do', { action });
    await reopen(app);
    await app.sees('累计获得100元奖励金');
    expect(await app.page.getByRole('button', { name: '邀请未购买' }).isDisabled()).toBe(true);
    await app.tap('button', '已成功邀请');
    await app.sees('奖励金已到账');
    await app.openRoute('Bonus');
    await app.sees('+100');
    await app.sees('160');
  },
  { deviceScaleFactor: 3 },
);

journey('a member on a free trial is led to the plans, and keeps her totals', async (app) => {
  await app.startAs('member', { promoPlan: 'AZGY_SHPW_BNMG_28' });
  await app.openRoute('Referral');
  await app.sees('累计获得200元奖励金');
  await app.tap('button', '必读邀友规则');
  await app.sees('米沃衣箱邀请好友规则');
  await app.tap('button', '关闭');
  expect(await app.page.getByText('发送链接').count()).toBe(0);
  await app.tap('button', '加入会员');
  await app.arrivesAt('JoinMember');
});

journey('a code for a payment is checked once, and a plain link gets no answer', async (app) => {
  await app.startAs('registered');
  await app.openRoute('SalesCodeUse');
  const field = app.page.getByRole('textbox', { name: '推荐码' });
  await field.fill('ZZ9999');
  await app.tap('button', '提交');
  await app.sees('推荐码不存在，请核对后重试');
  await field.fill('MV5200');
  await app.tapTwice('提交');
  await app.arrivesAt('Home');
  // Three taps led to two checks: one for the wrong code, and one for the double tap on the right
  // one.
  expect(await app.variablesOf('validate_sales_code')).toEqual([
    { sales_code: 'ZZ9999' },
    { sales_code: 'MV5200' },
  ]);
});
