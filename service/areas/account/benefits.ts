/*
 * Builds the list of reward tasks for a signed-in customer and serves the icons that the list
 * links to. A task counts as done when one of three sources says so: a set held for the whole
 * world and filled by the action, a set held for each customer and filled by the exported
 * function, or, for the sizes, the customer's own style. The state is worked out again on every
 * query, so nothing has to be refreshed once a task is finished.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { HttpError } from '../../core/HttpError';
import { ownAddress } from '../../core/ownAddress';
import { records } from '../../core/World';
import { type BenefitSign, drawBenefitIcon, isBenefitSign } from '../../pictures/drawBenefitIcon';
import { SVG_HEADERS } from '../app/pictures';
import { customerRecords } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn } from '../customers/sessions';
import { isComplete } from '../onboarding/profileReward';

type Task = [type: string, sign: BenefitSign, title: string, detail: string, reward: string | null];

// biome-ignore format: one line a task
const TASKS: Task[] = [
  ['AddAdvisorContact', 'chat', '添加时尚顾问', '一对一帮你挑选和搭配', '加衣券 1 张'],
  ['CompleteSize', 'tape', '完善尺码', '填好身材数据，推荐更合身', '加配饰券 1 张'],
  ['FirstPublishCustomerPhoto', 'camera', '首次晒单', '发布你的第一篇穿搭', '奖励金 20 元'],
  ['PublishCustomerPhoto', 'photo', '晒出本期穿搭', '入选精选，每篇都有奖励', '奖励金 15 元'],
  ['InviteJoinSubscription', 'letter', '邀请好友加入会员', '好友入会后，你们都有奖励', '奖励金 100 元'],
  ['ShareRegistered', 'plane', '分享给好友', '好友注册后即可完成', null],
  ['ToteRating', 'box', '评价衣箱', '告诉我们哪些合身、哪些喜欢', '奖励金 5 元'],
  // Newer than the app.
  ['DailyCheckIn', 'calendar', '每日签到', '连续签到7天有惊喜', null],
];

const BUTTONS: Record<string, string> = { todo: '去完成', pending: '待解锁', finish: '已完成' };

/** The tasks that only the outside world sees done. */
const finishedOutside = records(() => new Set<unknown>());
const finishedBy = customerRecords(() => new Set<string>());

/** For the subject in which the task is done. */
export const finishBenefit = (customer: Customer, type: string) => finishedBy(customer).add(type);

function tasksOf(customer: Customer, outside: Set<unknown>): Answer<'CustomerBenefitCenter'>[] {
  const isDone = (type: string) =>
    outside.has(type) ||
    finishedBy(customer).has(type) ||
    (type === 'CompleteSize' && isComplete(customer.style));

  return TASKS.map(([type, sign, title, detail, light_text], place) => {
    // The photo task of the period stays locked until the first photo is done. The next line tests
    // for done before locked, so a task that is both shows as finished.
    const isLocked = type === 'PublishCustomerPhoto' && !isDone('FirstPublishCustomerPhoto');
    const state = isDone(type) ? 'finish' : isLocked ? 'pending' : 'todo';
    const look = {
      icon_url: ownAddress(`/pictures/benefits/${sign}.svg`),
      btn_text: BUTTONS[state],
      light_text,
    };
    // The id is the row's place in TASKS counted from 1, so AddAdvisorContact is '1' and
    // DailyCheckIn is '8'. A row put in the middle shifts the ids of all rows after it.
    return { id: String(place + 1), type, state, title, detail, ...look };
  });
}

export const benefits: Area = {
  resolvers: {
    Query: {
      customer_benefit_centers: forSignedIn((customer, _args, world) =>
        tasksOf(customer, finishedOutside(world)),
      ),
    },
  },
  routes(service) {
    service.get<{ Params: { sign: string } }>(
      '/pictures/benefits/:sign.svg',
      async ({ params: { sign } }, reply) => {
        // The sign is free text from the URL. This check narrows it to a BenefitSign, which the
        // drawing needs, and answers 404 for other names.
        if (!isBenefitSign(sign)) throw new HttpError(404, 'No such picture.');
        reply.headers(SVG_HEADERS);
        return drawBenefitIcon(sign);
      },
    );
  },
  actions: { finishBenefit: (world, { type }) => finishedOutside(world).add(type) },
};
