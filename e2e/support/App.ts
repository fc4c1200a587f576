import type { Page, Request } from 'playwright-core';
import type { StandInCall } from '@/platform/sdk/standIns';
import type { LoggedRequest, SeedAnswer, SeedFlags } from '@/service/types';
import { earlierVisit } from './earlierVisit';
import { tapAtRest } from './tapAtRest';

type Storage = Record<string, string | object>;

/** For any one step. All files start their browsers at the same moment, which takes a while. */
export const PATIENCE_MS = 30_000;

const isAsking = (request: Request) => /fetch|xhr|script/.test(request.resourceType());

/** An answer is read, drawn and laid out, and only then may the app ask for more. */
async function someFrames() {
  for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
}

/** The app in one browser page, and the service behind it, as a test sees them. */
export class App {
  readonly pageErrors: string[] = [];
  private readonly underWay = new Set<Request>();
  private timesAsked = 0;

  private requestsOfStart = 0;

  constructor(readonly page: Page) {
    tapAtRest(page.locator('html'));
    page.on('pageerror', (error) => this.pageErrors.push(error.stack ?? error.message));
    page.on('request', (request) => {
      this.underWay.add(request);
      if (isAsking(request)) this.timesAsked += 1;
    });
    page.on('requestfinished', (request) => this.underWay.delete(request));
    page.on('requestfailed', (request) => this.underWay.delete(request));
  }

  /** Starts the app with these texts in the device's storage. */
  async start(storage: Storage = {}) {
    // Any address of the app's origin that doesn't start the app.
    await this.page.goto('/favicon.svg');
    await this.page.evaluate((entries) => {
      for (const [key, value] of entries) {
        localStorage.setItem(key, typeof value === 'string' ? value : JSON.stringify(value));
      }
    }, Object.entries(storage));
    await this.page.goto('/');
  }

  /**
   * Starts on the home tab, as this kind of customer would after an earlier visit, and waits until
   * the tab has loaded all that it loads by itself. `storage` replaces documents of that visit.
   */
  async startAs(customer: SeedFlags['customer'], flags: SeedFlags = {}, storage: Storage = {}) {
    const { customerId } = await this.steer<SeedAnswer>('seed', { ...flags, customer });
    await this.start({ ...earlierVisit(customer, customerId), ...storage });

    // The last requests of start-up, and of the tab's first focus. The feed asks as she scrolls.
    const awaited = [customerId ? 'season_sort_switch' : 'copywriting_adjustments'];
    if (customerId && !(customer === 'expired' && flags.popup)) awaited.push('recall_topic');
    await this.until(async () => {
      const fields = (await this.requests()).flatMap((request) => request.fields);
      return awaited.every((field) => fields.includes(field));
    });
    await this.comesToRest();
    this.requestsOfStart = (await this.requests()).length;
  }

  close() {
    return this.page.context().close();
  }

  /** From the very first screen to the tabs, as a visitor. */
  async skipGuide() {
    for (const button of ['同意', '开启我的专属衣橱', '跳过']) await this.tap('button', button);
    await this.arrivesAt('Home');
  }

  /** Each start of a visitor without a persona leads there. */
  async leaveIntroduction() {
    await this.arrivesAt('SigninedPersonaIntroduction');
    await this.openRoute('Home');
  }

  /** After a sign-in without a persona: leaves its questions as if she had answered them all. */
  async passPersona() {
    await this.arrivesAt('UserPersona');
    await this.page.evaluate(async () => {
      const { stackedRoutes, goBack } = await window.workbench();
      const { params = {} } = stackedRoutes().at(-1) ?? {};
      goBack();
      Reflect.get(params, 'completeOnboarding')();
    });
  }

  /** From any tab. */
  async openProfile() {
    await this.tap('tab', '我的');
    await this.shown('profile-row').tap({ position: { x: 40, y: 40 } });
    await this.arrivesAt('UserProfile');
  }

  /** From a tab or from her profile, to the launch guide. */
  async signOut() {
    const route = await this.page.evaluate(() => window.currentRoute());
    if (route !== 'UserProfile') await this.openProfile();
    await this.tap('button', '退出登入');
    await this.arrivesAt('Guide');
  }

  /** Waits for a text on the screen in front; covered screens stay in the page. */
  sees(text: string) {
    return this.page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor();
  }

  arrivesAt(route: string) {
    return this.page.waitForFunction((name) => window.currentRoute() === name, route);
  }

  tap(role: 'button' | 'tab', name: string) {
    const named = this.page.getByRole(role, { name, exact: role !== 'tab' });
    return named.filter({ visible: true }).tap();
  }

  openRoute(name: string, params?: object) {
    return this.page.evaluate((route) => window.openRoute(route.name, route.params), {
      name,
      params,
    });
  }

