import type { App } from '../support/App';
import { journeys } from '../support/journeys';
import { SignInForm } from '../support/SignInForm';

const journey = journeys();

/**
 * Playwright refuses to act on a locator that matches two elements, and an iframe in a hidden
 * screen would be a second match, hence the filter. The frame is looked up anew at each use, so
 * the result stays good when the page inside navigates.
 */
const frameOf = (app: App) => app.page.locator('iframe').filter({ visible: true }).contentFrame();
/**
 * The path is resolved against the app's own address, so the pages come from the same origin as
 * the app, and a path starting with a slash replaces the app's path and query.
 */
const addressOf = (app: App, path: string) => new URL(path, app.page.url()).href;
/**
 * The match must be exact because link texts contain one another: a loose 'JoinMember' would also
 * find 'JoinMemberList' and 'JoinMemberPromo'.
 */
const tapInPage = (app: App, text: string) => frameOf(app).getByText(text, { exact: true }).tap();

async function openPage(app: App, path: string, title: string, params?: object) {
  // params is spread last, so a uri in it would win over path.
  await app.openRoute('WebPage', { uri: addressOf(app, path), ...params });
  await app.sees(title);
}

const openTestPage = (app: App) => openPage(app, '/test_page', '网页调试');

/**
 * Gives one entry per matching call, each the list of its arguments. Callers therefore destructure
 * twice, as in [id, attributes] for a 'track' call.
 */
async function callsOf(app: App, method: string) {
  return (await app.sdkCalls()).filter((call) => call.method === method).map(({ args }) => args);
}

/** Shares to Moments from the open panel, and gives what WeChat got. */
async function share(app: App) {
  // The first recorded call is taken below, so the record has to start empty: a second share in
  // the same journey would otherwise read the first message again.
  await app.page.evaluate(() => window.standIns.reset());
  await app.tap('button', '朋友圈');
  // The call comes some time after the tap. Until then [0] is undefined, which keeps app.until
  // asking.
  const [message] = await app.until(async () => (await callsOf(app, 'shareToTimeline'))[0]);
  // The panel must be gone before the caller goes on, since its next step may be a tap in the page
  // beneath.
  await app.page.getByText('朋友圈').waitFor({ state: 'detached' });
  return message;
}

/** By the links of the test page. The advisor's two and the promo code open no screen. */
const SCREENS = {
  Account: 'Account',
  Brand: 'Brand',
  Collection: 'Collection',
  Contract: 'Contract',
  FAQ: 'Helper',
  JoinMember: 'JoinMember',
  JoinMemberList: 'JoinMemberList',
  JoinMemberPromo: 'JoinMember',
  MyCustomerPhotos: 'MyCustomerPhotos',
  Product: 'Details',
  MallProductDetails: 'MallProductDetails',
  RateService: 'RateService',
  Referral: 'Referral',
  Coupon: 'Coupon',
  StyleAndSize: 'StyleAndSize',
  TransferMember: 'TransferMember',
  RecommendEntrance: 'RecommendEntrance',
  OtherCustomerHome: 'OtherCustomerHome',
  CreditAccount: 'CreditAccount',
  Mall: 'Mall',
  Home: 'Home',
  SalesmanCenter: 'SalesmanCenter',
  BenefitCenters: 'BenefitCenters',
  SpecialActivity: 'SpecialActivity',
  MothActivity: 'MothActivity',
  HybridCollctions: 'HybridCollctions',
};

journey('every keyword of the test page opens its screen', async (app) => {
  await app.startAs('member');
  // The key is the text of the link and the value the route expected, so tapping 'FAQ' must arrive
  // at 'Helper'. The test page is opened anew in each round because the tap before has led away
  // from it.
  for (const [link, route] of Object.entries(SCREENS)) {
    await openTestPage(app);
    await tapInPage(app, link);
    await app.arrivesAt(route);
  }

  await openTestPage(app);
  await tapInPage(app, 'Clothing');
  // This keyword leads to a tab, so the selected tab is checked in place of a route from the
  // table.
  await app.page.getByRole('tab', { name: '选衣', selected: true }).waitFor();

  for (const link of ['WechatSubscribe', 'Advisor']) {
    await openTestPage(app);
    // A steer for 'next' is used up by one answer, so it is set again for each link. With the
    // settings refused, the app offers the button for adding the advisor by hand.
    await app.steer('next', { field: 'wechat_subscribe_message_config', errors: ['暂不可用'] });
    await tapInPage(app, link);
    await app.tap('button', '主动添加时尚顾问');
    await app.arrivesAt('WechatAdvisor');
    await app.page.keyboard.press('Escape');
    await app.page.getByRole('tab', { name: '选衣', selected: true }).waitFor();
  }
});

