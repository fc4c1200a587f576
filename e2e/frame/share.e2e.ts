/*
 * Opens the share panel with a product, a bare address or a poster, shares from it, and compares
 * the message handed to WeChat with the analytics events. Whether the customer has a referral to
 * offer decides the link, the heading and the kind of event. `shares` lists every share since the
 * page was loaded, so later checks in a journey pick out the newer entries.
 */
import type { SharePanelProps } from '@/common/share/SharePanel';
import type { WeChatMessage } from '@/platform/sdk/weChat';
import type { App } from '../support/App';
import { journeys } from '../support/journeys';

const journey = journeys();

const showPanel = (app: App, props: SharePanelProps) =>
  app.page.evaluate(async (given) => (await window.workbench()).showSharePanel(given), props);

const panelCloses = (app: App) => app.page.getByText('朋友圈').waitFor({ state: 'detached' });

async function shares(app: App) {
  // Keeps `shareToSession` and `shareToTimeline`. The message is their first argument and is laid
  // flat beside the method's name.
  const calls = (await app.sdkCalls()).filter(({ method }) => method.startsWith('shareTo'));
  return calls.map(({ method, args }) => ({ method, ...(args[0] as WeChatMessage) }));
}

/**
 * The id ends up in the link as `/products/7`. The category's name and the brand's id return in
 * the `share_product` event.
 */
const dress = {
  id: '7',
  route: 'Details',
  product: { id: '7', title: '裹身裙', category: { name: '连衣裙' }, brand: { id: '4' } },
};

journey("a member's link carries her code, and a double tap shares once", async (app) => {
  await app.startAs('member');
  const { origin } = new URL(app.page.url());
  await showPanel(app, dress);
  await app.sees('好友成为会员，你们各得100元');
  await app.tapTwice('微信群');
  await panelCloses(app);

  // The landing address is itself the value of a parameter, so it is encoded: its `?` and `=`
  // become `%3F` and `%3D`, and the link around it keeps its own two parameters.
  const landing = encodeURIComponent(`${origin}/referral_free_tote?referral_code=MV1001`);
  expect(await shares(app)).toMatchObject([
    {
      method: 'shareToSession',
      webpageUrl: `${origin}/products/7?referral_code=MV1001&referral_url=${landing}`,
      thumbImage: expect.stringContaining('mini_program_share'),
    },
  ]);

  // With `notNeedReferral` the address goes out without her code, although she has one.
  await showPanel(app, { url: origin, notNeedReferral: true });
  await app.sees('分享给好友');
  // The failing call is still recorded as a share, and the panel still closes, but no second
  // `referral_share` event follows.
  await app.page.evaluate(() => window.standIns.failNext('weChat', 'shareToTimeline'));
  await app.tap('button', '朋友圈');
  await panelCloses(app);
  expect((await shares(app))[1]).toMatchObject({ method: 'shareToTimeline', webpageUrl: origin });
  expect(await app.events('referral_share')).toEqual([{ type: 'Groups' }]);
  // For the dress, `referral_share` was recorded in place of `share_product`.
  expect(await app.events('share_product')).toEqual([]);
});

// Neither has a referral to offer, so both must get the same link and the same event.
for (const [who, customer, flags] of [
  ['a member on a free trial', 'member', { promoPlan: 'AZGY_SHPW_BNMG_28' }],
  ['a visitor', 'visitor', {}],
] as const) {
  journey(`${who} shares the bare link and is promised nothing`, async (app) => {
    await app.startAs(customer, flags);
    await showPanel(app, dress);
    await app.sees('取消');
    // `count` doesn't wait, so the panel has to be on screen first. The text matches in part and
    // would also find 分享给好友.
    expect(await app.page.getByText('分享给').count()).toBe(0);
    await app.tap('button', '微信好友');
    await panelCloses(app);

    const webpageUrl = new URL('/products/7', app.page.url()).href;
    expect(await shares(app)).toMatchObject([{ method: 'shareToSession', webpageUrl }]);
    expect(await app.events('referral_share')).toEqual([]);
    expect(await app.events('share_product')).toMatchObject([
      { route: 'Details', first_category: '连衣裙', brand_id: '4', type: 'Session' },
    ]);
  });
}

journey('a poster is shared once it has been captured, and then forgotten', async (app) => {
  await app.startAs('member');
  await showPanel(app, { type: 'imageFile' });
  // Without a picture there is nothing to share yet. Setting `shareImageUri` below enables the
  // button.
  await app.page.getByRole('button', { name: '朋友圈', disabled: true }).waitFor();
  await app.page.evaluate(async () => {
    (await window.workbench()).stores.panelStore.shareImageUri = '/poster.png';
  });
  await app.tap('button', '朋友圈');
  await panelCloses(app);
  expect(await shares(app)).toMatchObject([{ type: 'imageFile', imageUrl: 'file:///poster.png' }]);

  await showPanel(app, { type: 'imageFile' });
  // Disabled once more, which shows that the first poster's path is gone.
  await app.page.getByRole('button', { name: '朋友圈', disabled: true }).waitFor();
  await app.tap('button', '取消');
  await panelCloses(app);

  await app.page.evaluate(async () =>
    (await window.workbench()).showSharePanel({
      type: 'imageFile',
      // A function can't be passed into the page as an argument, so this panel is opened by code
      // that runs there, not through `showPanel`.
      getViewShotImage: (onCaptured) => onCaptured('/shot.png'),
    }),
  );
  await app.tapTwice('微信好友');
  // The first entry is the poster from before. One entry must remain for the two taps.
  expect((await shares(app)).slice(1)).toMatchObject([
    { method: 'shareToSession', type: 'imageFile', imageUrl: 'file:///shot.png' },
  ]);
});
