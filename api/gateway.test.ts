import { device } from '@/platform/device/device';
import { statusBar } from '@/platform/device/statusBar';
import { settings } from '@/platform/settings';
import { fakeService, settle } from '@/testing/fakeService';
import { callbackErrors } from './callbackErrors';
import { Client, MarketClient } from './clients';
import { connectGateway } from './connectGateway';
import { SIGNED_OUT_MESSAGE } from './failures';
import {
  Mutate,
  QCacheFirst,
  QCacheNetwork,
  QCacheOnly,
  QNetwork,
  resetQueriseStore,
} from './gateway';
import { graphql } from './graphql';
import { SERVICE_TYPES } from './index';

const ME = graphql('{ me { id } }');
const SIGN_OUT = SERVICE_TYPES.me.MUTATION_SIGNOUT;
const BANNERS = SERVICE_TYPES.banner.QUERY_BANNER_GROUP;
const PRODUCTS = graphql(`
  query ($filters: ProductFilters) { products(filters: $filters) { id category { id name } } }
`);

const NETWORK_ERROR = '网络异常，请稍后重试';

const me = { data: { me: { __typename: 'Customer', id: '7' } } };
const signedOut = { data: { SignOutCustomer: { __typename: 'SignOutCustomerPayload' } } };
/** One product for each name, all with a category of the same id. */
const products = (...names: string[]) => ({
  data: {
    products: names.map((name) => ({
      __typename: 'Product',
      id: name,
      category: { __typename: 'Category', id: '1', name },
    })),
  },
});

const onSuccess = jest.fn();
const onFailure = jest.fn();
const getCookies = jest.fn();
const setCookie = jest.fn(async () => false);
const answers = () => onSuccess.mock.calls.map(([answer]) => answer);
const broken = () => {
  throw new Error('broken screen');
};
const newStores = () => ({
  appStore: { currentVersion: '1.0.0' },
  currentCustomerStore: { cookie: null, getCookies, setCookie },
  session: { state: 'current', person: 0, login: 0, regain() {} },
  renewSession: jest.fn(async () => true),
});
let stores: ReturnType<typeof newStores>;
let service: ReturnType<typeof fakeService>;
const answer = async (body: object, index?: number) => (await service.request(index)).answer(body);

beforeEach(async () => {
  jest.resetAllMocks();
  setCookie.mockResolvedValue(false);
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  service = fakeService();
  stores = newStores();
  connectGateway(stores);
  await Promise.all([Client.cache.reset(), MarketClient.cache.reset()]);
});

