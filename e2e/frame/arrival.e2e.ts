import path from 'node:path';
import type { Locator } from 'playwright-core';
import { SAMPLE_TELEPHONES } from '@/service/areas/customers/sampleCustomers';
import type { App } from '../support/App';
import { Fingers } from '../support/Fingers';
import { journeys } from '../support/journeys';
import { SignInForm } from '../support/SignInForm';

const journey = journeys();

const MEMBER = SAMPLE_TELEPHONES.member;
const SIGN_IN = '已有账号，立即登入';
const PHOTO = path.join(__dirname, '../../assets/images/brand/app_icon.png');

const customer = (app: App) => app.saved('currentCustomer');

const sent = async (app: App, what: string) =>
  (await app.requests()).filter(({ endpoint, fields }) => [endpoint, ...fields].includes(what));

const firstArguments = async (app: App, method: string) =>
  (await app.sdkCalls()).filter((call) => call.method === method).map(({ args }) => args[0]);

async function openForm(app: App, storage?: Record<string, string>) {
  await app.start(storage);
  await app.tap('button', '同意');
  await app.tap('button', SIGN_IN);
  return new SignInForm(app);
}

async function changeAvatar(app: App) {
  await app.page.getByRole('button', { name: /^头像/ }).filter({ visible: true }).tap();
  const chooser = app.page.waitForEvent('filechooser');
  await app.tap('button', '更换头像');
  await (await chooser).setFiles(PHOTO);
}

async function doubleTap(app: App, target: Locator) {
  await target.tap({ trial: true });
  const box = await target.boundingBox();
  if (!box) throw new Error(`${target} is not drawn`);
  await (await Fingers.on(app.page)).doubleTap([box.x + box.width / 2, box.y + box.height / 2]);
}

journey('from the first start to a new avatar, and out again', async (app) => {
  const form = await openForm(app);
  await form.agree();
  const code = await form.askForCode(MEMBER);
  await app.page.keyboard.type(code);
  await app.arrivesAt('Home');

  expect((await sent(app, '/profile')).map(({ body }) => body)).toMatchObject([
    { customer: { telephone: MEMBER, verification_code: code } },
  ]);
  expect(await firstArguments(app, 'track')).toEqual(
    expect.arrayContaining([
      'guide_login',
      'mobile_11_full',
      'sms_signin',
      'sms_signin_sent',
      'sms_signin_verify',
    ]),
  );
  expect(await firstArguments(app, 'pageEnterTo')).toEqual(['Guide', 'Home']);
  await app.until(async () => (await customer(app)).id);

  await app.page.reload();
  await app.openProfile();
  await app.sees('晚晴');
  await changeAvatar(app);
  await app.sees('更换成功');
  await app.page.locator('img[alt="头像"][src*="/uploads/"]:visible').waitFor();

  await app.signOut();
  await app.sees(SIGN_IN);
  expect(await sent(app, 'SignOutCustomer')).toHaveLength(1);
  await app.until(async () => (await customer(app)).id === null);
  expect(await app.page.context().cookies()).toEqual([]);

  // The agreement is not asked again, and nothing of her is left in the form.
  await app.tap('button', SIGN_IN);
  expect(await form.telephone.inputValue()).toBe('');
});

