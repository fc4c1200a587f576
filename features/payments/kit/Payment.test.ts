/*
 * Plays purchases against a make-believe service, payment app and clock, and checks what the
 * customer is charged and told. The first test lets fast-check pick the price, the fate of
 * requests, the visits to the payment app and her acts, then releases every pending step in an
 * order of its choosing; `start` builds that world, and its orders, `told` and `asked` are what
 * the assertions read. The later tests each pin down one path with fixed answers. They share one
 * session and one set of stores, so runs that could disturb each other begin with a new
 * `session.person`.
 */
import fc from 'fast-check';
import { observe, reaction } from 'mobx';
import { standIns } from '@/platform/sdk/standIns';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import type { Flow } from './Flow';
import { UNKNOWN } from './Payment';
import { type AppWord, openPaymentApp, payOrder } from './paymentService';
import { type PayScreen, payments } from './payments';
import type { Unpaid } from './Unpaid';

// Both functions become empty mocks, so each test that gets as far as paying has to say what they
// answer.
jest.mock('./paymentService');
// Time moves only through `pass`. The three exceptions stay real, so promises can still settle
// while the clock stands still.
jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });

beforeAll(() => session.restore('7'));

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

/** What becomes of a request. */
const line = fc.constantFrom('answered', 'answered', 'answered', 'lost', 'never arrives', 'held');
/** What she does in the payment app, and what that says when she is back. */
const visit = fc.oneof(
  fc.constant({ isPaid: false, word: 'cancelled' }),
  fc.record({
    isPaid: fc.boolean(),
    word: fc.constantFrom<AppWord | 'silence'>('paid', 'failed', 'unclear', 'silence'),
  }),
);
/**
 * A number is so many seconds that pass. 70 goes beyond the 60 seconds after which `Payment` stops
 * waiting for a request.
 */
const act = fc.oneof(
  { weight: 5, arbitrary: fc.constant('tap') },
  { weight: 3, arbitrary: fc.constantFrom(1, 5, 70) },
  {
    weight: 3,
    arbitrary: fc.constantFrom('leave', 'restart', 'offline', 'online', 'new price', 'cancel'),
  },
);

/** iOS first asks whether to open the payment app, and the app is back for a moment. */
function openAppOnIPhone() {
  // All three happen without time passing between them. The return starts the 500 ms grace in
  // `Payment.openApp`, and the second leaving clears it, so this moment must not count as her
  // being back.
  standIns.leaveApp();
  standIns.returnToApp();
  standIns.leaveApp();
}

interface Order {
  id: string;
  price: number;
  /** The money has left her account. */
  isCharged: boolean;
  /** And the service has heard of it. */
  isKnown: boolean;
  /** On her other phone, or its time has run out. */
  isCancelled: boolean;
}

