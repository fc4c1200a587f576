/*
 * Shows the home to someone who has not signed in, and what changes once she does. The visitor's
 * side covers a slow first filling, the carousel, the photo filter and the privacy switch. The
 * sign-in journeys start from a like or a banner, go through WeChat, and bind a telephone unless
 * the account already belongs to a member. The closing loop fails the queries of a member and of a
 * visitor in turn and looks at which titles remain.
 */
import type { SeedAnswer } from '@/service/types';
import type { App } from '../support/App';
import { earlierVisit } from '../support/earlierVisit';
import { Fingers } from '../support/Fingers';
import { HomeFeed } from '../support/HomeFeed';
import { journeys } from '../support/journeys';
import { SignInForm } from '../support/SignInForm';
import { watchShifts } from '../support/watchShifts';

const journey = journeys();

const NEW_NUMBER = '13912345678';

const WITH_WECHAT = { 'standIns.weChatInstalled': 'true' };

/**
 * The agreement is ticked before the button is used. Returning only when the form is gone lets
 * callers go straight on to the next screen.
 */
async function signInByWeChat(app: App) {
  const form = new SignInForm(app);
  await form.agree();
  await form.button('微信登入').tap();
  await form.isGone();
}

async function bindTelephone(app: App) {
  await app.arrivesAt('BindPhone');
  await app.page.getByPlaceholder('你的手机号码').fill(NEW_NUMBER);
  await app.tap('button', '发送验证码');
  await app.comesToRest();
  // The code can be read only after it has been sent, hence the rest before this line. It is
  // looked up by the number just filled in.
  const code = await new SignInForm(app).lastCode(NEW_NUMBER);
  await app.page.getByPlaceholder('接收到的验证码').fill(code);
  await app.tap('button', '确认绑定');
}

journey('nothing that a newcomer looks at moves while her first home fills', async (app) => {
  await app.steer('next', { path: '/api/query', delay: 500, times: 100 });
  await app.start();
  await app.skipGuide();
  // Starts after the guide, so the change from guide to home is not taken for a shift.
  const moved = await watchShifts(app.page);

  await app.sees('为你推荐');
  await app.comesToRest();
  expect(await moved()).toEqual([]);
});

journey('a visitor turns the carousel, and is measured while she reads on', async (app) => {
  await app.startAs('visitor');
  const feed = new HomeFeed(app);
  const carousel = app.shown('top-banner');
  const fingers = await Fingers.on(app.page);

  // Backwards, which it never does by itself.
  const page = async () => Number((await carousel.getByLabel(/^第/).ariaSnapshot()).match(/\d/));
  await app.until(async () => {
    // The page is read anew for each try, because the carousel also turns by itself between tries.
    const before = await page();
    await fingers.drag([
      [50, 130],
      [330, 130],
    ]);
    // With three pages this is the one before: 1 leads to 3, 2 to 1, and 3 to 2. A turn forwards,
    // say from 1 to 2, does not satisfy it.
    return (await page()) === ((before + 1) % 3) + 1;
  });

  // Until this section is filled, she would also see the one below it.
  await app.sees('为你推荐');
  await feed.scrollTo(300);
  // A section counts once it has been in view for a second and a half.
  await app.until(async () => {
    // Two seconds are enough for the second and a half. Should no event have come, the scroll to
    // the top and back starts a fresh viewing for the next round.
    await app.page.waitForTimeout(2000);
    await app.tap('tab', '选衣');
    await app.tap('tab', '首页');
    await feed.scrollTo(0);
    await feed.scrollTo(300);
    return (await app.events('view_home')).length;
  });
  expect(await app.events('view_home')).toMatchObject([{ column: 'NewArrival', click: 0 }]);
});

journey('she filters the photos while answers are late', async (app) => {
  await app.startAs('visitor');
  const feed = new HomeFeed(app);
  const tag = (name: string) => feed.list.getByRole('radio', { name, exact: true });
  await feed.scrollToPosts();

  await app.steer('next', { field: 'customer_photo_summary', delay: 1000 });
  await tag('通勤').tap();
  // The old posts must vanish with the tap itself, while the answer for 通勤 is still a second away.
  expect(await feed.posts.count()).toBe(0);
  await tag('晚宴').tap();
  await app.sees('仅展示社区近期内容');
  await app.comesToRest();
  // By now the late answer for 通勤 has come as well; it must not replace or add to the three posts
  // of 晚宴.
  await app.until(async () => (await feed.posts.count()) === 3);
  expect(await app.variablesOf('customer_photo_summary')).toEqual(
    ['-1', '1', '5'].map((photo_tag_id) => ({ page: 1, per_page: 20, photo_tag_id })),
  );

  await feed.posts.first().getByLabel('点赞').tap();
  await new SignInForm(app).page.waitFor();
  // The like opens the sign-in form instead, and no request may leave on her behalf.
  expect(await app.variablesOf('LikeCustomerPhoto')).toEqual([]);
});

