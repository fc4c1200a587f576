/*
 * Checks when a verdict counts as complete, what it sends, and how its answers drop out when
 * others change. The cases start from one nearly complete verdict and alter it; the last two tests
 * cover the order and count of garments and questions that weren't asked.
 */
import type { AskedItem } from '../records';
import { GarmentVerdict, getPosition, inAskedOrder } from './GarmentVerdict';

/**
 * Everything is answered but the fit. The only question in the size set has a null key, yet the
 * first case below expects the fit to be owed, so such a question still counts as asked.
 */
function rated(accessory = false) {
  const verdict = new GarmentVerdict({
    id: 7,
    product: { category: { accessory } },
    rating_question_sets: [{ group_name: 'size', questions: [{ key: null }] }],
  } as AskedItem);
  verdict.wornTimes = 'once';
  verdict.style.rate(2);
  verdict.quality.rate(5);
  verdict.expensiveness = 3;
  return verdict;
}

// The last column is the sent `fit`: null while unanswered, a boolean once answered, and undefined
// for an accessory, whose input has no such key.
test.each<[string, boolean, Partial<GarmentVerdict>, boolean, unknown]>([
  ['a garment without its fit', false, {}, false, null],
  ['one never worn', false, { wornTimes: 'never' }, true, null],
  ["one that didn't fit", false, { fit: 'false' }, true, false],
  [
    'one that fitted, without its third stars',
    false,
    { fit: 'true', expensiveness: 0 },
    false,
    true,
  ],
  ['an accessory', true, { parts: { bust: 'loose' } }, true, undefined],
])('%s', (_, accessory, answers, isComplete, fit) => {
  // Writes the fields directly, past `answerFit` and `answerPart`, so the accessory really holds a
  // part that `toInput` has to leave out.
  const verdict = Object.assign(rated(accessory), answers);
  expect([verdict.isComplete, verdict.toInput().fit]).toEqual([isComplete, fit]);
  expect(verdict.toInput()).not.toHaveProperty('bust');
});

test('her reasons stay while the stars stay on their side of four', () => {
  const verdict = rated();
  verdict.style.toggle('color');
  // From 2 to 3 the score stays below four and the reason is kept. The 4 that follows crosses over
  // and empties the list.
  verdict.style.rate(3);
  expect(verdict.toInput()).toMatchObject({ style_issues: ['color'], liked_style: [] });
  verdict.style.rate(4);
  verdict.style.toggle('design');
  expect(verdict.toInput()).toMatchObject({ style_issues: [], liked_style: ['design'] });
});

test('why it was loose counts only while bust and waist both are', () => {
  const verdict = rated();
  verdict.answerFit('false');
  for (const key of ['bust', 'waist', 'loose_reason']) verdict.answerPart(key, 'loose');
  expect(verdict.toInput()).toHaveProperty('loose_reason');
  // One tight part removes `loose_reason` but leaves the other parts, while a fit of "true" clears
  // them all.
  verdict.answerPart('waist', 'tight');
  expect(verdict.parts).toEqual({ bust: 'loose', waist: 'tight' });
  verdict.answerFit('true');
  expect(verdict.parts).toEqual({});
});

test('garments come in the asked order, after those that she rated earlier', () => {
  const answered = [{ id: 1 }, { id: 3 }] as AskedItem[];
  expect(inAskedOrder([3, 2, 1], answered).map(({ id }) => id)).toEqual([3, 1]);
  // With 4 garments in this row and 6 in the tote, two came earlier: 6 - 4 + 0 + 1 = 3 for the
  // first, and 6 for the last.
  expect([getPosition(0, 4, 6), getPosition(3, 4, 6)]).toEqual([3, 6]);
});

test("what the service doesn't ask isn't owed", () => {
  const verdict = new GarmentVerdict({ id: 7, rating_question_sets: [] as unknown } as AskedItem);
  expect(verdict.isComplete).toBe(false);
  // The score for expensiveness is owed even with no question sets at all.
  verdict.expensiveness = 3;
  expect(verdict.isComplete).toBe(true);
});