/** A service that knows what was charged, and a customer who wants one thing. */
function start(
  scheduler: fc.Scheduler,
  price: number,
  lines: string[],
  visits: { isPaid: boolean; word: string }[],
  tellsOfCancelled: boolean,
  isWatching: boolean,
  keepsPrice: boolean,
) {
  const orders: Order[] = [];
  /** By a payment app, and what she had confirmed. */
  const asked: unknown[][] = [];
  // In the order in which she hears it, from a screen or a toast; the last entry matters to the
  // assertions.
  const told: (Unpaid['reason'] | 'paid')[] = [];
  let isOffline = false;
  let requests = 0;
  /** She may have seen an older one. */
  let latestPrice = price;
  let confirmed = price;
  // The promise stays pending until the scheduler releases it, which is how answers, payments and
  // acts can overtake each other.
  const step = (what: string) => scheduler.schedule(Promise.resolve(), what);
  const reachService = async () => {
    if (isOffline) throw 'offline';
  };

  async function charge(order: Order) {
    // The flag is set before the wait below, so an order that is asked for twice is charged once.
    if (order.isCharged || order.isCancelled) return;
    order.isCharged = true;
    // Until this is released the money is gone while the service still calls the order open.
    await step('the service hears of the payment');
    order.isKnown = true;
  }

  // Serves both ways to pay: `payOrder` passes the order's id first, and the flow's own request
  // passes none, which makes a new order.
  async function request(knownId?: unknown) {
    requests++;
    const fate = lines.shift() ?? 'answered';
    // None is on its way for longer than this.
    const longest = new Promise((resolve) => setTimeout(resolve, 90_000));
    // If the scheduler holds it back, it still arrives after 90 seconds. `Payment` has given it up
    // at 60 by then, so an order can be made that nobody waits for any more.
    await Promise.race([step('the request arrives'), longest]);
    // Thrown before an order exists, whereas `lost` below throws after it was made. To the caller
    // both look the same.
    if (fate === 'never arrives') throw 'offline';
    const known = orders.find(({ id }) => id === knownId);
    if (known?.isCancelled) return { errors: ['cancelled'], order: null, payment: null };
    const order = known ?? {
      id: String(orders.length + 1),
      price: latestPrice,
      isCharged: false,
      isKnown: false,
      isCancelled: false,
    };
    if (!orders.includes(order)) orders.push(order);
    // What costs nothing needs no payment app: it is charged and known as soon as it is made.
    if (order.price === 0) Object.assign(order, { isCharged: true, isKnown: true });
    if (fate === 'held') await step('its answer arrives late');
    if (fate === 'lost') throw 'offline';
    const payment = {
      id: '',
      state: '',
      gateway: 'wechat_native',
      authorization_details: order.id,
    };
    const answered = {
      id: order.id,
      successful: order.isKnown,
      summary: { total_amount: order.price },
    };
    return { order: answered, payment, errors: [] };
  }
  const countPaid = () => orders.filter(({ isKnown }) => isKnown).length;

  jest.mocked(payOrder).mockImplementation(request);
  const flow: Flow<null, number> = {
    name: 'thing',
    success: () => 'paid',
    ...(keepsPrice && { isSame: () => true }),
    // Asked before a request whose order might go unseen, which in this flow means a price of 0.
    // The count goes into the attempt as `before`, and `findNew` compares with it: 1 before and 2
    // now means paid.
    async look() {
      await reachService();
      return countPaid();
    },
    request: () => request(),
    async findNew({ before = 0 }) {
      await reachService();
      return { standing: countPaid() > before ? 'paid' : 'unmade' };
    },
    async findOrder({ order: known }) {
      await reachService();
      const order = orders.find(({ id }) => id === known?.id);
      // When the service doesn't tell, a cancelled order still looks open, and only the refusal of
      // the next request gives it away.
      if (order?.isCancelled && tellsOfCancelled) return { standing: 'closed' };
      return { standing: order?.isKnown ? 'paid' : 'open' };
    },
  };

  jest.mocked(openPaymentApp).mockImplementation(async ({ payment }) => {
    const order = orders.find(({ id }) => id === payment?.authorization_details);
    const { isPaid, word } = visits.shift() ?? { isPaid: false, word: 'cancelled' };
    // Noted as the app opens, since `confirmed` may change later. The test wants both sums to be
    // equal.
    asked.push([order?.price, confirmed]);
    openAppOnIPhone();
    await step('she comes back');
    // Nothing can be paid twice there.
    const isRefused = order?.isCharged || order?.isCancelled;
    // Not awaited: she is back in the app while the service may not have heard yet.
    if (order && isPaid) charge(order);
    standIns.returnToApp();
    // This promise never settles, so only her return to the app can move the payment on.
    if (word === 'silence') return new Promise<AppWord>(() => {});
    if (isRefused) return 'cancelled';
    // The app may say `failed` or `unclear` of money that has left, but it doesn't say `paid` of
    // money that hasn't: `Payment` would then follow the order without a limit.
    return !isPaid && word === 'paid' ? 'cancelled' : (word as AppWord);
  });

  const screen: PayScreen = {
    keys: () => ['thing'],
    onPaid: () => !!told.push('paid'),
    onUnpaid(ending) {
      told.push(ending.reason);
      if (ending.reason === 'repriced') {
        // Set before `confirm`, which pays at this price. If she tapped at 100 and the order was
        // made at 101, the app must open with 101 on both sides.
        confirmed = ending.price;
        ending.confirm('wechat_native');
      }
      return true;
    },
  };
  let close = payments.listen(screen);
  const stopReading = observe(rootStores.appStore, 'toastMessage', ({ newValue }) => {
    if (newValue?.text === 'paid') told.push('paid');
  });

  // Whoever waits for the button taps it the moment that it can be tapped again.
  let isWaiting = isWatching;
  const stopWatching = reaction(
    () => payments.stateOf(['thing']) === 'free',
    (isFree) => {
      if (!isFree || !isWaiting || told.includes('paid')) return;
      isWaiting = false;
      tap();
    },
  );

  function tap() {
    close();
    close = payments.listen(screen);
    // This is the price she last confirmed. After `new price` it lags behind `latestPrice`, which
    // is what leads to `repriced`.
    const wish = { what: null, keys: ['thing'], type: 'wechat_native', price: confirmed };
    payments.pay(flow, wish, screen);
  }

  function restart() {
    // Copied through JSON, as plain data that shares no object with the running payments, and
    // before the session changes.
    const saved = JSON.parse(JSON.stringify(rootStores.paymentsStore.attempts));
    close();
    isWaiting = false;
    // For the payments from before the restart the session is over, so they no longer save or tell
    // anything.
    session.person += 1;
    for (const attempt of saved.reverse()) payments.resume(flow, attempt);
  }

  return {
    orders,
    told,
    asked,
    countRequests: () => requests,
    end() {
      close();
      stopReading();
      stopWatching();
    },
    tap,
    async play(next: string | number) {
      if (typeof next === 'number') return pass(next);
      // What she has bought she doesn't want again.
      if (next === 'tap' && !told.includes('paid')) tap();
      if (next === 'leave') close();
      if (next === 'new price' && price > 0) latestPrice += 1;
      if (next === 'cancel') {
        // A charged order stays as it is, and a cancelled one can't be charged later, so no order
        // is ever both.
        for (const order of orders) order.isCancelled = !order.isCharged;
      }
      if (next === 'restart') restart();
      if (next === 'offline' || next === 'online') isOffline = next === 'offline';
      return pass(0.1);
    },
    /** Everything has reached the service, and she starts the app once more. */
    async calmDown() {
      isOffline = false;
      await pass(400);
      restart();
      await pass(400);
    },
  };
}