  /** She leaves the app open, and comes back to it after so long. */
  async stayAway(minutes: number) {
    await this.page.evaluate(() => window.standIns.leaveApp());
    const now = await this.page.evaluate(() => Date.now());
    await this.page.clock.setSystemTime(now + minutes * 60_000);
    await this.page.evaluate(() => window.standIns.returnToApp());
    await this.comesToRest();
  }

  /** By the back key. */
  async goBackTo(route: string) {
    await this.page.keyboard.press('Escape');
    await this.arrivesAt(route);
  }

  /** Of the screen on top of the stack. */
  routeParams() {
    return this.page.evaluate(
      async () => (await window.workbench()).stackedRoutes().at(-1)?.params,
    );
  }

  /** What has this test id on the screen in front. */
  shown(testId: string) {
    return this.page.getByTestId(testId).filter({ visible: true });
  }

  /** A store's document in the device's storage. */
  saved(key: string): Promise<Record<string, unknown>> {
    return this.page.evaluate((name) => JSON.parse(localStorage.getItem(name) ?? '{}'), key);
  }

  sdkCalls(): Promise<StandInCall[]> {
    return this.page.evaluate(() => window.standIns.calls);
  }

  /** The properties of each analytics event of this name so far. */
  async events(name: string) {
    const calls = await this.sdkCalls();
    const tracked = calls.filter(({ method, args }) => method === 'track' && args[0] === name);
    return tracked.map(({ args }) => args[1]);
  }

  /** The variables of each request with this root field, but for those of `startAs`. */
  async variablesOf(field: string) {
    const requests = await this.requests();
    return requests
      .slice(this.requestsOfStart)
      .filter(({ fields }) => fields.includes(field))
      .map(({ variables }) => variables);
  }

  /** The one variable of each mutation of this name so far, whatever its document calls it. */
  async inputsOf(field: string): Promise<unknown[]> {
    return (await this.variablesOf(field)).map((variables) => Object.values(variables ?? {})[0]);
  }

  /** Two taps so close that the app hasn't been redrawn in between. */
  tapTwice(button: string) {
    return this.page
      .getByRole('button', { name: button, exact: true })
      .filter({ visible: true })
      .evaluate((element: HTMLElement) => {
        element.click();
        element.click();
      });
  }

  async steer<Answer>(what: 'seed' | 'next' | 'do' | 'line', data: object): Promise<Answer> {
    const response = await this.page.request.post(`/_service/${what}`, { data });
    if (!response.ok()) throw new Error(`/_service/${what}: ${await response.text()}`);
    if (what === 'seed') this.requestsOfStart = 0;
    return response.json();
  }

  /** The mutation of this name, as she sends it on her other phone. */
  async sendElsewhere(name: string, input: object) {
    const query = `mutation ($input: ${name}Input) { ${name}(input: $input) { __typename } }`;
    await this.page.request.post('/api/query', { data: { query, variables: { input } } });
  }

  async requests(): Promise<LoggedRequest[]> {
    return (await this.page.request.get('/_service/requests')).json();
  }

  /** Waits until every request has had its answer, the late ones too, and those that an answer led to. */
  allAnswered() {
    return this.until(async () => {
      const askedBefore = this.timesAsked;
      if (this.underWay.size) return false;
      await this.page.evaluate(someFrames);
      return this.underWay.size === 0 && this.timesAsked === askedBefore;
    });
  }

  /**
   * Waits until the answers are drawn, and those to whatever that drawing asked, also to what waited
   * for a quiet line. Not for pictures.
   */
  comesToRest() {
    return this.until(async () => {
      const askedBefore = this.timesAsked;
      if ([...this.underWay].some(isAsking)) return false;
      await this.page.evaluate(someFrames);
      const isAllAsked = await this.page.evaluate(async () => {
        // Behind whatever a screen put off until a quiet moment.
        await new Promise((resolve) => requestIdleCallback(resolve, { timeout: 500 }));
        return window.isAllAsked?.() ?? true;
      });
      return isAllAsked && this.timesAsked === askedBefore;
    });
  }

  /** Waits for what no screen shows: a request, a saved field. */
  async until<Value>(read: () => Promise<Value>): Promise<NonNullable<Value>> {
    const deadline = Date.now() + PATIENCE_MS;
    while (Date.now() < deadline) {
      const value = await read();
      if (value) return value;
      await new Promise((resolve) => setTimeout(resolve, 25));
    }
    throw new Error(`Never came true: ${read}`);
  }

  /** What went wrong behind the scenes: uncaught and callback errors, error reports, refused documents. */
  async faults(): Promise<unknown[]> {
    const requests = await this.requests();
    return [
      ...this.pageErrors,
      ...requests.filter(({ endpoint, errors }) => endpoint === '/static/err' || errors?.length),
    ];
  }
}
