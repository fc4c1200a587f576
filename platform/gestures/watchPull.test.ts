/** @jest-environment jsdom */
import { watchPull } from './watchPull';

function touch(target: Element, type: string, clientY: number) {
  const touches = type === 'touchend' ? [] : [{ clientX: 0, clientY }];
  target.dispatchEvent(Object.assign(new Event(type, { bubbles: true }), { touches }));
}

test.each([false, true])('a pull goes on and ends with her finger, its view gone: %s', (isGone) => {
  const onEnd = jest.fn();
  const row = document.body.appendChild(document.createElement('p'));
  const stop = watchPull(document.body, { canStart: () => true, onMove() {}, onEnd });
  touch(row, 'touchstart', 0);
  touch(row, 'touchmove', 20);
  if (isGone) row.remove();
  touch(row, 'touchmove', 40);
  touch(row, 'touchend', 0);
  expect(onEnd.mock.calls).toEqual([[40]]);
  stop();
});
