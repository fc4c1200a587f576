/*
 * Drives the customer app through binding a telephone number after a WeChat sign-in, and through
 * proving an identity before an order. Both forms get their code from askForCode, so the telephone
 * has to be filled in before the code is requested. A journey seeds a customer, steers the
 * service's next answer to a named field before the tap that triggers it, and then compares the
 * requests sent with the state the app saved. Counting requests is how double taps, lost answers
 * and late answers are told apart from correct behaviour.
 */
import type { SeedAnswer, SeedFlags } from '@/service/types';
import type { App } from '../support/App';
import { CartScreen } from '../support/CartScreen';
import { earlierVisit } from '../support/earlierVisit';
import { journeys } from '../support/journeys';
import { SignInForm } from '../support/SignInForm';

const journey = journeys();

const NEW_NUMBER = '13912345678';
const ANOTHERS_NUMBER = '13800000003';

const field = (app: App, placeholder: string) =>
  app.page.getByPlaceholder(placeholder).filter({ visible: true });

/**
 * The code is read back only after the request has been recorded and the answers are in. Looking
 * it up sooner could find no code for this number yet.
 */
async function askForCode(app: App, telephone: string) {
  await app.tap('button', '发送验证码');
  await app.until(async () => (await app.variablesOf('SendVerificationCode')).length);
  await app.allAnswered();
  return new SignInForm(app).lastCode(telephone);
}

/**
 * Fills the number before askForCode taps the button, because the code is then looked up under
 * that same number. It leaves the form unconfirmed, so a caller can still steer the answer to
 * UpdateCustomer.
 */
async function fillBinding(app: App, telephone: string) {
  await field(app, '你的手机号码').fill(telephone);
  await field(app, '接收到的验证码').fill(await askForCode(app, telephone));
}

/**
 * Waiting for the message first makes a missing or different refusal fail here, and not at some
 * later step behind an open alert.
 */
async function closeAlert(app: App, message: string) {
  await app.sees(message);
  await app.tap('button', '确定');
}

/** She follows a page's link. WeChat gives no telephone, so she is asked for one. */
async function signInByLink(app: App, path: string, link: string, flags: SeedFlags = {}) {
  // The flags shape the seeded service, while the last argument sets state on the app's side. Its
  // values differ in kind: an empty object for the store, but the string 'true' for the WeChat
  // entry.
  await app.startAs('visitor', flags, {
    userPersonaStore: {},
    'standIns.weChatInstalled': 'true',
  });
  await app.leaveIntroduction();
  await app.tap('tab', '我的');
  // A path with a leading slash replaces the whole path of the current address and keeps its
  // origin, so '/test_page' is fetched from wherever the app itself is served.
  await app.openRoute('WebPage', { uri: new URL(path, app.page.url()).href });
  // The page's content sits in an iframe, which locators on the outer page don't search, so the
  // link has to be reached through the frame.
  await app.page.frameLocator('iframe').getByText(link, { exact: true }).tap();
  await new SignInForm(app).agree();
  await app.tap('button', '微信登入');
  await app.sees('绑定手机号');
}

const signInOnWayToPlans = (app: App, flags?: SeedFlags) =>
  signInByLink(app, '/promo/single_btn_page', '立即加入', flags);

journey('a WeChat sign-in binds a number and a sales code on the way to the plans', async (app) => {
  await signInOnWayToPlans(app, { salesCode: true });
  await fillBinding(app, NEW_NUMBER);
  // Steering applies to the next UpdateCustomer alone. The first confirmation is refused with this
  // message, and the one after the alert goes through.
  await app.steer('next', { field: 'UpdateCustomer', errors: ['服务繁忙'] });
  await app.tap('button', '确认绑定');
  await closeAlert(app, '服务繁忙');
  await app.tapTwice('确认绑定');
  await app.passPersona();
  await app.arrivesAt('JoinMember');
  // One request was refused and one came from the double tap, so 1 + 1 = 2. A third would mean
  // that the second of the two taps was sent as well.
  expect(await app.variablesOf('UpdateCustomer')).toHaveLength(2);

  const salesCode = app.page.getByRole('textbox', { name: '推荐码' });
  // Without the hyphen, the space and the Chinese character, 'wq-26 88九ab' leaves 'wq2688ab', of
  // which the first six characters stay: 'wq2688'. The letters keep their case, and the case
  // counts: 'wq2688' is refused below, while 'WQ2688' is accepted.
  await salesCode.fill('wq-26 88九ab');
  await salesCode.blur();
  expect(await salesCode.inputValue()).toBe('wq2688');
  await app.tap('button', '验证推荐码');
  await app.sees('推荐码不存在，请核对后重试');
  await salesCode.fill('WQ2688');
  await app.tap('button', '验证推荐码');
  await app.sees('你已获得晚晴赠送的加衣券');
  await app.tap('button', '去使用');
  await app.openRoute('Coupon');
  await app.sees('+1');
  expect(await app.saved('currentCustomer')).toMatchObject({ telephone: NEW_NUMBER });
});