journey('without recommendations she has no personal closet', async (app) => {
  await app.startAs('visitor');
  const feed = new HomeFeed(app);
  await app.sees('为你推荐');

  await app.openRoute('Privacy');
  await app.page.getByRole('switch').filter({ visible: true }).last().tap();
  await app.goBackTo('Home');
  await app.page.getByText('为你推荐').waitFor({ state: 'detached' });

  await feed.scrollToEnd();
  expect(await feed.titles).toEqual(['精品穿搭', '会员真实体验', '会员穿搭社区']);
  const bar = await feed.list.getByRole('radiogroup').boundingBox();
  // The feed has been scrolled to its end, yet the tag bar still stands 44 pixels from the top: it
  // sticks there rather than scrolling away.
  expect(bar?.y).toBe(44);
});

journey('the members’ stories are large at the first visit only', async (app) => {
  const width = async () => {
    await new HomeFeed(app).scrollToPosts();
    return (await app.page.getByRole('button', { name: '通勤一周' }).boundingBox())?.width;
  };
  await app.startAs('visitor');
  expect(await width()).toBe(166);
  // A reload keeps what the browser has stored, so the app can tell this visit from the first; the
  // card shrinks from 166 to 102 pixels.
  await app.page.reload();
  expect(await width()).toBe(102);
});

journey('a visitor without a persona is led to its introduction first', async (app) => {
  // Only the app's part of the earlier visit is handed over. The rest is left out, so no persona
  // is known.
  await app.start({ app: earlierVisit('visitor', null).app });
  await app.arrivesAt('SigninedPersonaIntroduction');
});

journey('after her sign-in she is led through telephone, persona and sales code', async (app) => {
  // The empty userPersonaStore overrides the one that startAs would bring, so the introduction
  // opens and has to be left first.
  await app.startAs('visitor', { salesCode: true }, { ...WITH_WECHAT, userPersonaStore: {} });
  await app.leaveIntroduction();
  const feed = new HomeFeed(app);
  await feed.scrollToPosts();
  await feed.posts.first().getByLabel('点赞').tap();
  await signInByWeChat(app);
  await bindTelephone(app);

  await app.passPersona();
  await app.tap('button', '跳过此步');
});

journey('one who signs in on her way to a plan gets there after the binding', async (app) => {
  await app.startAs('visitor', {}, WITH_WECHAT);
  await app.tap('button', '选衣、收衣、归还、换新');
  expect(await app.events('banner_home')).toEqual([{ url: '/plans' }]);
  await signInByWeChat(app);
  await bindTelephone(app);

  await app.arrivesAt('JoinMember');
});

journey(
  'a member who signs in far down the visitor’s feed starts her own at its top',
  async (app) => {
    // This WeChat account is already a member's, so no telephone has to be bound after the
    // sign-in.
    await app.startAs('visitor', { weChat: 'member' }, WITH_WECHAT);
    const feed = new HomeFeed(app);
    await feed.scrollToPosts();
    await app.sees('回顶部');
    await feed.posts.first().getByLabel('点赞').tap();
    await signInByWeChat(app);

    await app.sees('活跃中');
    // The tab is called 回顶部 far down the feed and 首页 at its top, so its name tells where she has
    // landed.
    await app.sees('首页');
  },
);

// Each customer is paired with the one title that may remain. The list of titles is turned into a
// string for the comparison, so a second title would add a comma and fail it.
for (const [customer, title] of [
  ['member', '场景风格'],
  ['visitor', '会员穿搭社区'],
] as const) {
  journey(`when all requests of a ${customer} fail, no title stands over nothing`, async (app) => {
    // Seeding comes before the failures are set up, because its customerId is needed for the
    // start.
    const { customerId } = await app.steer<SeedAnswer>('seed', { customer });
    for (const path of ['/api/query', '/market/api/query']) {
      await app.steer('next', { path, status: 500, times: 1000 });
    }
    await app.start(earlierVisit(customer, customerId));
    await app.comesToRest();

    const feed = new HomeFeed(app);
    await feed.scrollTo(1e6);
    // Going down and up again gives the sections further below a chance to ask, and the pull makes
    // them ask once more; all of it fails.
    await feed.scrollTo(0);
    await feed.pull();
    // Under these two stand the built-in tiles, and the two built-in tags.
    await app.until(async () => String(await feed.titles) === title);
  });
}
