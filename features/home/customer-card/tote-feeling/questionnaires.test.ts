/*
 * Walks each questionnaire by the labels of the tapped options and compares the answers collected
 * on the way, then checks the promise of a call at the edges of the staffed hours. `walk` plays
 * the part of the panels: it looks up the question, finds the tapped option, takes its answers
 * from `toAnswers` and goes on to its `to`. The clock is frozen, so the window of an immediate
 * call is known in advance.
 */
import { toMoment } from '@/platform/clocks';
import {
  type Choice,
  P102AConfig,
  P102BConfig,
  P102CConfig,
  type Questionnaire,
  toAnswers,
} from './questionnaires';

const NOW = toMoment('2025-03-14 14:35:20.900');
/**
 * Without the .900, which is rounded away in an answer; the 600 below are the ten minutes.
 */
const SECONDS = toMoment('2025-03-14 14:35:20') / 1000;
const CALL_NOW = { start_time: SECONDS, end_time: SECONDS + 600 };

beforeEach(() => jest.useFakeTimers({ now: NOW }));

/** Taps one option a question, "slot" in a picker. Gives the keys answered, and fails unless it ends. */
function walk({ start, questions }: Questionnaire, taps: string, hasPhotoReward = false) {
  let key: string | undefined = start;
  const answers = taps.split(' ').flatMap((value) => {
    // A tap after the last question looks up a key that isn't there, and so fails.
    const asked = key ?? 'past the end';
    const question = questions[asked]?.({ hasPhotoReward });
    // A picker has no options, so the tap "slot" plays its confirmation.
    const options: Choice[] | undefined =
      question?.view === 'picker' ? [{ value: 'slot', to: question.to }] : question?.options;
    const choice = options?.find((option) => option.value === value);
    if (!choice) throw new Error(`No ${value} at ${asked}`);
    key = choice.to;
    return toAnswers(asked, choice);
  });
  // Too few taps leave a next key behind.
  expect(key).toBeUndefined();
  return answers;
}

const RECEIVED = 'question_whether_received_tote';
const TRIED = 'question_whether_try_on_tote';
const SATISFIED = 'question_whether_satisfied';
const MISSING = [RECEIVED, 'question_received_tote_need_service'];
/**
 * The last key gets its answer from the picker or, after 马上联系我, together with the key before it.
 */
const MISSING_CALL = [
  ...MISSING,
  'question_whether_need_unreceived_tote_service',
  'question_unreceived_tote_service_schedule_time',
];
const UNHAPPY_CALL = [
  SATISFIED,
  'question_unsatisfactory_count',
  'question_unsatisfactory_reason',
  'question_whether_need_unsatisfactory_service',
  'question_unsatisfactory_service_schedule_time',
];
const TAPE = 'question_whether_received_flexible_rule';

// biome-ignore format: one line a way
test.each<[string, Questionnaire, string[], boolean?]>([
  ['已收到 已经试穿 满意 关闭', P102AConfig, [RECEIVED, TRIED, SATISFIED, 'feedback_satisfied'], false],
  ['已收到 已经试穿 不满意 1件 其它 马上联系我', P102AConfig, [RECEIVED, TRIED, ...UNHAPPY_CALL], false],
  ['已收到 还未试穿 我知道了', P102AConfig, [RECEIVED, TRIED, 'feedback_not_try_on'], false],
  ['代收或在快递柜 我知道了', P102AConfig, [RECEIVED, 'feedback_not_try_on'], false],
  ['代收或在快递柜 我知道了 关闭', P102AConfig, [RECEIVED, 'feedback_not_try_on', 'feedback_satisfied'], true],
  ['没收到 点错了 还未试穿 我知道了', P102AConfig, [...MISSING, TRIED, 'feedback_not_try_on'], false],
  ['没收到 需要 马上联系我', P102AConfig, MISSING_CALL, false],
  ['没收到 需要 选择接听时间 slot 我知道了', P102AConfig, [...MISSING_CALL, 'feedback_service_time'], false],
  ['满意 关闭', P102BConfig, [SATISFIED, 'feedback_satisfied'], true],
  ['不满意 2件 尺码不合适 马上联系我', P102BConfig, UNHAPPY_CALL, false],
  ['不满意 3件及以上 商品质量有问题 选择接听时间 slot 我知道了', P102BConfig, [...UNHAPPY_CALL, 'feedback_service_time'], false],
  ['没收到 我知道了', P102CConfig, [TAPE, 'feedback_no_recived_flexible_role'], false],
  ['收到 稍后再说', P102CConfig, [TAPE, 'feedback_recived_flexible_role'], false],
  ['收到 去完善', P102CConfig, [TAPE, 'feedback_recived_flexible_role'], false],
])('%s', (taps, questionnaire, keys, hasPhotoReward) => {
  // An immediate call gives one answer more than there are taps, and that one falls on `CALL_NOW`:
  // the three taps 没收到, 需要 and 马上联系我 make four answers. The other rows don't reach it.
  const values = [...taps.split(' '), CALL_NOW];
  expect(walk(questionnaire, taps, hasPhotoReward)).toEqual(
    keys.map((id, place) => ({ id, answers: [{ value: values[place] }] })),
  );
});

test.each([
  [8, 59, '工作时间内立即'],
  [9, 0, '10分钟内'],
  [21, 59, '10分钟内'],
  [22, 0, '工作时间内立即'],
])('at %i:%i the call is promised %s', (hour, minute, when) => {
  // Set before the question is built, as that is when it reads the clock.
  jest.setSystemTime(toMoment(`2025-03-14 ${hour}:${String(minute).padStart(2, '0')}`));
  const offer = P102BConfig.questions.question_whether_need_unsatisfactory_service;
  expect(offer?.({ hasPhotoReward: false })).toMatchObject({
    message: expect.stringContaining(`客服专员将在${when}联系你\n`),
  });
});