journey('who signs in by WeChat for a promotion code receives it with her number', async (app) => {
  await signInByLink(app, '/test_page', 'SavePromo');
  await fillBinding(app, NEW_NUMBER);
  await app.tapTwice('确认绑定');
  await app.tap('button', '去使用');
  await app.arrivesAt('JoinMember');
  // Comparing the whole list also proves that the double tap on the binding button saved the
  // promotion code once.
  expect(await app.inputsOf('SavePromoCodeToWallet')).toEqual([{ promo_code: 'NEWYEAR80' }]);
});

journey(
  'a number and a sales code on the way to paying leave the plan as she chose it',
  async (app) => {
    // The seeded customer's id goes into earlierVisit, so the app starts as this very customer,
    // who has no number yet.
    const { customerId } = await app.steer<SeedAnswer>('seed', {
      customer: 'registered',
      telephone: 'none',
      salesCode: true,
    });
    await app.start(earlierVisit('registered', customerId));
    await app.arrivesAt('Home');
    await app.openRoute('JoinMember');
    const choose = (name: string) => app.page.getByRole('radio', { name }).tap();
    // The button is found by price and plan together. After the sales code the price falls from
    // ¥849 to ¥799 while the words 轻享季卡 stay, which shows that neither the plan nor the season
    // card was reset by the two forms in between.
    const payButton = (words: string) => app.shown('pay-plan').filter({ hasText: words });
    await choose('轻享套餐');
    await choose('季卡');
    await payButton('¥849 轻享季卡').tap();
    await fillBinding(app, NEW_NUMBER);
    await app.tap('button', '确认绑定');
    await app.page.getByRole('textbox', { name: '推荐码' }).fill('MV5200');
    await app.tap('button', '验证推荐码');
    await payButton('¥799 轻享季卡').waitFor();
  },
);

journey('giving the binding up undoes the sign-in, whatever answer comes late', async (app) => {
  await signInOnWayToPlans(app);
  await fillBinding(app, NEW_NUMBER);
  // The delay keeps the answer on its way while Escape gives the binding up, so the sign-out has
  // to win over an update that the service still answers.
  await app.steer('next', { field: 'UpdateCustomer', delay: 1200 });
  await app.tap('button', '确认绑定');
  await app.page.keyboard.press('Escape');
  await app.sees('登入失败');
  await app.arrivesAt('Guide');
  await app.until(async () => (await app.saved('currentCustomer')).id === null);
  // The late answer must have arrived before the checks below. Checked earlier, a telephone of
  // null and a missing 登入成功 would prove nothing about what that answer does.
  await app.allAnswered();

  expect(await app.variablesOf('SignOutCustomer')).toHaveLength(1);
  expect(await app.saved('currentCustomer')).toMatchObject({ telephone: null });
  expect(await app.page.getByText('登入成功').count()).toBe(0);
});

journey(
  'a start without a number asks for it on the home, and a lost answer is no refusal',
  async (app) => {
    const { customerId } = await app.steer<SeedAnswer>('seed', {
      customer: 'registered',
      telephone: 'none',
    });
    // Holding back the customer's data for 1.5 seconds leaves time to open AboutUs first. The
    // question for a number then falls due while she is on another page, must not pull her away
    // from it, and comes up once she is back on the home.
    await app.steer('next', { field: 'me', delay: 1500 });
    await app.start(earlierVisit('registered', customerId));
    await app.arrivesAt('Home');
    await app.openRoute('AboutUs');
    await app.allAnswered();
    expect(await app.page.evaluate(() => window.currentRoute())).toBe('AboutUs');
    await app.page.keyboard.press('Escape');
    await app.sees('绑定手机号');
    await fillBinding(app, NEW_NUMBER);
    // The answer gets lost, yet the number ends up saved after a single request. The app may
    // therefore neither treat the silence as a refusal nor send the update again.
    await app.steer('next', { field: 'UpdateCustomer', lost: true });
    await app.tap('button', '确认绑定');
    await app.arrivesAt('UserPersona');
    expect(await app.saved('currentCustomer')).toMatchObject({ telephone: NEW_NUMBER });
    expect(await app.variablesOf('UpdateCustomer')).toHaveLength(1);
  },
);

// Counterpart to giving up the binding during a sign-in: here she was signed in before the page
// opened, so going back must send no SignOutCustomer and show no failure, even though the route
// says isLogin.
journey('a member without a number stays signed in', async (app) => {
  await app.startAs('member', { telephone: 'none' });
  await app.openRoute('BindPhone', { isLogin: true });
  await app.page.getByText(/^号码已绑定其他账号/).waitFor();
  await app.goBackTo('Home');
  expect(await app.page.getByText('登入失败').count()).toBe(0);
  expect(await app.variablesOf('SignOutCustomer')).toEqual([]);
});

