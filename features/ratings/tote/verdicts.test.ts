/*
 * Checks the two verdict models and the progress track through tables of cases. Each verdict case
 * replays a list of steps on a fresh verdict with fill, then compares the result of toInput and,
 * in two of the tables, the message of findProblem. The track cases call getProgressTrack
 * directly.
 */
import { getProgressTrack } from './overview/progressTrack';
import { SwapVerdict } from './SwapVerdict';
import { ToteVerdict } from './ToteVerdict';

/** A number gives stars, "text" writes, any other word taps that reason. */
function fill<Verdict extends ToteVerdict | SwapVerdict>(
  verdict: Verdict,
  steps: (number | string)[],
) {
  for (const step of steps) {
    if (typeof step === 'number') verdict.rate(step);
    else if (step === 'text') verdict.write('太慢');
    else verdict.toggle(step as never);
  }
  return verdict;
}

// Columns are the steps, the expected problem (null when it may be sent) and part of the input.
// "other" without text is refused, but taking it back passes with an empty reason. Reasons survive
// a change from 2 to 3 stars and are cleared by 5.
test.each([
  [[], '请先评价衣箱', { rating: 0 }],
  [[3, 'other'], '请告诉我们是对哪方面不满意', { reason: '' }],
  [[2, 'other', 'text'], null, { reason: '太慢' }],
  [[2, 'other', 'text', 'other'], null, { reason: '' }],
  [[2, 'didnt_fit', 3], null, { rating: 3, didnt_fit: true, wrong_style: false }],
  [[2, 'didnt_fit', 'other', 'text', 5], null, { rating: 5, didnt_fit: false, reason: '' }],
])('a tote: %j', (steps, problem, input) => {
  const verdict = fill(new ToteVerdict(), steps);
  expect(verdict.findProblem()).toBe(problem);
  expect(verdict.toInput()).toMatchObject(input);
});

test.each([
  [[], { arrived_slowly: true, reason: '旧' }],
  [[5], { arrived_slowly: false, reason: '' }],
])('stored reasons that arrive after %j', (steps, input) => {
  const verdict = fill(new ToteVerdict(), steps);
  verdict.preselect({ arrived_slowly: true, reason: '旧' });
  expect(verdict.toInput()).toMatchObject(input);
});

// Here tapping "a" twice leaves no reason, which is refused at 3 stars, while text alone is
// enough. Options are compared in order and length, so the fourth case expects tap order and no
// "b".
test.each([
  [[], '请选择选衣下单体验满意度', [], ''],
  [[3, 'a', 'a'], '请选择选衣时遇到的问题', [], ''],
  [[1, 'text'], null, [], '太慢'],
  [[2, 'c', 'a', 'b', 'd'], null, ['c', 'a', 'd'], ''],
  [[2, 'a', 'text', 5], null, [], ''],
])('an order: %j', (steps, problem, options, user_custom) => {
  const verdict = fill(new SwapVerdict(), steps);
  expect(verdict.findProblem()).toBe(problem);
  expect(verdict.toInput()).toMatchObject({ options, user_custom });
});

// The second case ends at the second of four centres, 1.5 * 100 / 4 = 37.5. Five rated of four is
// capped at four, and zero garments must give 0 and not a division by zero.
test.each([
  [4, 0, 0, 0],
  [4, 2, 37.5, 2],
  [4, 5, 100, 4],
  [0, 0, 0, 0],
])('of %d garments %d rated fill the track to %d', (count, rated, length, reached) => {
  const { filled, points } = getProgressTrack(count, rated);
  expect([filled, points.filter(({ isReached }) => isReached).length]).toEqual([length, reached]);
});