test('however answers, payment apps and restarts fall: paid once, and told what is true', async () => {
  // A failed run doesn't get to its end.
  let stopLast = () => {};
  const property = fc.asyncProperty(
    fc.scheduler(),
    fc.constantFrom(0, 100, 100),
    fc.array(line, { maxLength: 5 }),
    fc.array(visit, { maxLength: 5 }),
    fc.array(act, { minLength: 1, maxLength: 12 }),
    fc.tuple(fc.boolean(), fc.boolean()),
    fc.boolean(),
    async (scheduler, price, lines, visits, acts, moods, keepsPrice) => {
      session.person += 1;
      rootStores.paymentsStore.attempts = [];
      stopLast();
      // Copies, because `start` takes entries off these lists and fast-check needs the originals
      // to shrink and report a failure.
      const world = start(scheduler, price, [...lines], [...visits], ...moods, keepsPrice);
      stopLast = world.end;
      const { told } = world;

      // The acts keep their order, starting with a tap, but steps of the service and the app may
      // fall between them.
      scheduler.scheduleSequence(['tap', ...acts].map((next) => () => world.play(next)));
      const letAllArrive = async () => {
        // Counted anew each time, since a released step often schedules the next.
        while (scheduler.count() > 0) {
          await scheduler.waitNext(1);
          await pass(0.01);
        }
      };
      await letAllArrive();
      await world.calmDown();

      const charged = world.orders.filter(({ isCharged }) => isCharged).length;
      const wasWarned = told.includes('unknown');
      // A second charge is accepted only if she had read that the result of the earlier try is
      // unknown.
      if (!wasWarned) expect(charged).toBeLessThan(2);
      for (const [sum, confirmed] of world.asked) expect(sum).toBe(confirmed);
      expect(told.includes('paid')).toBe(charged > 0);
      // Nothing may follow the good news, such as a late `unpaid` from an older try.
      if (charged === 1) expect(told.at(-1)).toBe('paid');

      // She can still pay, whatever has become of earlier orders.
      const before = world.countRequests();
      if (charged === 0) world.tap();
      await pass(10);
      await letAllArrive();
      await pass(60);
      if (charged === 0) expect(world.countRequests()).toBeGreaterThan(before);
      // A refused order left by an earlier try is replaced by a new one once the service can be
      // asked about it. Offline that question fails, and she may read the refusal.
      if (!acts.includes('offline')) expect(told).not.toContain('refused');
    },
  );
  await fc.assert(property, { numRuns: 500 });
});