journey('a number that has a card waiting makes her a member', async (app) => {
  await app.startAs('registered', { exchangeCard: true });
  await app.openRoute('BindPhone');
  await field(app, '你的手机号码').fill(NEW_NUMBER);
  await app.steer('next', { field: 'SendVerificationCode', errors: ['发送太频繁'] });
  await app.tap('button', '发送验证码');
  await closeAlert(app, '发送太频繁');
  await app.goBackTo('Home');

  await app.openRoute('BindPhone');
  // No code has been obtained since the page was reopened, so typing four digits is enough to
  // bring up the alert, without a tap on the confirm button.
  await field(app, '接收到的验证码').fill('0000');
  await closeAlert(app, '请获取你的验证码');
  await fillBinding(app, NEW_NUMBER);
  await app.tap('button', '确认绑定');
  await app.arrivesAt('CreateMember');
  expect(await app.saved('currentCustomer')).toMatchObject({ isValidSubscriber: true });
});

journey(
  'a code whose digest the service keeps back is judged by the service alone',
  async (app) => {
    await app.startAs('registered');
    await app.openRoute('BindPhone');
    await field(app, '你的手机号码').fill(NEW_NUMBER);
    // With salt and hashed_code both null the app has nothing to compare '1234' with. It has to
    // send the code on, and the refusal that follows is the service's.
    const data = { SendVerificationCode: { telephone: NEW_NUMBER, salt: null, hashed_code: null } };
    await app.steer('next', { field: 'SendVerificationCode', data });
    await app.tap('button', '发送验证码');
    await app.allAnswered();
    await field(app, '接收到的验证码').fill('1234');
    await app.tap('button', '确认绑定');
    await closeAlert(app, '验证码错误');
  },
);

journey("a new code isn't called wrong while only the last one's digest is known", async (app) => {
  await app.startAs('registered');
  // The clock is installed before BindPhone opens, so that the page's timers run on it and runFor
  // can move them.
  await app.page.clock.install();
  await app.openRoute('BindPhone');
  await fillBinding(app, NEW_NUMBER);
  // Lets 61 seconds of page time pass at once, after which a second code can be requested without
  // a real wait.
  await app.page.clock.runFor(61_000);

  await app.steer('next', { field: 'SendVerificationCode', delay: 5000 });
  await app.tap('button', '发送验证码');
  // The second request is out but its answer is held for five seconds. The service already has the
  // new code, while the app still knows only the digest of the first one; a comparison with that
  // digest would reject a correct code.
  await app.until(async () => (await app.variablesOf('SendVerificationCode')).length === 2);
  await field(app, '接收到的验证码').fill(await new SignInForm(app).lastCode(NEW_NUMBER));
  await app.tap('button', '确认绑定');
  await app.until(async () => (await app.saved('currentCustomer')).telephone === NEW_NUMBER);
});

async function fillProof(app: App, idNumber: string, telephone: string) {
  await field(app, '请输入真实姓名').fill('林晚晴');
  await field(app, '请输入身份证号码').fill(idNumber);
  await field(app, '请输入与身份信息匹配的号码').fill(telephone);
  await field(app, '请输入验证码').fill(await askForCode(app, telephone));
}

journey('an order that is stopped for her identity goes on once she is verified', async (app) => {
  await app.startAs('member', { unverified: true, cart: 'full', tote: 'none' });
  await new CartScreen(app).open();
  await app.tap('button', '下单衣箱');
  await app.arrivesAt('IdentityAuthentication');
  await fillProof(app, '440305199405180029', '13800000001');
  await app.tap('button', '立即认证');
  await app.sees('姓名与身份证号码不一致，请核对后重新填写');
  await app.tap('button', '重新填写');

  // Only the identity number is entered again, with a different last digit; name, telephone and
  // code must have survived the refusal. The next try then fails with status 500, and the third,
  // with the same entries, goes through.
  await field(app, '请输入身份证号码').fill('440305199405180021');
  await app.steer('next', { field: 'IdentityAuthentication', status: 500 });
  await app.tap('button', '立即认证');
  await app.until(async () => (await app.variablesOf('IdentityAuthentication')).length === 2);
  await app.tap('button', '立即认证');
  await app.arrivesAt('ToteLock');
  expect(await app.routeParams()).toEqual({ fromIdentityAuthentication: true });
  await app.sees('顺丰标快');
  await app.comesToRest();
  await app.tap('button', '确认下单');
  await app.arrivesAt('ToteLockSuccess');
  // These 14 digits begin both identity numbers typed above, so one search covers the refused
  // number and the accepted one in whatever was handed to the SDKs.
  expect(JSON.stringify(await app.sdkCalls())).not.toContain('44030519940518');
});

journey("another account's number disables hers, and only the button leads out", async (app) => {
  await app.startAs('member', { unverified: true });
  await app.openRoute('IdentityAuthentication');
  await fillProof(app, '440305199405180021', ANOTHERS_NUMBER);
  await app.tap('button', '立即认证');
  await app.sees('你的账号已被禁用');
  // Escape must change nothing here: the button tapped next has to be there still.
  await app.page.keyboard.press('Escape');
  await app.tap('button', '返回首页');
  await app.arrivesAt('Home');
});
