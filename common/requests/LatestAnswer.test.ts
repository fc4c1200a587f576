/*
 * Checks that only the last request handed to `LatestAnswer` settles, and none after a drop.
 */
import { LatestAnswer } from './LatestAnswer';

const answerAfter = (ms: number, answer: string) =>
  new Promise<string>((resolve, reject) =>
    setTimeout(answer.startsWith('fails') ? reject : resolve, ms, answer),
  );

test.each([
  [['slow', 'quick'], false, ['quick']],
  [['fails slowly', 'quick'], false, ['quick']],
  [['slow', 'fails quickly'], false, ['fails quickly']],
  [['slow'], true, []],
])('of %j, dropped: %s, %j is heard', async (answers, isDropped, expected) => {
  jest.useFakeTimers();
  const latest = new LatestAnswer();
  const heard: string[] = [];
  const hear = (answer: string) => void heard.push(answer);
  for (const [place, answer] of answers.entries()) {
    // The first answer takes 100 ms and the second 50, so the older one comes last. `hear` stands
    // for both outcomes, which shows that an outdated failure is silent too.
    latest.of(answerAfter(100 - place * 50, answer)).then(hear, hear);
  }
  if (isDropped) latest.drop();
  await jest.advanceTimersByTimeAsync(200);
  expect(heard).toEqual(expected);
});
