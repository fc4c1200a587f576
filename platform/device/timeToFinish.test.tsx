/*
 * Follows two overlapping pieces of work through a mock shell that logs its calls: each takes
 * time, and the one that ends last gives it back, here by failing.
 */
import { timeToFinish } from './timeToFinish';

const mockCalls: string[] = [];
jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({
    takeTime: () => mockCalls.push('take'),
    giveTimeBack: () => mockCalls.push('give back'),
  }),
}));

test('the last that ends gives the time back, also by a failure', async () => {
  let fail = (_: Error) => {};
  const slow = timeToFinish(
    new Promise((_, reject) => {
      fail = reject;
    }),
  );
  expect(await timeToFinish(Promise.resolve('paid'))).toBe('paid');
  // One of two has ended, so the count is 1 and nothing is given back yet.
  expect(mockCalls).toEqual(['take', 'take']);
  fail(new Error('offline'));
  await expect(slow).rejects.toThrow('offline');
  expect(mockCalls).toEqual(['take', 'take', 'give back']);
});
