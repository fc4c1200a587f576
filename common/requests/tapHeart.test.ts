/*
 * Plays a road of steps against one heart and compares what the screen shows, what the service
 * holds and which requests were sent. The service takes a request in one step and answers it in
 * another, so that an answer can be lost after the tap has counted. A list is likewise read in one
 * step and shown in another, which lets an old one come late.
 */
import { answerAge } from '@/api/answerAge';
import { NETWORK_MESSAGE } from '@/api/failures';
import { session } from '@/stores/customer/session';
import { hearts } from '@/stores/hearts';
import { pass } from '@/testing/fakeService';
import { tapHeart } from './tapHeart';

jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });

/**
 * `tapHeart` keeps the hearts under way by key across tests, so each start takes an id of its own.
 */
let lastId = 0;

/** One heart, the service that holds it, and a list that shows it. */
function start() {
  const key = hearts.key('like', ++lastId);
  const state = { shown: '♡', held: '♡', sent: '' };
  let request: { isOn: boolean; resolve(): void; reject(message: string): void } | undefined;
  let list: { says: string; record: object } | undefined;

  const take = () => {
    if (request) state.held = request.isOn ? '♥' : '♡';
  };
  const steps = {
    tap() {
      // Fixed at the moment of the tap, so a retry sends the same wish again, whatever the screen
      // shows by then.
      const isOn = state.shown === '♡';
      tapHeart<void>(key, {
        isOn,
        show: (shown) => {
          state.shown = shown ? '♥' : '♡';
        },
        send: () =>
          new Promise((resolve, reject) => {
            state.sent += isOn ? '♥' : '♡';
            request = { isOn, resolve, reject };
          }),
      });
    },
    take,
    answer: () => request?.resolve(),
    fail: () => request?.reject(NETWORK_MESSAGE),
    refuse: () => request?.reject('不行'),
    /** The service reads her hearts for a list, whose answer comes later. */
    read() {
      const record = {};
      // The record gets its age here, with the reading, though the list is shown in a later step.
      answerAge.note({ record }, answerAge.next());
      list = { says: state.held, record };
    },
    list() {
      if (list && hearts.isKnownTo(list.record, key)) state.shown = list.says;
    },
    elsewhere() {
      state.held = '♡';
    },
    retry: () => jest.advanceTimersByTime(3000),
    // As long as `tapHeart` waits for an answer before it counts the request as lost.
    silence: () => jest.advanceTimersByTime(60_000),
  };
  return { state, steps };
}

test.each([
  ['a tap', 'tap take answer', '♥', '♥'],
  ['a list from before the tap', 'read tap take answer list', '♥', '♥'],
  ['a list from before the service took it', 'tap read take answer list', '♥', '♥'],
  ['such a list that comes first', 'tap read list take answer', '♥', '♥'],
  ['a list that knows better', 'tap take answer elsewhere read list', '♡', '♥'],
  ['a change of mind', 'tap tap take answer take answer', '♡', '♥♡'],
  ['two of them', 'tap tap tap take answer', '♥', '♥'],
  ['a refusal', 'tap refuse', '♡', '♥'],
  ['a refusal after a change of mind', 'tap tap refuse', '♡', '♥'],
  ['a refused change of mind', 'tap tap take answer refuse', '♥', '♥♡'],
  ['a lost request', 'tap fail retry take answer', '♥', '♥♥'],
  ['a lost answer', 'tap take fail retry take answer', '♥', '♥♥'],
  ['a lost answer after a change of mind', 'tap take tap fail retry take answer', '♡', '♥♡'],
  ['no answer at all', 'tap take silence retry take answer', '♥', '♥♥'],
])('%s: "%s" ends with %s', async (_, road, end, sent) => {
  const { state, steps } = start();
  for (const step of road.split(' ') as (keyof typeof steps)[]) {
    steps[step]();
    await pass();
  }
  // One `end` for both: whatever happened on the road, screen and service have to agree.
  expect(state).toEqual({ shown: end, held: end, sent });
});

test('after a minute without a network the heart goes back', async () => {
  const { state, steps } = start();
  steps.tap();
  // More rounds than the 20 failures `tapHeart` puts up with, so the 20 hearts sent show that it
  // stops there by itself.
  for (let round = 0; round < 30; round++) {
    steps.fail();
    await pass(3000);
  }
  expect(state).toEqual({ shown: '♡', held: '♡', sent: '♥'.repeat(20) });
});

test("a refusal after she has signed out leaves the next customer's heart alone", async () => {
  const { state, steps } = start();
  steps.tap();
  await pass();
  // Without this step the refusal would draw ♡, as in the row 'a refusal'.
  session.person += 1;
  steps.refuse();
  await pass();
  expect(state.shown).toBe('♥');
});
