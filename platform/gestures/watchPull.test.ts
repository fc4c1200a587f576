/** @jest-environment jsdom */
import { watchPull } from './watchPull';

/**
 * As in a real `touchend`, the list of touches is empty then, so the end distance must come from
 * the last move.
 */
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
  // Events on a removed row no longer bubble to the body; only the listeners on the row itself
  // still hear them.
  if (isGone) row.remove();
  touch(row, 'touchmove', 40);
  touch(row, 'touchend', 0);
  expect(onEnd.mock.calls).toEqual([[40]]);
  stop();
});

test('the mouse drags without a jump, and back where it began has gone no way', () => {
  const [onMove, onEnd] = [jest.fn(), jest.fn()];
  const stop = watchPull(document.body, { isSideways: true, canStart: () => true, onMove, onEnd });
  const mouse = (type: string, clientX: number) =>
    document.body.dispatchEvent(new MouseEvent(type, { bubbles: true, clientX }));
  mouse('mousedown', 100);
  // From 100, 86 is within the slack. 84 is 16 to the left, told as -1 after a slack of 15, and
  // back at 100 the same lead gives 15.
  for (const x of [86, 84, 100]) mouse('mousemove', x);
  mouse('mouseup', 100);
  expect(onMove.mock.calls).toEqual([[-1], [15]]);
  // The end counts the whole way without the slack, hence 0 and not 15.
  expect(onEnd.mock.calls).toEqual([[0]]);
  stop();
});
