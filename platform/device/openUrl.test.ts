/*
 * Checks which addresses a browser opens, with a `window` that only records.
 */
import { openUrl } from './openUrl';

afterEach(() => Reflect.deleteProperty(globalThis, 'window'));

// What counts is the scheme at the start, in either case. Browsers skip leading spaces and tabs
// within a scheme.
test.each([
  ['tel:400-807-0088', true],
  ['HTTPS://app.test/download', true],
  ['javascript:alert(1)//https:', false],
  [' java\tscript:alert(1)', false],
  ['data:text/html,<script>alert(1)</script>', false],
])('a browser opens %j beside the app: %p', async (address, isOpened) => {
  const open = jest.fn();
  Object.assign(globalThis, { window: { open } });
  await openUrl(address);
  expect(open.mock.calls).toEqual(isOpened ? [[address, '_blank', 'noopener,noreferrer']] : []);
});
