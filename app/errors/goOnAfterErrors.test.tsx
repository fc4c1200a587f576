/*
 * Sends one error twice through the global handler while `fetch` rejects, then reads the report
 * back out of the address that was fetched.
 */
import { goOnAfterErrors } from './goOnAfterErrors';

test('an uncaught error is reported once, and ends nothing', () => {
  const fetched = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
  goOnAfterErrors();
  const error = new Error('no size');
  for (const _ of [1, 2]) ErrorUtils.getGlobalHandler()(error, true);

  // The second call has the same stack, so `more` stays empty.
  const [address, ...more] = fetched.mock.calls.map(([to]) => String(to));
  expect(more).toEqual([]);
  const report = new URL(address ?? '').searchParams.get('stack') ?? '';
  expect(JSON.parse(report).stack).toContain('no size');
});
