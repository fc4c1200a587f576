import type { Answer } from '../../core/Answer';
import { seedFlag, type World } from '../../core/World';
import type { Customer } from '../customers/sampleCustomers';
import { canOpenFreeSelection } from '../freeSelection/freeSelection';
import { subscriptionOf } from '../plans/plans';
import { isPastTwoDays, isUndecided, stageOf, type Tote } from '../totes/Tote';
import { currentTotesOf, totesOf } from '../totes/totesOf';
import { stateOf } from './stateOf';

// biome-ignore format: one line a type
const TEXTS = {
  first_tote_without_place_order_without_tote_cart: ['开启你的第一个衣箱', '回答几个问题，搭配师为你选衣'],
  first_tote_without_place_order_without_pass_identity: ['身份认证未通过', '请联系客服协助处理'],
  first_tote_without_place_order_with_tote_cart: ['首个衣箱已为你备好', '确认单品后即可下单'],
  return_remind_need_return_free_service_alone_not_scheduled_pickup: ['raz单品待归还', '不购买的单品请及时寄回'],
  return_remind_return_free_service_with_prev_tote: ['上个衣箱待归还', 'raz单品可以一起寄回'],
  return_remind_delivered_more_then_48hour_not_scheduled_pickup: ['上个衣箱还未预约归还', '新衣箱已签收超过48小时'],
  subscription_on_hold_pending: ['暂停申请已提交', '衣箱归还后开始暂停'],
  subscription_on_hold: ['会员暂停中', '暂停期间不计算会员期'],
  remind_place_order_without_tote_in_hand: ['新衣箱等你下单', ''],
  disabled_and_unscheduled_return_tote: ['会员已过期', '续费后可继续穿手上的衣箱'],
  renew_subscription: ['续费会员，继续换新衣', ''],
  first_tote_on_the_way: ['首个衣箱正在路上', '记得留意快递电话'],
  remind_open_free_service: ['开通raz', '每个衣箱多带2件衣服'],
} as const;

const NOT_YET_SENT = ['首个衣箱已下单', '我们会在24小时内寄出'] as const;

type TodoType = keyof typeof TEXTS;

/** Holds whatever her totes and her membership say. */
export const seededTodo = seedFlag('todo', [null, ...(Object.keys(TEXTS) as TodoType[])]);

function findTodo(world: World, customer: Customer): [type: TodoType, tote?: Tote] | null {
  const subscription = subscriptionOf(customer);
  const [newest, older] = currentTotesOf(world, customer);
  const isUnbooked = (tote?: Tote): tote is Tote => !!tote && stageOf(tote) === 'delivered';
  const seeded = seededTodo.of(world);

  if (seeded) return [seeded, older ?? newest];
  if (!subscription) return null;
  if (stateOf(subscription) === 'on_hold') return ['subscription_on_hold'];
  if (stateOf(subscription) === 'disabled') {
    return [isUnbooked(newest) ? 'disabled_and_unscheduled_return_tote' : 'renew_subscription'];
  }
  if (subscription.status === 'pending_hold') return ['subscription_on_hold_pending'];

  if (!newest) {
    if (subscription.tote_entry_state?.endsWith('_question')) {
      return ['first_tote_without_place_order_without_tote_cart'];
    }
    return totesOf(world, customer).length === 0
      ? ['first_tote_without_place_order_with_tote_cart']
      : ['remind_place_order_without_tote_in_hand'];
  }
  if (!newest.delivered_at) {
    return totesOf(world, customer).length === 1 ? ['first_tote_on_the_way', newest] : null;
  }
  if (isUnbooked(older)) {
    return isPastTwoDays(newest)
      ? ['return_remind_delivered_more_then_48hour_not_scheduled_pickup', older]
      : ['return_remind_return_free_service_with_prev_tote', older];
  }
  return isUndecided(newest.tote_free_service)
    ? ['return_remind_need_return_free_service_alone_not_scheduled_pickup', newest]
    : canOpenFreeSelection(customer)
      ? ['remind_open_free_service']
      : null;
}

export function todoItemOf(world: World, customer: Customer) {
  const [type, tote] = findTodo(world, customer) ?? [];
  if (!type) return null;
  const isWaiting = type === 'first_tote_on_the_way' && tote && !tote.shipped_at;
  const [title, description] = isWaiting ? NOT_YET_SENT : TEXTS[type];
  return { type, title, description, tote } satisfies Answer<'TodoItem'>;
}
