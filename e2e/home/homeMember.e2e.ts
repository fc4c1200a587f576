/*
 * Takes members through their home: to-dos, photos, weather, renewal, popups and reloading. The
 * journeys seed a membership state, act through visible labels, and then compare the requests sent
 * with those expected, often by count, because loading twice is a failure too. Greetings depend on
 * the hour, so setHour comes before the start where one is checked. Changes on the service's side
 * are made through steer and reach the app only when it asks again.
 */
import type { App } from '../support/App';
import { HomeFeed } from '../support/HomeFeed';
import { journeys } from '../support/journeys';
import { PaymentApps } from '../support/PaymentApps';
import { SignInForm } from '../support/SignInForm';

const journey = journeys();

const USUAL_TITLES = '会员服务 活动专区 随心租专区 时尚专题 场景风格 精品穿搭 刚刚返架 精选晒单';
const OFFER_TITLES =
  '回归精选美衣 活动专区 随心租专区 精品穿搭 刚刚返架 时尚专题 场景风格 精选晒单';

/** Of all sections, down to the posts. */
async function hasTitles(app: App, titles: string) {
  // Scrolling down first makes every section load; the titles are then polled until they agree in
  // number and order. The return to the top puts the feed back where the next steps expect it.
  const feed = new HomeFeed(app);
  await feed.scrollToPosts();
  await app.until(async () => (await feed.titles).join(' ') === titles);
  await feed.scrollTo(0);
}

async function openCities(app: App) {
  await app.tap('button', '天气');
  await app.tap('button', '更改');
  await app.sees('热门城市');
}

/**
 * The group narrows the search, since a city's name may also stand elsewhere on the screen.
 */
const tapHotCity = (app: App, name: string) =>
  app.page.getByRole('group', { name: '热门城市' }).getByRole('button', { name }).tap();

/** In the phone's time zone. */
const setHour = (app: App, hour: number) =>
  app.page.clock.setSystemTime(new Date(Date.now()).setUTCHours(hour - 8));

journey('a member follows her to-do, and a pull brings the next one', async (app) => {
  // Nine o'clock is set as 01:00 UTC. The later absence of 180 minutes brings the clock to noon,
  // which is why the greeting changes from 上午好 to 中午好.
  await setHour(app, 9);
  await app.startAs('member', { tote: 'shipped', pastTotes: 0 });
  await app.sees('上午好，晚晴');
  await app.sees('活跃中');
  await hasTitles(app, USUAL_TITLES);

  await app.tap('button', '查看物流');
  await app.arrivesAt('ExpressInformation');
  expect(await app.routeParams()).toMatchObject({ toteId: 3007 });
  await app.page.getByText('快递单号').waitFor();
  // Selecting everything yields just the line with the number, so that is the only text on the
  // screen open to selection.
  await app.page.keyboard.press('ControlOrMeta+A');
  const selected = await app.page.evaluate(() => getSelection()?.toString().trim());
  expect(selected).toMatch(/^快递单号: \w+$/);
  await app.goBackTo('Home');

  await app.steer('do', { action: 'deliverTote' });
  // The delivery happened on the service alone; without the pull the home would go on showing the
  // shipped tote.
  await new HomeFeed(app).pull();
  await app.sees('开通raz');
  await app.stayAway(180);
  await app.sees('中午好，晚晴');
});

journey('she reads the photos to their end, likes one, and returns to the top', async (app) => {
  await app.startAs('member');
  const feed = new HomeFeed(app);
  await feed.scrollToEnd();
  const pages = await app.variablesOf('customer_photo_summary');
  // Four pages, each asked for once and in order. A repeated page or a fifth request would break
  // the equality.
  expect(pages).toEqual([1, 2, 3, 4].map((page) => ({ page, per_page: 20 })));
  await app.sees('晒单赢奖励');

  await app.until(async () => {
    // The target lies far beyond the end. One scroll may not do, because the feed can still grow,
    // so it is repeated until the last post is the expected one.
    await feed.scrollTo(1e6);
    return (await feed.posts.last().textContent())?.includes('白露');
  });
  const post = feed.posts.last();
  // An empty or wordy label counts as zero likes, so a post without likes must show 1 after the
  // tap.
  const likes = Number(await post.getByLabel('点赞').textContent()) || 0;
  await post.getByLabel('点赞').tap();
  await app.comesToRest();
  expect(await post.getByLabel('取消点赞').textContent()).toBe(String(likes + 1));
  expect(await app.variablesOf('LikeCustomerPhoto')).toEqual([
    { input: { customer_photo_id: '7065' } },
  ]);

  const photo = post.getByRole('img', { name: '晒单' });
  // Scrolls there, also when the picture arrives meanwhile and takes its placeholder's place.
  await photo.tap({ trial: true });
  // Taken after the trial tap, which may scroll. The dispatched click that follows does not
  // scroll, so this is the place she has to come back to.
  const offset = await feed.offset;
  await photo.dispatchEvent('click');
  await app.arrivesAt('CustomerPhotoDetails');
  await app.goBackTo('Home');
  await app.comesToRest();
  expect(await feed.offset).toBe(offset);

  await app.tap('tab', '回顶部');
  await app.until(async () => (await feed.offset) === 0);
  await app.sees('首页');
});