// She confirmed 421 and `getPrice` says 481, so she is asked again with 0 requests sent. After
// `confirm` the prices agree, the answer without payment details counts as being charged, and
// `findOrder` reports it paid at 481.
test('a charge that no payment app shows is confirmed at what it costs by now', async () => {
  session.person += 1;
  const request = jest.fn(async () => ({ order: { id: '1', summary: { total_amount: 481 } } }));
  const flow: Flow = {
    name: 'by contract',
    success: () => 'paid',
    isUnseen: () => true,
    getPrice: async () => 481,
    request,
    findNew: async () => ({ standing: 'unmade' }),
    findOrder: async () => ({ standing: 'paid' }),
  };
  const told: unknown[] = [];
  const screen: PayScreen = {
    keys: () => ['it'],
    onPaid: (_news, { order }) => !!told.push(order?.price),
    onUnpaid(ending) {
      told.push([ending.reason, request.mock.calls.length]);
      if (ending.reason === 'repriced') ending.confirm('wechat_native');
      return true;
    },
  };
  const close = payments.listen(screen);
  payments.pay(flow, { what: null, keys: ['it'], type: 'wechat_native', price: 421 }, screen);
  await pass(1);
  close();
  expect(told).toEqual([['repriced', 0], 481]);
});

test('the same, wanted again at another price, is the order that waits with its code', async () => {
  session.person += 1;
  const order = { id: '1', summary: { total_amount: 484 } };
  const answer = { order, payment: { authorization_details: 'x' } } as never;
  const request = jest.fn(async () => answer);
  // The reset also clears the calls of earlier tests, which the last assertion would otherwise
  // count.
  jest.mocked(payOrder).mockReset().mockResolvedValue(answer);
  jest.mocked(openPaymentApp).mockResolvedValue('cancelled');
  const flow: Flow<{ code: string | null }> = {
    name: 'with a coupon',
    success: () => 'paid',
    hasCodes: true,
    isSame: () => true,
    request,
    findNew: async () => ({ standing: 'unmade' }),
    findOrder: async () => ({ standing: 'open' }),
  };
  const told: unknown[] = [];
  const screen: PayScreen = {
    keys: () => ['it'],
    onPaid: () => true,
    onUnpaid: (ending) => !!told.push(ending.reason === 'repriced' ? ending.price : ending.reason),
  };
  const close = payments.listen(screen);
  // The first wish makes order 1 at 484, and the second names that order. The third has no code
  // and expects 504, but `isSame` lets it take over order 1 along with its code, so the answer of
  // 484 has to be confirmed.
  for (const wish of [
    { what: { code: 'SHOP20' }, keys: ['it'], price: 484 },
    { what: { code: 'SHOP20' }, keys: ['order 1'], price: 484, order: { id: '1' } },
    { what: { code: null }, keys: ['it'], price: 504 },
  ]) {
    payments.pay(flow, { ...wish, type: 'wechat_native' }, screen);
    await pass(30);
  }
  close();
  // The second wish ends under the key `order 1`, which this screen doesn't listen for, so it
  // leaves no entry here.
  expect(told).toEqual(['unpaid', 484]);
  expect(request).toHaveBeenCalledTimes(1);
  const again = ['1', 'SHOP20', 'wechat_native', true];
  expect(jest.mocked(payOrder).mock.calls).toEqual([again, again]);
});

