/*
 * Defines three questionnaires as maps from a key to a function that builds the question. The way
 * through them lies in the options: `to` names the next key, and an option without it ends the
 * walk. As questions are built on demand, their text can depend on the clock, the photo reward and
 * the message handed on by the last choice. `toAnswers` turns a choice into what is sent, under
 * the same keys.
 */
import { chinaNow } from '@/platform/clocks';
import type { PanelButton } from '../ButtonPanel';
import { type CallbackTime, type CustomerCardAnswer, toAnswer } from '../CustomerCardAnswer';
import { AT_ONCE, callAtOnce, isStaffed, ONCE_STAFFED } from './callbackTimes';

export interface Choice {
  value: string | CallbackTime;
  /** The next question's key. Without one the questionnaire ends. */
  to?: string;
  /** For the next question to show. */
  message?: string;
  /** She wants a call now, which the service takes as an answer to this question about a time. */
  callNow?: string;
  /**
   * A screen to open on the tap; the answer is recorded all the same.
   */
  opens?: 'StyleAndSize';
}

export type Option = Choice & PanelButton;

type Question =
  /** Of two options with faces, the first is the unhappy one. */
  | { view: 'choice'; title: string; options: Option[]; hasFaces?: boolean }
  | { view: 'thanks'; title: string; message?: string; options: Option[] }
  | { view: 'picker'; to: string };

interface Situation {
  hasPhotoReward: boolean;
  /** What her last choice handed on. */
  message?: string;
}

/**
 * The keys are plain strings, so the compiler doesn't catch a `to` that leads nowhere. They are
 * also the ids of the answers, so renaming one changes what is sent.
 */
type Questions = Record<string, (situation: Situation) => Question>;

export interface Questionnaire {
  start: string;
  questions: Questions;
}

const choice = (title: string, options: Option[]): Question => ({ view: 'choice', title, options });

const faces = (title: string, unhappy: Option, happy: Option): Question => ({
  view: 'choice',
  title,
  options: [unhappy, happy],
  hasFaces: true,
});

const thanks = (message: string | undefined, ...options: Option[]): Question => ({
  view: 'thanks',
  title: '谢谢反馈',
  message,
  options,
});

const allTo = (to: string, values: string[]) => values.map((value) => ({ value, to }));

/**
 * Must run when the question is built, not on load, as the text depends on the hour: at 21:59 it
 * promises 10分钟内, at 22:00 工作时间内立即. Both options concern the same time question: the first leads
 * to it, the second answers it unseen and, lacking `to`, ends the questionnaire.
 */
const offerCall = (timeQuestion: string) =>
  thanks(
    `客服专员将在${isStaffed(chinaNow()) ? AT_ONCE : ONCE_STAFFED}联系你\n如果暂时不方便接听电话，可选择接听时间`,
    { value: '选择接听时间', to: timeQuestion },
    { value: '马上联系我', callNow: timeQuestion },
  );

const pickTime = (): Question => ({ view: 'picker', to: 'feedback_service_time' });

/**
 * Not complete by itself: its ways lead on to `question_whether_satisfied`, `feedback_satisfied`
 * and `feedback_service_time`, which stand in `SATISFACTION`.
 */
const RECEIVED_TOTE: Questions = {
  question_whether_received_tote: () =>
    choice('请问是否已收到衣箱?', [
      { value: '没收到', to: 'question_received_tote_need_service' },
      { value: '代收或在快递柜', to: 'feedback_not_try_on' },
      { value: '已收到', to: 'question_whether_try_on_tote' },
    ]),
  question_whether_try_on_tote: () =>
    faces(
      '收到衣箱后试穿了吗?',
      { value: '还未试穿', to: 'feedback_not_try_on' },
      { value: '已经试穿', to: 'question_whether_satisfied' },
    ),
  // With a photo reward one more panel follows; otherwise this is the last.
  feedback_not_try_on: ({ hasPhotoReward }) =>
    thanks('收到衣箱后建议先试穿，如发现有质量问题可到衣箱页面商品投诉，会有专人跟进处理', {
      value: '我知道了',
      to: hasPhotoReward ? 'feedback_satisfied' : undefined,
    }),
  question_received_tote_need_service: () =>
    faces(
      '还没有收到衣箱吗?\n是否需要客服和你进行联系?',
      { value: '点错了', to: 'question_whether_try_on_tote' },
      { value: '需要', to: 'question_whether_need_unreceived_tote_service' },
    ),
  question_whether_need_unreceived_tote_service: () =>
    offerCall('question_unreceived_tote_service_schedule_time'),
  question_unreceived_tote_service_schedule_time: pickTime,
};

