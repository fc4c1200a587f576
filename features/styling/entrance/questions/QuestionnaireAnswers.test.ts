/*
 * Checks how QuestionnaireAnswers turns taps and photos into entries, when a page lacks an answer
 * and how long uploads are waited for. The upload function is mocked: a test finishes an upload by
 * calling the callback that was passed to it. Time is faked in the photo test, so its ten seconds
 * pass at once.
 */
import { uploadUntilDone } from '@/common/photos/uploadUntilDone';
import { QuestionnaireAnswers } from './QuestionnaireAnswers';
import type { Question } from './questionRules';

// Each call returns a new mock function, which stands for the one that cancels that upload.
jest.mock('@/common/photos/uploadUntilDone', () => ({ uploadUntilDone: jest.fn(() => jest.fn()) }));
const upload = jest.mocked(uploadUntilDone);
// The photo test finds uploads by their place in mock.calls, so calls must not pile up. mockClear
// forgets them but keeps the implementation.
beforeEach(() => upload.mockClear());
afterEach(() => jest.useRealTimers());

const ask = (q_type: string, fields: object = {}) =>
  ({ id: '1', q_type, optional: true, ...fields }) as Question;
const answering = (question: Question) =>
  new QuestionnaireAnswers([{ page_no: 1, title: '', mvp_questions: [question] }]);

// In a single choice a tap on 6 replaces 5, and a tap on 5 itself clears it. In a multiple one, 7
// and 6 join 5 in the order of the taps, while 6 and then 5 leaves only 6.
test.each([
  ['single', ['6'], [6]],
  ['single', ['5'], []],
  ['multiple', ['7', '6'], [5, 7, 6]],
  ['multiple', ['6', '5'], [6]],
])('%s choice with 5 preselected: taps on %j leave %j', (type, taps, chosen) => {
  const question = ask(type, { selected_mvp_options: [{ id: '5' }] });
  const answers = answering(question);
  for (const id of taps) answers.toggleOption(question, id);
  expect(answers.getEntries().map((entry) => entry.mvp_option_id)).toEqual(chosen);
  expect(answers.lacksAnswer(0)).toBe(chosen.length === 0);
});

test.each([true, false])(
  'an empty calendar has one entry, and stops the page if compulsory: %s',
  (optional) => {
    const answers = answering(ask('calendar', { optional }));
    expect(answers.getEntries()).toEqual([
      { mvp_question_id: 1, mvp_option_id: null, content: '' },
    ]);
    // An optional of true is the case in which the empty page lacks an answer. The helper sets it
    // by default, which the choice tests above rely on.
    expect(answers.lacksAnswer(0)).toBe(optional);
  },
);

test('a photo is uploaded once, a deleted one no further, and a stuck one is waited for 10 s', async () => {
  jest.useFakeTimers();
  const question = ask('image');
  const answers = answering(question);
  const deleted = { uri: 'b' };
  // The second 'a' starts no upload, so places 0, 1 and 2 in mock.calls belong to a, b and c.
  for (const photo of [{ uri: 'a' }, { uri: 'a' }, deleted, { uri: 'c' }])
    answers.addPhoto(question, photo);
  upload.mock.calls[0]?.[1]('uploaded/a');
  answers.deletePhoto(question, deleted);
  expect(upload.mock.calls.map(([uri]) => uri)).toEqual(['a', 'b', 'c']);
  expect(upload.mock.results[1]?.value).toHaveBeenCalled();

  const tellToWait = jest.fn();
  answers.uploadsEnded().catch(tellToWait);
  // Waiting 9999 ms and then 1 ms more pins the limit to exactly 10 s.
  await jest.advanceTimersByTimeAsync(9999);
  expect(tellToWait).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(tellToWait).toHaveBeenCalled();
  // The photo c has no uploaded address yet, so it is left out of the entries.
  expect(answers.getEntries().map(({ content }) => content)).toEqual(['uploaded/a']);

  upload.mock.calls[2]?.[1]('uploaded/c');
  // The wait that failed doesn't spoil a later one: once c is uploaded, a new wait ends normally.
  await answers.uploadsEnded();
  expect(answers.getEntries().map(({ content }) => content)).toEqual(['uploaded/a', 'uploaded/c']);
});