journey('the same road with the service failing at each step once', async (app) => {
  await app.page.clock.install();
  await app.steer('next', { field: 'banner_group', status: 500, times: 7 });
  const form = await openForm(app);
  await form.agree();

  await app.steer('next', { field: 'SendVerificationCode', errors: ['发送过于频繁'] });
  await form.telephone.fill(MEMBER);
  await form.button('发送验证码').tap();
  await form.closeAlert('发送过于频繁');
  await form.button(/^\d+秒$/).waitFor();

  const askAgain = async () => {
    await app.page.clock.runFor(61_000);
    return form.askForCode(MEMBER);
  };
  await askAgain();
  await form.code.fill('0000');
  await form.button('登入').tap();
  await form.closeAlert('验证码不正确');

  const failures = [
    { path: '/profile', status: 500 },
    { path: '/profile', raw: '<h1>Bad gateway</h1>' },
    // The answer names a customer, but starts no session.
    { path: '/profile', raw: '{"id": 1}' },
  ];
  for (const [place, failure] of failures.entries()) {
    await app.steer('next', failure);
    await form.button('登入').tap();
    await app.until(async () => (await sent(app, '/profile')).length === place + 2);
    if (!failure.raw?.startsWith('{')) await form.closeAlert('网络异常，请稍后重试');
    await form.button('登入').waitFor();
  }

  await app.steer('next', { field: 'me', member: 'telephone', status: 500 });
  await form.code.fill(await form.lastCode(MEMBER));
  await app.until(async () =>
    (await sent(app, '/static/sigerr')).some(
      ({ query }) => query.message === 'signin_user_ready_error',
    ),
  );
  await form.closeAlert('网络异常，请稍后重试');
  // The code is used up, and she needs no other one: her record is asked for until it comes.
  await app.arrivesAt('Home');
  await app.until(async () => (await customer(app)).cookie);

  await app.steer('next', { field: 'me', status: 500 });
  await app.page.reload();
  await app.openProfile();
  await app.sees('晚晴');

  await app.steer('next', { field: 'UpdateCustomer', status: 500 });
  await changeAvatar(app);
  await app.until(async () => (await sent(app, 'UpdateCustomer')).length);
  await changeAvatar(app);
  await app.sees('更换成功');

  await app.steer('next', { field: 'SignOutCustomer', status: 500 });
  await app.signOut();
  await app.sees(SIGN_IN);
  expect(await app.page.context().cookies()).toEqual([]);
});

journey('nothing goes on, and no SDK starts, until she has agreed', async (app) => {
  await app.start();
  await app.tap('button', '拒绝');
  await app.tap('button', SIGN_IN);
  await app.page.getByRole('link', { name: '《用户协议》' }).tap();
  await app.sees('米沃衣箱用户服务协议');
  await app.page.frameLocator('iframe').getByText('1. 服务内容').waitFor();
  await app.page.keyboard.press('Escape');

  await app.page.getByRole('link', { name: '《隐私政策》' }).tap();
  await app.sees('9. 联系我们');
  await app.tap('button', '返回按钮');
  expect(await firstArguments(app, 'initClient')).toEqual([]);

  await app.tap('button', '同意');
  await app.until(async () => (await firstArguments(app, 'initClient')).length);
  expect(await firstArguments(app, 'track')).not.toContain('guide_login');

  await app.tap('button', '开启我的专属衣橱');
  await app.arrivesAt('UserPersona');
  await app.tap('button', '返回按钮');
  await app.arrivesAt('Guide');
  await app.page.waitForFunction(() => document.querySelector('video')?.paused === false);
});

journey("the visitor's home is loaded while she signs in", async (app) => {
  await openForm(app);
  const filled = { image_url: expect.stringContaining('/pictures/') };
  const lists = [
    ['banners', 'nonSubscriberHomeTop'],
    ['banners', 'nonSubscriberHomeRentalProcess'],
    ['banners', 'nonMemberListBanner'],
    ['occasion', 'banners'],
    ['brands', 'banners'],
  ] as const;
  for (const [store, list] of lists) {
    const first = async () => ((await app.saved(store))[list] as object[] | undefined)?.[0];
    expect(await app.until(first)).toMatchObject(filled);
  }
});

journey('the form says what is missing, and sends nothing until it is complete', async (app) => {
  const form = await openForm(app);
  await form.telephone.fill('1280000000');
  expect(await form.code.isEditable()).toBe(false);
  expect(await form.button('发送验证码').isEnabled()).toBe(false);

  await form.telephone.fill('12800000001');
  await form.button('发送验证码').tap();
  await form.closeAlert('请输入正确的手机号码');

  const code = await form.askForCode(MEMBER);
  await form.code.fill(` ${code} `);
  await form.closeAlert('请阅读并同意用户协议');
  expect(await sent(app, '/profile')).toEqual([]);

  await form.agree();
  await form.button('登入').tap();
  await app.arrivesAt('Home');
});

