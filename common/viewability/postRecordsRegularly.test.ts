/*
 * Runs the posting timer on a fake clock against a mocked tracker. Each tracker call is logged as
 * a step, so the order of calls is checked as well as their number.
 */
import { standIns } from '@/platform/sdk/standIns';
import { postRecordsRegularly } from './postRecordsRegularly';
import { finishAllOfViewableItems, postRecord } from './viewabilityTracker';

jest.mock('./viewabilityTracker', () => ({
  finishAllOfViewableItems: jest.fn(),
  postRecord: jest.fn(),
}));
jest.useFakeTimers();

test('records are posted every five minutes in the foreground, and on leaving it', () => {
  const steps: string[] = [];
  jest.mocked(finishAllOfViewableItems).mockImplementation(() => void steps.push('close'));
  jest.mocked(postRecord).mockImplementation(() => void steps.push('post'));
  const inTenMinutesAfter = (change: () => void) => {
    change();
    // Ten minutes hold two intervals of 300,000 ms, hence two posts in the foreground. The splice
    // then empties the log, so each phase counts only its own steps.
    jest.advanceTimersByTime(600_000);
    return steps.splice(0);
  };

  const stop = postRecordsRegularly();
  expect(inTenMinutesAfter(() => {})).toEqual(['post', 'post']);
  expect(inTenMinutesAfter(standIns.leaveApp)).toEqual(['close', 'post']);
  expect(inTenMinutesAfter(standIns.returnToApp)).toEqual(['post', 'post']);
  expect(inTenMinutesAfter(stop)).toEqual([]);
  expect(inTenMinutesAfter(standIns.leaveApp)).toEqual([]);
});
