/*
 * Checks the streak and star rules with small tables, where a plus is a like, a minus a dislike
 * and an exclamation mark a celebrated answer.
 */
import { extendStreak, getStarFills, isCelebrated, type Streak } from './recommendationRules';

// In the last row the first minus sets the length back to 1, so the third minus is the next one
// marked.
test.each([
  ['++++', '..!!'],
  ['++-++', '.....'],
  ['+++---', '..!..!'],
])('the answers %s are celebrated at %s', (answers, expected) => {
  let streak: Streak | null = null;
  const marks = [...answers].map((sign) => {
    streak = extendStreak(streak, sign === '+' ? 'liked' : 'disliked');
    return isCelebrated(streak) ? '!' : '.';
  });
  expect(marks.join('')).toBe(expected);
});

test.each([
  [3.5, [1, 1, 1, 0.5, 0]],
  [4, [1, 1, 1, 1, 0]],
  [7, [1, 1, 1, 1, 1]],
  [-1, [0, 0, 0, 0, 0]],
  [null, [0, 0, 0, 0, 0]],
])('%s stars', (stars, fills) => {
  expect(getStarFills(stars)).toEqual(fills);
});