journey('she moves to a city in another season, and a second change fails', async (app) => {
  await app.startAs('member');
  await openCities(app);

  // The answer for a city that she tapped first comes last.
  await app.steer('next', { field: 'weather_city_season_changed', delay: 4000 });
  await tapHotCity(app, '广州');
  await tapHotCity(app, '北京');
  await app.page.getByText(/^当前北京市季节为.季，是否确定切换？$/).waitFor();
  // Resting here lets the delayed answer for 广州 arrive before she confirms. If it replaced the
  // newer choice, the wrong city would be sent.
  await app.comesToRest();
  await app.tap('button', '确定切换');
  await app.page.getByText(/^切换成功，未来一周平均温度-?\d+°C$/).waitFor();
  await app.sees('北京');

  await app.steer('next', { field: 'UpdateCustomerWeatherCity', status: 500 });
  await openCities(app);
  await tapHotCity(app, '广州');
  await app.tap('button', '确定切换');
  await app.sees('切换失败');
  await app.sees('广州');
  // The failed change is in the list as well. She taps the short name, and the request carries the
  // full one with 市.
  expect(await app.variablesOf('UpdateCustomerWeatherCity')).toEqual(
    ['北京市', '广州市'].map((city_name) => ({ input: { city_name } })),
  );

  await app.tap('button', '天气');
  // After the refusal the forecast still has to name the city of the last change that succeeded.
  await app.sees('北京市');
  await app.tap('button', '天气');
  await app.shown('forecast').waitFor({ state: 'detached' });
});

journey(
  'she lets the phone find her city',
  async (app) => {
    await app.startAs('member');
    await openCities(app);
    await app.tap('button', '重新定位');
    // The phone's position, 23.1 north and 113.3 east, lies in 广州. The group matters here, because
    // the same name is among the hot cities.
    await app.page.getByRole('group', { name: '当前城市' }).getByText('广州').tap();
    await app.arrivesAt('Home');
    await app.sees('广州');
  },
  { permissions: ['geolocation'], geolocation: { latitude: 23.1, longitude: 113.3 } },
);

journey('a paused member resumes, at her second try', async (app) => {
  await app.startAs('member', { membership: 'onHold' });
  await app.sees('暂停中');
  const resume = async () => {
    await app.tap('button', '提前恢复');
    await app.tap('button', '确定');
  };

  // The refusal comes inside a normal answer, not as a failed request. It is used up by the first
  // try, so the second reaches the service.
  const refusal = { ReactivateSubscription: { errors: ['暂时不能恢复'] } };
  await app.steer('next', { field: 'ReactivateSubscription', data: refusal });
  await resume();
  await app.sees('暂时不能恢复');

  await resume();
  await app.sees('恢复会员成功');
  await app.sees('活跃中');
});

journey('a lapsed member gets her offer, renews, and has the usual feed back', async (app) => {
  await app.startAs('expired', { recallGifts: 3 });
  // The pattern stops after the hours, so running minutes and seconds cannot break it.
  await app.page.getByText(/^剩余时间：02天23时/).waitFor();
  await hasTitles(app, OFFER_TITLES);
  // Kept for the comparison after the change of tabs; the wait for recall_topic shows that the new
  // focus has done its work by then.
  const asked = await app.variablesOf('collection_hybrid');

  // Another focus redeems again, but reloads nothing.
  await app.tap('tab', '衣箱');
  await app.tap('tab', '首页');
  await app.until(async () => (await app.variablesOf('recall_topic')).length > 0);
  expect(await app.variablesOf('collection_hybrid')).toEqual(asked);

  await app.shown('recall-card').getByRole('button', { name: '立即续费' }).tap();
  await app.arrivesAt('JoinMember');
  expect(await app.routeParams()).toEqual({ ids: ['2'] });
  await app.shown('pay-plan').tap();
  const payment = new PaymentApps(app);
  await payment.choose('支付宝支付');
  await payment.finish('pay');
  // Any screen but JoinMember will do, as the journey opens the home itself.
  await app.until(() => app.page.evaluate(() => window.currentRoute() !== 'JoinMember'));

  await app.openRoute('Home');
  await app.sees('活跃中');
  await hasTitles(app, USUAL_TITLES);
});

journey('an activity takes the top card’s place, and a popup comes by itself', async (app) => {
  await app.startAs('member', { topActivity: true, popup: true });
  await app.page.getByLabel('popup_41').waitFor();
  await app.page.keyboard.press('Escape');
  await app.sees('活跃中');

  await app.shown('banner').first().tap();
  await app.arrivesAt('SpecialActivity');
});

journey('an unpaid fee opens its screen at the start', async (app) => {
  await app.startAs('member', { pendingToteOrder: 600 });
  await app.arrivesAt('ToteLockSlot');
});

journey('after she has signed in, each section of her home asks once', async (app) => {
  await setHour(app, 9);
  await app.startAs('visitor');
  await app.tap('tab', '我的');
  await app.tap('button', '登入/注册');
  await new SignInForm(app).signInAs('member');
  await app.comesToRest();
  // The hour moves on while another tab is in front, so the noon greeting shows that the home was
  // brought up to date on her return.
  await setHour(app, 12);
  await app.tap('tab', '首页');
  await app.sees('中午好，晚晴');
  await new HomeFeed(app).scrollToPosts();
  await app.comesToRest();
  expect(await app.variablesOf('collection_hybrid')).toHaveLength(1);
});

journey('after an hour in the background the feed and her record are loaded again', async (app) => {
  await app.startAs('member');
  // Returns the total so far, not the increase caused by this absence.
  const beAway = async (minutes: number) => {
    await app.stayAway(minutes);
    return (await app.variablesOf('collection_hybrid')).length;
  };

  expect(await beAway(50)).toBe(0);
  await app.steer('do', { action: 'expireMembership' });
  // 11 minutes alone would be too short. Together with the 50 before they make 61, which is past
  // the hour.
  expect(await beAway(11)).toBe(1);
  await app.sees('已过期');
  expect(await app.saved('currentCustomer')).toMatchObject({ isExpiredSubscriber: true });
  // The count began anew with the reload, so another 50 minutes load nothing and the total stays
  // at 1.
  expect(await beAway(50)).toBe(1);
});