const SATISFACTION: Questions = {
  question_whether_satisfied: () =>
    faces(
      '请问试穿满意吗?',
      { value: '不满意', to: 'question_unsatisfactory_count' },
      { value: '满意', to: 'feedback_satisfied' },
    ),
  feedback_satisfied: ({ hasPhotoReward }) =>
    thanks(hasPhotoReward ? '有喜欢的衣服不要忘记拍照晒单\n领取新人晒单专属好礼' : undefined, {
      value: '关闭',
    }),
  question_unsatisfactory_count: () =>
    choice(
      '请问有几件不满意呢?',
      allTo('question_unsatisfactory_reason', ['1件', '2件', '3件及以上']),
    ),
  question_unsatisfactory_reason: () =>
    choice(
      '请问是哪方面不满意呢?',
      allTo('question_whether_need_unsatisfactory_service', [
        '尺码不合适',
        '上身效果不好',
        '季节不合适',
        '商品质量有问题',
        '其它',
      ]),
    ),
  question_whether_need_unsatisfactory_service: () =>
    offerCall('question_unsatisfactory_service_schedule_time'),
  question_unsatisfactory_service_schedule_time: pickTime,
  // Shows the sentence that `CallbackTimePicker` made for the chosen time. It has a title of its
  // own, which `thanks` can't give.
  feedback_service_time: ({ message }) => ({
    view: 'thanks',
    title: '设置成功',
    message,
    options: [{ value: '我知道了' }],
  }),
};

const TAPE_MEASURE: Questions = {
  question_whether_received_flexible_rule: () =>
    faces(
      '请问是否已收到随衣箱赠送的卷尺?',
      { value: '没收到', to: 'feedback_no_recived_flexible_role' },
      { value: '收到', to: 'feedback_recived_flexible_role' },
    ),
  feedback_no_recived_flexible_role: () =>
    thanks('我们核实后会在下一个衣箱为\n你补发，请注意查收', { value: '我知道了' }),
  feedback_recived_flexible_role: () =>
    thanks(
      '使用卷尺测量并完善尺码，可以得到更精准的尺码推荐，还可领取专属好礼',
      { value: '稍后再说' },
      { value: '去完善', type: 'highLight', opens: 'StyleAndSize' },
    ),
};

/**
 * No key occurs in both maps, so neither hides a question of the other.
 */
export const P102AConfig: Questionnaire = {
  start: 'question_whether_received_tote',
  questions: { ...RECEIVED_TOTE, ...SATISFACTION },
};

export const P102BConfig: Questionnaire = {
  start: 'question_whether_satisfied',
  questions: SATISFACTION,
};

export const P102CConfig: Questionnaire = {
  start: 'question_whether_received_flexible_rule',
  questions: TAPE_MEASURE,
};

/** What the service learns from her choice at this question. */
export function toAnswers(key: string, { value, callNow }: Choice): CustomerCardAnswer[] {
  const answer = toAnswer(key, value);
  // For 马上联系我 at 14:35:20 the first answer holds that label under `key`, the second the window
  // 14:35:20 to 14:45:20 under `callNow`. The window starts at the tap outside staffed hours too.
  return callNow ? [answer, toAnswer(callNow, callAtOnce(chinaNow()))] : [answer];
}