journey('a visitor signs in first where a link leads to what is hers', async (app) => {
  await app.startAs('visitor');
  // Closing the sign-in page must bring her back to the test page, which is why that page is
  // opened once for the whole loop. A link that lost the page would make the next tap fail.
  const ofHers = [
    'Contract',
    'JoinMember',
    'JoinMemberList',
    'JoinMemberPromo',
    'MyCustomerPhotos',
    'Referral',
    'Coupon',
    'TransferMember',
    'RecommendEntrance',
    'CreditAccount',
    'SalesmanCenter',
    'BenefitCenters',
  ];
  await openTestPage(app);
  for (const link of ofHers) {
    await tapInPage(app, link);
    await app.tap('button', '关闭登入页');
  }

  // The link is tapped once, before she signs in. Arriving at RateService afterwards shows that
  // the destination was kept through the sign-in.
  await tapInPage(app, 'RateService');
  await new SignInForm(app).signInAs('member');
  await app.arrivesAt('RateService');
  // Only there for a tote of hers.
  await app.tap('button', '我知道了');
});

journey('a promotion page gives a code away, or says why not', async (app) => {
  await app.startAs('registered');
  await openTestPage(app);
  // Spoils one answer only, so the same link, tapped again below, succeeds.
  await app.steer('next', { field: 'SavePromoCodeToWallet', errors: ['活动已结束'] });
  await tapInPage(app, 'SavePromo');
  await app.sees('活动已结束');
  await app.tap('button', '好的');

  await tapInPage(app, 'SavePromo');
  await app.tap('button', '去使用');
  await app.arrivesAt('JoinMember');
  // toMatchObject compares the length of arrays too, so the two taps must have left exactly one
  // code in the store.
  expect(
    await app.page.evaluate(
      async () => (await window.workbench()).stores.couponStore.validPromoCodes,
    ),
  ).toMatchObject([{ code: 'NEWYEAR80' }]);
});

journey('the messages of the test page refresh, retitle, open and close', async (app) => {
  await app.startAs('member');
  // The route is opened from within the page because onFinishedQuiz is a function, and evaluate
  // cannot carry functions over as arguments.
  await app.page.evaluate(
    (uri) => {
      // The inner quotes make the saved text valid JSON. The route is read when the callback runs,
      // so finding 'Home' at the end proves that the web page had already closed by then.
      const onFinishedQuiz = () => localStorage.setItem('afterQuiz', `"${window.currentRoute()}"`);
      window.openRoute('WebPage', { uri, onFinishedQuiz });
    },
    addressOf(app, '/test_page'),
  );
  await app.sees('网页调试');

  // Each row holds the message to tap, the fields the server will answer with, and the value that
  // must then turn up in a store. For the second row, credit_account.balance of 4321 must become
  // customer.balance.
  const REFRESHES = [
    ['query_coupons', { used_coupons: [{ title: '用过的券' }] }, '用过的券'],
    ['query_purchase_credit', { credit_account: { balance: 4321 } }, 4321],
    ['query_customer', { nickname: '新昵称' }, '新昵称'],
  ] as const;
  const known = () =>
    app.page.evaluate(async () => {
      const { currentCustomerStore: customer, couponStore } = (await window.workbench()).stores;
      return [couponStore.usedCoupons[0]?.title, customer.balance, customer.nickname];
    });
  for (const [type, answer, news] of REFRESHES) {
    // Each answer has a single key, which also tells app.steer which member of me to replace,
    // 'used_coupons' in the first row.
    const [member] = Object.keys(answer);
    await app.steer('next', { field: 'me', member, data: { me: { id: '1001', ...answer } } });
    await tapInPage(app, type);
    // The refresh runs on after the tap, so the stores are asked repeatedly until the new value is
    // among the three.
    await app.until(async () => (await known()).includes(news));
  }

  await frameOf(app)
    .locator('body')
    .evaluate(() => {
      // Among these are broken JSON, JSON that is no object, a title that is no text and a route
      // that does not exist. Nothing is checked right after posting them: the proper title and
      // link that follow must still work.
      const ODD = [
        '',
        '{',
        'null',
        '{"type":"title","title":{}}',
        '{"type":"link","route_name":"No"}',
      ];
      for (const text of ODD) window.postMessage(text);
    });
  await tapInPage(app, 'title');
  await app.sees('页面发来的标题');
  await tapInPage(app, 'link');
  await app.arrivesAt('AboutUs');
  await app.page.keyboard.press('Escape');
  // Comes last because it closes the page. The link before it opens a screen on top, from which
  // Escape returns to the test page.
  await tapInPage(app, 'quiz');
  await app.arrivesAt('Home');
  expect(await app.saved('afterQuiz')).toBe('Home');
});

