import { rootStores } from '@/stores';
import { Sender, type Sending } from './Sender';

jest.useFakeTimers();

function setUp() {
  const sender = new Sender();
  const requests: { answer(data: string): void; fail(message: string): void }[] = [];
  const tap = (sending?: Sending<string>) =>
    sender.send<string>((answer, fail) => requests.push({ answer, fail }), sending);
  return { sender, requests, tap };
}

test.each(['answer', 'fail'] as const)(
  'one at a time, and free again before it hears: %s',
  (end) => {
    const { requests, tap } = setUp();
    expect([tap({ onAnswer: () => tap(), onFailure: () => tap() }), tap()]).toEqual([true, false]);
    requests[0]?.[end]('');
    expect(requests).toHaveLength(2);
  },
);

test('it frees itself after a minute, and the late end then leaves the next request held', () => {
  const { sender, requests, tap } = setUp();
  const onAnswer = jest.fn();
  tap({ onAnswer });
  jest.advanceTimersByTime(60_000);
  expect(tap()).toBe(true);
  requests[0]?.answer('late');
  expect(onAnswer).toHaveBeenCalledWith('late');
  expect(sender.isBusy).toBe(true);
});

test('a request that may charge her holds for good, but not against one of every tap', () => {
  const { requests, tap } = setUp();
  tap({ mayCharge: true });
  jest.advanceTimersByTime(600_000);
  expect(tap({ everyTap: true })).toBe(true);
  requests[1]?.answer('');
  expect(tap()).toBe(false);
});

test.each(['answer', 'fail'] as const)('after a sign-out nothing hears: %s', (end) => {
  const { sender, requests, tap } = setUp();
  const hear = jest.fn();
  tap({ onAnswer: hear, onFailure: hear });
  rootStores.currentCustomerStore.signOutCount += 1;
  requests[0]?.[end]('');
  expect(hear).not.toHaveBeenCalled();
  expect(sender.isBusy).toBe(false);
});
