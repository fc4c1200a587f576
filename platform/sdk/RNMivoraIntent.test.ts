/*
 * Checks that a bare boolean and one wrapped in a list both come out as a plain boolean.
 */
import { RNMivoraIntent } from './RNMivoraIntent';
import { standIns } from './standIns';

test.each([
  [true, true],
  [[true], true],
  [[false], false],
])('the native answer %j on notifications reads as %j', async (answer, isAllowed) => {
  standIns.answerNext('RNMivoraIntent', 'isAllowReceiveNotification', answer);
  expect(await RNMivoraIntent.isAllowReceiveNotification()).toBe(isAllowed);
});