journey('above a foreign page stands the end of its host, however long it is', async (app) => {
  await app.startAs('member');
  // The end of a host name tells whose site it is, here shop.test, while anything may stand before
  // it. A heading too narrow for the whole name must therefore cut the beginning.
  const host = '1.mivora.cn.account-security-centre.verification.shop.test';
  await app.page.route(`https://${host}/**`, (route) => route.fulfill({ body: 'form' }));
  // The address arrives as an event from a native module, not through openRoute as in the other
  // journeys.
  await app.page.evaluate(
    (link) => window.standIns.emit('RNMivoraIntent', 'sensors_deeplink', link),
    `https://${host}/form`,
  );
  const title = app.page.getByRole('heading', { name: host });
  await title.waitFor();
  // The range measures the text at its full width, even where the heading clips it. Text starting
  // left of the box has lost its beginning, and text ending within the box shows its end. The one
  // pixel allows for fractional layout.
  const cut = await title.evaluate((heading) => {
    const bar = heading.getBoundingClientRect();
    const text = document.createRange();
    text.selectNodeContents(heading);
    const { left, right } = text.getBoundingClientRect();
    return { left: left < bar.left, right: right > bar.right + 1 };
  });
  expect(cut).toEqual({ left: true, right: false });
});

journey('a page is shared by its address, or as its messages say', async (app) => {
  await app.startAs('member');
  await app.page.evaluate(() => window.standIns.setSwitch('weChatInstalled', true));
  await openPage(app, '/test_page', '固定标题', { title: '固定标题' });
  await tapInPage(app, 'landing');
  await app.tap('button', '分享');
  // The address must be that of the page reached by 'landing', not of /test_page, while the title
  // given at opening stays in force.
  expect(await share(app)).toMatchObject({
    title: '固定标题',
    description: '每天穿新衣',
    webpageUrl: addressOf(app, '/promo/single_btn_page'),
  });

  // This message brings up the share panel by itself, so the share button of the app is not
  // tapped.
  await tapInPage(app, 'wechat_share');
  expect(await share(app)).toMatchObject({
    title: '送你一份穿搭灵感',
    webpageUrl: addressOf(app, '/promo/topic'),
  });

  await openPage(app, '/lottery_activity?round=2', '幸运抽奖');
  // The page has been given her id, and it has to be there before sharing, or its absence from the
  // shared address would prove nothing.
  await frameOf(app).getByText('customer_id').waitFor();
  await app.tap('button', '分享');
  // The pattern leaves no room for a further parameter: lottery_activity?app_version=1.2&round=2
  // matches, but the same address with customer_id between the two or after them does not.
  expect(await share(app)).toMatchObject({
    title: '幸运抽奖',
    webpageUrl: expect.stringMatching(/lottery_activity\?app_version=[\d.]+&round=2$/),
  });

  // Nor do the analytics learn who plays.
  await frameOf(app)
    .locator('html')
    .evaluate(() => void dispatchEvent(new Event('scroll')));
  // The report of a visit is looked for once the page has been left.
  await app.tap('button', '返回按钮');
  const read = await app.until(async () =>
    (await callsOf(app, 'track')).find(([id]) => id === 'finished_visit_web_page'),
  );
  // In the JSON text the address ends at a quote, so the quote does here what $ does in the
  // pattern above.
  expect(JSON.stringify(read)).toMatch(/lottery_activity\?app_version=[\d.]+&round=2"/);
});

journey('a lottery page reloads only when she signs in, and gives way to a screen', async (app) => {
  await app.startAs('visitor');
  await openPage(app, '/lottery_activity', '幸运抽奖');
  const source = () => app.page.evaluate(() => document.querySelector('iframe')?.src);
  expect(await source()).not.toContain('customer_id');
  await app.page.evaluate(async () => {
    const { currentCustomerStore } = (await window.workbench()).stores;
    // Brings up the sign-in over the open page from the app's side, so that nothing in the page
    // itself causes the reload.
    currentCustomerStore.setVerificationCodeModalVisible(true);
  });
  await new SignInForm(app).signInAs('member');
  await frameOf(app).getByText('customer_id').waitFor();

  await tapInPage(app, '查看我的奖品');
  await app.arrivesAt('Coupon');
  // Escape from Coupon must lead to Home and not to the lottery page, which shows that the coupon
  // screen took the page's place instead of lying on top.
  await app.page.keyboard.press('Escape');
  await app.arrivesAt('Home');
});

journey(
  "back walks the page's history, and each scrolled page reports the share read",
  async (app) => {
    await app.startAs('visitor');
    const historyLength = () => app.page.evaluate(() => history.length);
    const lengthBefore = await historyLength();
    // Puts the lower edge of the window at the given share of the page. With a page 2000 high and
    // a window of 800, 0.6 scrolls to 1200 - 800 = 400. The listener is added before scrolling so
    // the event cannot be missed, but if the position does not change no event comes and the call
    // hangs.
    const scrollTo = (share: number) =>
      frameOf(app)
        .locator('html')
        .evaluate(
          (page, part) =>
            new Promise((resolve) => {
              addEventListener('scroll', resolve);
              window.scrollTo(0, page.scrollHeight * part - innerHeight);
            }),
          share,
        );

    await openPage(app, '/promo/topic', '本周穿搭灵感');
    await scrollTo(0.6);
    await frameOf(app)
      .locator('body')
      .evaluate(() => {
        // Two changes of address within the same document, then a real navigation, so the frame
        // gathers history of each kind.
        location.hash = 'end';
        history.pushState(null, '', '?page=2');
        location.href = '/agreement';
      });
    await app.sees('用户服务协议');
    await tapInPage(app, '《隐私政策》');
    await app.sees('隐私政策');
    for (const title of ['用户服务协议', '本周穿搭灵感']) {
      await app.tap('button', '返回按钮');
      await app.sees(title);
    }
    await scrollTo(1);
    // Going back does not by itself shorten history.length, so an equal length means the frame's
    // navigations left no entries in the window's history.
    expect(await historyLength()).toBe(lengthBefore);
    // One step leaves the topic page, so its hash and pushState changes got no steps of their own.
    await app.tap('button', '返回按钮');
    await app.arrivesAt('Home');

    const reports = await app.until(async () => {
      const ofTopic = (await callsOf(app, 'track'))
        .filter(([id]) => id === 'finished_visit_web_page')
        .map(([, attributes]) => attributes as { url: string })
        .filter(({ url }) => url.includes('/promo/topic'));
      // The topic page was read twice, before the agreement and after coming back. Null keeps
      // app.until waiting for the second report.
      return ofTopic.length > 1 ? ofTopic : null;
    });
    // The first reading stopped at 0.6 and counts as 50%, so the share is rounded down to a step.
    expect(reports).toMatchObject([{ percent: '50%' }, { percent: '100%' }]);
  },
);

journey('an article loses its header and footer, and its links open screens', async (app) => {
  await app.startAs('visitor');
  await app.page.route('**/s/article*', (route) =>
    route.fulfill({
      contentType: 'text/html; charset=utf-8',
      body: `<title>文章</title><h1 class="rich_media_title">标题</h1><p class="rich_media_area_extra">留言</p>
        <a href="/brands/2" data-linktype="2" onclick="return false">青芜</a>`,
    }),
  );
  await openPage(app, '/s/article?from=mp.weixin.qq.com', '文章', { actions: ['remove_header'] });
  // The lost href is the sign that the app has reworked the page. Reading the text earlier could
  // still find the heading and the comments.
  await frameOf(app).locator('a:not([href])').waitFor();
  expect(await frameOf(app).locator('body').innerText()).toBe('青芜');
  // The link's own handler returns false and its href is gone, so the brand screen can only come
  // from the app.
  await tapInPage(app, '青芜');
  await app.arrivesAt('Brand');
});

journey('what must not load, or cannot, says so, and no page takes the window', async (app) => {
  await app.startAs('visitor');
  // A script address, the app's own root, an address without a host and an object instead of a
  // text must all end in the same notice. title and actions have wrong types as well and must not
  // get in the way.
  for (const uri of ['javascript:parent.document.write(1)', addressOf(app, '/'), 'http://', {}]) {
    await app.openRoute('WebPage', { uri, title: {}, actions: 1 });
    await app.sees('链接可能已经失效');
    await app.tap('button', '返回按钮');
    await app.arrivesAt('Home');
  }

  await app.page.route('http://shop.test/', (route) => route.abort());
  await app.openRoute('WebPage', { uri: 'http://shop.test/' });
  await app.sees('请检查网络后再试一次');
  // Playwright asks the route registered last first, so this one takes over from the aborting one
  // and the reload succeeds.
  await app.page.route('http://shop.test/', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<button style="width: 100%; height: 300px" onclick="try { top.location = '/away' } catch { this.innerText = 'refused' }">leave</button>`,
    }),
  );
  await app.tap('button', '重新加载');
  await app.until(async () => {
    // A touch on the screen counts as the user's own action, for which browsers are more lenient
    // about leaving the top window. The button is 300 high and full width so that this point hits
    // it, and the tap is repeated because the page may not be there yet.
    await app.page.touchscreen.tap(100, 200);
    return app.page.frameLocator('iframe').getByText('refused').isVisible();
  });
});