journey('double taps, fast typing and going back and forth', async (app) => {
  const form = new SignInForm(app);
  const button = (name: string) => app.page.getByRole('button', { name, exact: true });
  await app.start();
  await doubleTap(app, button('同意'));
  await doubleTap(app, button(SIGN_IN));
  await form.agree();
  await form.telephone.pressSequentially(`${MEMBER}99`);
  await app.tapTwice('发送验证码');
  await form.code.and(app.page.locator(':focus')).waitFor();
  expect(await sent(app, 'SendVerificationCode')).toHaveLength(1);

  // Both ways out of an agreement page leave the form as it was.
  const agreementPage = app.page.getByRole('dialog', { name: '协议页' });
  const waysOut = [
    ['《用户服务协议》', '1. 服务内容', () => doubleTap(app, button('关闭协议页'))],
    ['《隐私政策》', '2. 设备权限', () => app.page.keyboard.press('Escape')],
  ] as const;
  for (const [name, heading, leave] of waysOut) {
    await form.page.getByRole('link', { name }).tap();
    await agreementPage.frameLocator('iframe').getByText(heading).waitFor();
    await leave();
    await agreementPage.waitFor({ state: 'detached' });
    expect(await form.telephone.inputValue()).toBe(MEMBER);
  }

  // She gives a request up. Its failure arrives when the next form is open.
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await app.page.route('/profile', (route) => released.then(() => route.continue()));
  await form.code.fill('0000');
  await doubleTap(app, form.button('登入'));
  await form.button(/^登入中/).waitFor();
  await app.page.keyboard.press('Escape');
  await app.tap('button', SIGN_IN);
  await form.agree();
  expect(await form.telephone.inputValue()).toBe('');
  release();
  await app.until(async () => (await sent(app, '/static/sigerr')).length);
  expect(await firstArguments(app, 'show')).toEqual([]);

  await app.page.keyboard.type(await form.askForCode(MEMBER));
  await app.openProfile();
  expect(await sent(app, '/profile')).toHaveLength(2);

  await doubleTap(app, button('退出登入'));
  await app.sees(SIGN_IN);
  expect(await sent(app, 'SignOutCustomer')).toHaveLength(1);
});

journey('from the one-click page to the form, and back to sign in with one click', async (app) => {
  const form = new SignInForm(app);
  await app.start({ 'standIns.oneClickSupported': 'true' });
  await app.tap('button', '同意');
  await app.page.evaluate(() => {
    window.standIns.answerNext('oneClickSignIn', 'loginAuth', { code: 8000 });
    window.standIns.answerNext('oneClickSignIn', 'loginAuth', { code: 6000, loginToken: 'token' });
  });
  await app.tap('button', SIGN_IN);
  await form.button('本机号登入').tap();

  await app.sees('登入成功');
  await app.arrivesAt('Home');
  expect((await sent(app, '/profile')).map(({ body }) => body)).toMatchObject([
    { customer: { jverification_login_token: 'token' } },
  ]);
});

journey('WeChat needs the agreement too, and may be cancelled', async (app) => {
  await app.page.clock.install();
  await app.steer('seed', { customer: 'visitor', weChat: 'member' });
  const form = await openForm(app, { 'standIns.weChatInstalled': 'true' });
  const tapWeChat = async () => {
    await app.page.clock.runFor(2000);
    await doubleTap(app, form.button('微信登入'));
  };
  await form.button('微信登入').tap();
  await form.closeAlert('请阅读并同意用户协议');
  await form.agree();

  await app.page.evaluate(() => window.standIns.answerNext('weChat', 'authorise', { errCode: -2 }));
  await tapWeChat();
  await app.until(async () => (await firstArguments(app, 'authorise')).length);
  await form.button('登入').waitFor();

  await app.steer('next', { path: '/authentications/wechat_native', delay: 1500 });
  await tapWeChat();
  await form.button(/^微信登入中/).waitFor();
  await app.tap('tab', '我的');
  await app.sees('晚晴');
  expect(await firstArguments(app, 'authorise')).toHaveLength(2);
});

journey('a visitor signs up from a tab, and stays there', async (app) => {
  const form = new SignInForm(app);
  await app.startAs('visitor');
  await app.tap('tab', '我的');
  await app.tap('button', '登入/注册');
  await form.agree();
  await form.code.fill(await form.askForCode('13912345678'));
  await form.isGone();
  await app.arrivesAt('UserPersona');
  await app.tap('button', '跳过');
  await app.sees('139****5678');
});
