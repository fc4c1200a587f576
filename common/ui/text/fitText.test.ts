/*
 * Checks which part of a text that has grown too long stays, and whether it may still become
 * shorter.
 */
import { fitText } from './fitText';

// A saved text over the limit may shrink step by step: seven signs stay seven.
test.each([
  ['我的名字', '我的名字叫', '我的名字叫', false],
  ['我的名字', '我的名字zhang', '我的名字z', true],
  ['我的名字z', '我的名字zhang san', '我的名字z', true],
  ['我的名字z', '我的名字张', '我的名字张', false],
  ['我的名字z', '我的名字张三', '我的名字张', false],
  ['我的名字叫', '我的真名字叫', '我的名字叫', false],
  ['我的名字', '我的名字👗', '我的名字', false],
  ['', '粘贴了一段话', '粘贴了一段', false],
  ['早先存下的长名字', '早先存下的长名', '早先存下的长名', false],
  ['早先存下的婷婷', '早先存下的婷', '早先存下的婷', false],
])('of five signs, %s turns with %s into %s', (before, text, fitting, isUnfinished) => {
  expect(fitText(before, text, 5)).toEqual({ fitting, isUnfinished });
});