afterEach(async () => {
  // An open query would stay in the activity count of the next test.
  await Promise.all(service.requests.map((request) => request.fail(new Error('test over'))));
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe('requests', () => {
  test('the marker chooses the endpoint; only the main one learns the current version', async () => {
    QNetwork(ME, {});
    QNetwork(BANNERS, {});
    await settle();
    Object.assign(stores.appStore, { currentVersion: '2.0.0' });
    Mutate(SIGN_OUT, {});
    Mutate(graphql('#MARKET\nmutation { SignOutCustomer(input: {}) { clientMutationId } }'), {});
    await settle();

    const sent = service.requests.map(({ address, credentials, headers }) => [
      address,
      credentials,
      new Headers(headers).get('mv-version'),
    ]);
    expect(sent).toEqual([
      [`${settings.webOrigin}/api/query`, 'include', '1.0.0'],
      [`${settings.webOrigin}/market/api/query`, 'include', null],
      [`${settings.webOrigin}/api/query`, 'include', '2.0.0'],
      [`${settings.webOrigin}/market/api/query`, 'include', null],
    ]);
  });

  test('type names are asked for and handed on without the document naming them', async () => {
    QNetwork(ME, {}, onSuccess);
    expect((await service.request()).body).toContain('__typename');
    await answer(me);
    expect(answers()).toMatchObject([me]);
  });

  test('twin queries are both sent, and each answer carries the number of its call', async () => {
    const first = QNetwork(PRODUCTS, {}, onSuccess);
    const second = QNetwork(PRODUCTS, {}, onSuccess);
    await answer(products('new'), 1);
    await answer(products('old'), 0);

    expect(second).toBeGreaterThan(first);
    expect(answers()).toEqual([
      { ...products('new'), idCounter: second },
      { ...products('old'), idCounter: first },
    ]);
  });

  test('a refusal sent as data is a success', async () => {
    const refusal = {
      data: { HoldSubscription: { clientMutationId: null, errors: ['不能暂停'] } },
    };
    Mutate(SERVICE_TYPES.me.MUTATION_HOLD_SUBSCRIPTION, { input: {} }, onSuccess);
    await answer(refusal);
    expect(answers()).toEqual([refusal]);
  });

  test('a mutation whose payload is missing has failed', async () => {
    Mutate(SIGN_OUT, {}, onSuccess, onFailure);
    await answer({ data: { SignOutCustomer: null } }, 0);
    await answer(me, 1);
    expect([onSuccess.mock.calls, onFailure.mock.calls]).toEqual([[], [[NETWORK_ERROR]]]);
  });

  test('a missing cookie copy is refilled after a query, and failing to does no harm', async () => {
    getCookies.mockImplementation(broken);
    QNetwork(ME, {}, onSuccess);
    await answer(me);
    Object.assign(stores.currentCustomerStore, { cookie: { value: 'session' } });
    QNetwork(ME, {}, onSuccess);
    await answer(me);

    expect(getCookies).toHaveBeenCalledTimes(1);
    expect(onSuccess).toHaveBeenCalledTimes(2);
  });
});

describe('the cache', () => {
  test('is filled by QCacheFirst but not by QNetwork, and keeps look-alikes apart', async () => {
    QNetwork(PRODUCTS, {});
    await answer(products('uncached'));
    QCacheOnly(PRODUCTS, {}, onSuccess);
    QCacheFirst(PRODUCTS, {}, onSuccess);
    await answer(products('a', 'b'));
    QCacheFirst(PRODUCTS, {}, onSuccess);
    QCacheOnly(PRODUCTS, {}, onSuccess);
    await settle();

    const { data } = products('a', 'b');
    expect(answers().map((each) => each.data)).toEqual([undefined, data, data, data]);
    expect(service.requests).toHaveLength(2);
  });

  test('is not spoilt by a caller who edits her variables or her answer', async () => {
    const filters = { page: 1 };
    QCacheFirst(PRODUCTS, { filters }, ({ data }) => data.products?.pop(), onFailure);
    filters.page = 2;
    await answer(products('a'));
    QCacheOnly(PRODUCTS, { filters: { page: 1 } }, onSuccess);
    await settle();

    expect(onFailure).not.toHaveBeenCalled();
    expect(answers()).toMatchObject([products('a')]);
  });

  test("QCacheNetwork hands over what is cached, then always the service's answer", async () => {
    QCacheNetwork(PRODUCTS, {}, onSuccess);
    await answer(products('old'));
    QCacheNetwork(PRODUCTS, {}, onSuccess);
    await answer(products('new'));

    const idCounter = expect.any(Number);
    expect(answers()).toEqual([
      { ...products('old'), idCounter },
      products('old'),
      { ...products('new'), idCounter },
    ]);
  });

  test('a reset spares the market cache and requests in flight', async () => {
    const banners = { data: { banner_group: [] } };
    QCacheFirst(PRODUCTS, {});
    await answer(products('a'));
    QCacheFirst(BANNERS, {});
    await answer(banners);
    QNetwork(ME, {}, onSuccess);
    resetQueriseStore(() => {
      QCacheOnly(PRODUCTS, {}, onSuccess);
      QCacheOnly(BANNERS, {}, onSuccess);
    });
    await answer(me);

    expect(answers().map((each) => each.data)).toEqual([undefined, banners.data, me.data]);
  });

  test('a reset that fails still calls back', async () => {
    jest.spyOn(Client.cache, 'reset').mockImplementation(broken);
    resetQueriseStore(onSuccess);
    await settle();
    expect(onSuccess).toHaveBeenCalledTimes(1);
  });
});

describe.each([
  ['a query', me, (extra = {}) => QNetwork(ME, extra, onSuccess, onFailure)],
  [
    'a market query',
    { data: { banner_group: [] } },
    (extra = {}) => QNetwork(BANNERS, extra, onSuccess, onFailure),
  ],
  ['a mutation', signedOut, (extra = {}) => Mutate(SIGN_OUT, extra, onSuccess, onFailure)],
])('a failure of %s', (_, success, send) => {
  test.each([
    [{ ...success, errors: [{ message: '一' }, { message: '二' }] }, 200, '一'],
    ['Bad Gateway', 502, NETWORK_ERROR],
    ['<html>', 200, NETWORK_ERROR],
  ])('answered with %j becomes one message', async (body, status, message) => {
    send();
    await (await service.request()).answer(body, status);
    expect(onSuccess).not.toHaveBeenCalled();
    expect(onFailure.mock.calls).toEqual([[message]]);
  });

  test('without a connection is told in Chinese', async () => {
    send();
    await (await service.request()).fail(new TypeError('Failed to fetch'));
    expect(onFailure.mock.calls).toEqual([[NETWORK_ERROR]]);
  });

  test('inside onSuccess reaches onFailure, whose own error goes nowhere', async () => {
    onSuccess.mockImplementation(broken);
    onFailure.mockImplementation(broken);
    send();
    await answer(success);
    expect(onFailure.mock.calls).toEqual([['broken screen']]);
  });

  test("is told to the listeners only if it is the callback's own", async () => {
    const listener = jest.fn();
    const stop = callbackErrors.listen(listener);
    onSuccess.mockImplementation(broken);
    send();
    await (await service.request(0)).fail(new Error('offline'));
    send();
    await answer(success, 1);
    stop();
    expect(listener.mock.calls).toEqual([[new Error('broken screen')]]);
  });

  test('before anything is sent is reported after the call has returned', async () => {
    send({ toJSON: broken });
    expect(onFailure).not.toHaveBeenCalled();
    await settle();
    expect(onFailure.mock.calls).toEqual([['broken screen']]);
  });
});

describe('late answers', () => {
  test.each([
    ['her answer', me],
    ['an empty answer', { data: { me: null } }],
    ['a failure', { errors: [{ message: '一' }] }],
  ])('after a sign-out, %s reaches nobody', async (_, body) => {
    QNetwork(ME, {}, onSuccess, onFailure);
    stores.session.person += 1;
    await answer(body);
    expect(onSuccess).not.toHaveBeenCalled();
    expect(onFailure.mock.calls).toEqual([[SIGNED_OUT_MESSAGE]]);
  });

  test.each([
    ['a success', signedOut],
    ['a failure', { errors: [{ message: '一' }] }],
  ])('after a sign-out, %s of a mutation only ends the wait', async (_, body) => {
    Mutate(SIGN_OUT, {}, onSuccess, onFailure);
    stores.session.person += 1;
    await answer(body);
    expect(onSuccess).not.toHaveBeenCalled();
    expect(onFailure.mock.calls).toEqual([[SIGNED_OUT_MESSAGE]]);
  });

  test('a mutation whose own success signs her out has not failed', async () => {
    Mutate(SIGN_OUT, {}, () => stores.session.person++, onFailure);
    await answer(signedOut);
    expect(stores.session.person).toBe(1);
    expect(onFailure).not.toHaveBeenCalled();
  });

  test('a query is aborted after a minute, a mutation waits on', async () => {
    QNetwork(ME, {}, onSuccess, onFailure);
    Mutate(SIGN_OUT, {}, onSuccess, onFailure);
    await jest.advanceTimersByTimeAsync(59_999);
    expect(onFailure).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(service.requests.map(({ signal }) => signal?.aborted)).toEqual([true, false]);

    await answer(me, 0);
    await answer(signedOut, 1);
    expect(onFailure.mock.calls).toEqual([['请求超时，请稍后重试']]);
    expect(answers()).toEqual([signedOut]);
  });
});

describe('an empty answer while a customer is held', () => {
  const nobody = { data: { me: null } };
  const refused = { data: { SignOutCustomer: null } };

  test.each([
    ['hers is really empty', me, true, 0, [[nobody]]],
    ['she signs in again', nobody, true, 1, [[me]]],
    ['she closes the form', nobody, false, 1, []],
  ])('when %s', async (_, who, isRenewed, renewals, expected) => {
    stores.renewSession.mockResolvedValue(isRenewed);
    QNetwork(ME, {}, ({ data }) => onSuccess({ data }), onFailure);
    await answer(nobody, 0);
    await answer(who, 1);
    if (service.requests.length > 2) await answer(me, 2);
    expect(stores.renewSession).toHaveBeenCalledTimes(renewals);
    expect(onSuccess.mock.calls).toEqual(expected);
    expect(onFailure.mock.calls).toEqual(expected.length ? [] : [[SIGNED_OUT_MESSAGE]]);
  });

  test('asks who she is once for several, and sends no mutation again', async () => {
    Mutate(SIGN_OUT, {}, onSuccess, onFailure);
    Mutate(SIGN_OUT, {}, onSuccess, onFailure);
    await answer(refused, 0);
    await answer(refused, 1);
    await answer(nobody, 2);
    expect(service.requests).toHaveLength(3);
    expect(onFailure.mock.calls).toEqual([[SIGNED_OUT_MESSAGE], [SIGNED_OUT_MESSAGE]]);
  });

  test('means nothing while nobody is signed in', async () => {
    stores.session.state = 'visitor';
    QNetwork(ME, {}, onSuccess, onFailure);
    await answer(nobody);
    expect(onSuccess).toHaveBeenCalledTimes(1);
  });
});

describe('the activity indicator', () => {
  function watchOn(os: typeof device.os) {
    const shown: boolean[] = [];
    jest.replaceProperty(device, 'os', os);
    jest.spyOn(statusBar, 'setNetworkActivityVisible').mockImplementation((visible) => {
      shown.push(visible);
    });
    return shown;
  }

  test('shows once for overlapping slow queries, until the last has ended in any way', async () => {
    const shown = watchOn('ios');
    QNetwork(ME, {}, broken);
    QNetwork(ME, {});
    jest.advanceTimersByTime(100);
    await answer(me, 0);
    expect(shown).toEqual([true]);
    await (await service.request(1)).fail(new Error('offline'));
    expect(shown).toEqual([true, false]);
  });

  test.each([
    ['a quick query', 'ios', 99, me, () => QNetwork(ME, {})],
    ['a slow mutation', 'ios', 500, signedOut, () => Mutate(SIGN_OUT, {})],
    ['a slow query', 'android', 500, me, () => QNetwork(ME, {})],
  ] as const)('stays away for %s on %s', async (_, os, wait, body, send) => {
    const shown = watchOn(os);
    send();
    jest.advanceTimersByTime(wait);
    await answer(body);
    jest.advanceTimersByTime(500);
    expect(shown).toEqual([]);
  });
});
