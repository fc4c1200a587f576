import { readDate } from '@/platform/clocks';
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn } from '../customers/sessions';
import { balanceOf } from '../payments/credit';
import { ordersOf } from '../payments/orders';
import { needsPayment } from '../payments/paying';
import { subscriptionOf } from '../plans/plans';
import { pendingToteOrderOf } from '../toteCart/pendingToteOrder';
import { stateOf } from './stateOf';
import { seededTodo, todoItemOf } from './todoItems';

const GREETINGS: Answer<'Greeting'>[] = [
  { content: '今天也要穿得漂漂亮亮的' },
  { content: '衣橱常新，心情常新' },
  { content: '早安，挑一件喜欢的出门吧', start_at: '05:00:00', end_at: '11:00:00' },
  { content: '午后的阳光和你很配', start_at: '11:00:00', end_at: '18:00:00' },
  { content: '辛苦一天了，想想明天穿什么', start_at: '18:00:00', end_at: '24:00:00' },
].map((greeting, index) => ({ id: String(index + 1), ...greeting }));

function stateTipsOf(customer: Customer): Answer<'StateTips'> | null {
  const subscription = subscriptionOf(customer);
  if (!subscription) return null;
  const state = stateOf(subscription);
  const lastDay = readDate(subscription.billing_date);

  if (balanceOf(customer) < 0) {
    return { type: 'need_recharge_account', description: '信用账户有欠款待处理' };
  }
  if (ordersOf(customer).some(needsPayment)) {
    return { type: 'needs_payment_charge', description: '你有一笔订单待支付' };
  }
  if (state === 'disabled') return { type: 'renew_subscription', description: '续费后可继续下单' };
  if (state === 'on_hold' || !lastDay) return null;
  if (subscription.totes_left === 0) {
    return { type: 'additional_tote', description: '本期的衣箱已经用完' };
  }
  if (subscription.billing_date_extending) {
    const days = subscription.remain_additional_days;
    return { description: `会员期从首个衣箱寄出或${days}天后开始计算` };
  }
  return { description: `有效期至${lastDay.format('YYYY年MM月DD日')}` };
}

/** What the head of her home says of her membership. A subscription is only ever asked by its owner. */
export const membership: Area = {
  flags: [seededTodo],

  resolvers: {
    Query: {
      must_do_item: forSignedIn((customer) => {
        const order = pendingToteOrderOf(customer);
        const isUnpaid = order && !order.successful;
        return isUnpaid ? { __typename: 'MustDoItemPayTotePremiumServiceFee', order } : null;
      }),
    },
    Subscription: {
      state_for_me: stateOf,
      state_tips: forSignedIn(stateTipsOf),
      todo_item: forSignedIn((customer, _args, world) => todoItemOf(world, customer)),
      greetings: () => GREETINGS,
    },
    Mutation: { MarkGreetingViewed: forSignedIn(() => ({ success: true })) },
  },
};
