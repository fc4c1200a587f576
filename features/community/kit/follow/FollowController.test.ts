/*
 * Runs the follow toggle against a fake network, starting from both followed and not followed. It
 * covers a single tap with four kinds of answer, and a second tap made while the first request is
 * still open.
 */
import { connectGateway } from '@/api/connectGateway';
import { rootStores } from '@/stores';
import { forgetCustomer } from '@/stores/customer/forgetCustomer';
import { session } from '@/stores/customer/session';
import { fakeService } from '@/testing/fakeService';
import { checkIsFollow, FollowController } from './FollowController';

connectGateway({ ...rootStores, session });
// `setImmediate` stays real because the last test waits on it; under fake timers that wait would
// not end by itself.
jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });

/**
 * An empty `errors` means accepted and a filled one refused, though `success` is true in both.
 * With null the whole field is null: an answer without a result.
 */
const answerOf = (isFollow: boolean, errors: string[] | null) => {
  const field = isFollow ? 'AddCustomerFollow' : 'DisableCustomerFollow';
  return { data: { [field]: errors && { __typename: `${field}Payload`, success: true, errors } } };
};

/**
 * Sets the followed ids anew, so a case does not depend on what the one before left in the shared
 * store.
 */
function start(isFollowed: boolean) {
  rootStores.customerFollowStore.currentCustomerFollowCustomerIds = isFollowed ? [7] : [];
  const controller = new FollowController();
  return { network: fakeService(), tap: () => controller.toggleFollowCustomer(7) };
}

describe.each([false, true])('followed at first: %s', (before) => {
  test.each([
    ['accepted', answerOf(!before, []), true, !before],
    ['refused', answerOf(!before, ['不行']), false, before],
    ['failed', '<html>', false, before],
    ['answered without a result', answerOf(!before, null), false, before],
  ])('a tap shows at once, and is %s', async (_, answer, isAccepted, after) => {
    const { network, tap } = start(before);
    const outcome = tap();
    // Checked before the network has answered: the new state must already show.
    expect(checkIsFollow(7)).toBe(!before);
    await (await network.request()).answer(answer);
    expect([await outcome, checkIsFollow(7)]).toEqual([isAccepted, after]);
  });

  // Two taps end where they began, so the second request brings back `before`. Once the customer
  // is forgotten the second request is dropped, and the end is "not followed" from either start.
  test.each([
    ['is sent after the answer', () => {}, 2, before],
    ['goes with her session', forgetCustomer, 1, false],
  ])('a change of mind %s', async (_, meanwhile, requests, after) => {
    const { network, tap } = start(before);
    const outcome = tap();
    const first = await network.request();
    await tap();
    // The second tap has returned while the first request is open, and must not have sent anything
    // yet.
    expect(network.requests).toHaveLength(1);

    // Has to come before the answer, so that the session ends while the request is under way.
    meanwhile();
    await first.answer(answerOf(!before, []));
    await outcome;
    await new Promise(setImmediate);
    expect([network.requests.length, checkIsFollow(7)]).toEqual([requests, after]);
  });
});