test('the page waits until she is back from the payment app, however iOS opens that', async () => {
  const order = { id: '1', summary: { total_amount: 5 } };
  const flow: Flow = {
    name: 'paying',
    success: () => 'paid',
    request: async () => ({ order, payment: { authorization_details: 'x' } }) as never,
    findNew: async () => ({ standing: 'unmade' }),
    findOrder: async () => ({ standing: 'open' }),
  };
  jest.mocked(openPaymentApp).mockImplementation(() => {
    openAppOnIPhone();
    return new Promise(() => {});
  });
  const screen: PayScreen = { keys: () => ['paying'], onPaid: () => true, onUnpaid: () => true };
  const close = payments.listen(screen);
  payments.pay(flow, { what: null, keys: ['paying'], type: 'alipay', price: 5 }, screen);
  // Far longer than the 500 ms grace: had the brief return counted, the state would have left
  // `inApp` by now.
  await pass(30);
  expect(payments.stateOf(['paying'])).toBe('inApp');
  standIns.returnToApp();
  await pass(30);
  expect(payments.stateOf(['paying'])).toBe('free');
  close();
});

const open = (key = 'left') => {
  const screen: PayScreen = { keys: () => [key], onPaid: () => true, onUnpaid: () => true };
  return { screen, close: payments.listen(screen) };
};

interface Leaving {
  words: string | null;
  /** Of the request, which leaves before she does. Without it, she is the first. */
  answer?: object;
  /**
   * Runs right after the page has closed and before the answer is handed back.
   */
  next?(): unknown;
  isNewEachTime?: boolean;
}

// Without an `answer` she leaves during `look`, so no request may follow; with one she leaves
// during the request. `words` is the toast expected afterwards, and null means none: the session
// is over, or an open page is told instead.
test.each<[string, Leaving]>([
  ['before anything is sent', { words: '已离开页面，本次未提交' }],
  ['and it is refused', { words: '库存不足', answer: { errors: [{ message: '库存不足' }] } }],
  ['and it is refused without a word', { words: '支付失败', answer: { errors: [''] } }],
  [
    'and its order waits',
    {
      words: '订单已提交，请核对后继续支付',
      answer: { order: { id: '1' }, payment: { authorization_details: 'x' } },
    },
  ],
  [
    'and it has yet to be signed',
    {
      words: '已离开页面，本次未提交',
      answer: { order: { id: '1' }, payment: { authorization_details: 'x' } },
      isNewEachTime: true,
    },
  ],
  ['and signs out', { words: null, next: () => session.person++ }],
  ['and comes back to the page, which tells her itself', { words: null, next: open }],
])('she leaves while it is on its way, %s', async (_, { words, answer, next, isNewEachTime }) => {
  // A toast left by an earlier test could otherwise pass for this one's.
  rootStores.appStore.toastMessage = null;
  const { screen, close } = open();
  const leave = async () => {
    close();
    next?.();
    return answer as never;
  };
  const request = jest.fn(leave);
  const flow: Flow = {
    name: 'left',
    success: () => 'paid',
    isNewEachTime,
    // At a price of 5 `look` is asked only because of this, and the cases without an answer leave
    // from there.
    isUnseen: () => true,
    look: answer ? async () => null : leave,
    request,
    findNew: async () => ({ standing: 'unmade' }),
    findOrder: async () => ({ standing: 'open' }),
  };
  payments.pay(flow, { what: null, keys: ['left'], type: 'wechat_native', price: 5 }, screen);
  await pass(1);
  expect(request).toHaveBeenCalledTimes(answer ? 1 : 0);
  expect(payments.stateOf(['left'])).toBe('free');
  expect(rootStores.appStore.toastMessage).toEqual(words && { text: words });
});

// The lost request leaves no order, and `unmade` can't rule out that one is still on its way, so
// the first try ends as unknown. Having been told once, she isn't stopped again: `settle` returns
// `unpaid` and the second request goes out.
test('who has left reads once that nobody can tell, and her next try is sent', async () => {
  const { screen, close } = open('lost');
  const request = jest.fn(async () => {
    close();
    throw new Error('lost');
  });
  const flow: Flow = {
    name: 'lost',
    success: () => 'paid',
    isUnseen: () => true,
    look: async () => null,
    request,
    findNew: async () => ({ standing: 'unmade' }),
  };
  const wish = { what: null, keys: ['lost'], type: 'wechat_native', price: 5 };
  payments.pay(flow, wish, screen);
  await pass(60);
  expect(rootStores.appStore.toastMessage).toEqual({ text: UNKNOWN });
  payments.pay(flow, wish, open('lost').screen);
  await pass(60);
  expect(request).toHaveBeenCalledTimes(2);
});
