/*
 * Checks GET and POST against a faked service: what they send, which answers count as a success,
 * and what a failure hands over. The callbacks are shared mocks, and each test sends first, then
 * has the recorded request answered or failed.
 */
import { fakeService } from '@/testing/fakeService';
import { GET, POST } from './rest';

const onSuccess = jest.fn();
const onFailure = jest.fn();
let service: ReturnType<typeof fakeService>;

beforeEach(() => {
  // Takes away implementations too, so that no callback goes on throwing in a later test.
  jest.resetAllMocks();
  service = fakeService();
});

const get = () => GET('/a', {}, onSuccess, onFailure);
const post = () => POST('/a', {}, onSuccess, onFailure);

test('parameters are appended as they are, a body goes as JSON, and all carry the session', () => {
  // Three hours after the epoch, which makes the hour added to an address a plain 3. `/a?` gets
  // none, as it already has a question mark.
  jest.useFakeTimers({ now: 3 * 60 * 60 * 1000 });
  GET('/a?', { page: 1, stack: '%7B' });
  GET('/b');
  POST('/c', { customer: { id: '7' } });

  const common = { credentials: 'include', headers: { 'X-REQUESTED_WITH': 'XMLHttpRequest' } };
  expect(service.requests).toMatchObject([
    { ...common, method: 'GET', address: '/a?page=1&stack=%7B&' },
    { ...common, method: 'GET', address: '/b?hour=3' },
    { ...common, method: 'POST', address: '/c', body: '{"customer":{"id":"7"}}' },
  ]);
  jest.useRealTimers();
});

test.each([
  ['GET', '{"id":1}', { id: 1 }, get],
  ['POST', '{"id":1}', { id: 1 }, post],
  ['POST', '', {}, post],
])('%s answered with "%s" succeeds with %j', async (_, text, body, send) => {
  send();
  await (await service.request()).answer(text);
  expect(onSuccess.mock.calls).toEqual([[body]]);
  expect(onFailure).not.toHaveBeenCalled();
});

// An empty text fails a GET, where JSON.parse rejects it, though a POST turns it into `{}`. A 201
// fails as well: only 200 will do.
test.each([
  ['GET', 404, '{}', { status: 404 }, get],
  ['POST', 201, '{}', { status: 201 }, post],
  ['GET', 200, '', { name: 'SyntaxError' }, get],
  ['POST', 200, '<html>', { name: 'SyntaxError' }, post],
])('%s answered %i "%s" fails with %j', async (_, status, text, failure, send) => {
  send();
  await (await service.request()).answer(text, status);
  expect(onSuccess).not.toHaveBeenCalled();
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(onFailure.mock.calls[0][0]).toMatchObject(failure);
});

test("a lost connection is reported, a callback's own error is not", async () => {
  const offline = new Error('offline');
  // The GET succeeds and its onSuccess throws, which must not lead to onFailure. The POST fails
  // and its onFailure throws, which must not call it again. So the one call left is the one with
  // `offline`.
  for (const callback of [onSuccess, onFailure]) {
    callback.mockImplementation(() => {
      throw new Error('broken screen');
    });
  }
  get();
  post();
  await (await service.request(0)).answer({});
  await (await service.request(1)).fail(offline);
  expect(onFailure.mock.calls).toEqual([[offline]]);
});
