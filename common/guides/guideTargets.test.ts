/** @jest-environment jsdom */
import { act, createElement } from 'react';
import { createRoot } from 'react-dom/client';
import { View } from 'react-native';
import { guideTarget, isThere } from './guideTargets';

test('in a browser, too, a closed screen leaves no target behind', async () => {
  // React's act expects this flag when no testing library sets it.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  const root = createRoot(document.body);
  await act(async () => root.render(createElement(View, guideTarget('product sizes'))));
  expect(isThere(['product sizes'])).toBe(true);
  // The ref's null call only queues the removal as a microtask; awaiting act lets that run before
  // the check.
  await act(async () => root.render(null));
  expect(isThere(['product sizes'])).toBe(false);
});
