/*
 * Answers tote_state_tips with two validations, one about her membership and one about returning
 * an older tote. Each code comes from a tip set by the setToteTip action or, failing that, is
 * worked out from her subscription or her current totes; validation then turns it into an error
 * with its message. No code means success with an empty error list.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { HttpError } from '../../core/HttpError';
import { records, type World } from '../../core/World';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn } from '../customers/sessions';
import { subscriptionOf } from '../plans/plans';
import { isPastTwoDays, isUndecided } from './Tote';
import { currentTotesOf } from './totesOf';

const EXTRA_TIPS = {
  errors_first_tote_gift: '完善尺码，首个衣箱送你一份小礼物',
  errors_tote_free_purchase_help: '衣箱里多了几件为你挑的新衣，先试后买',
  errors_need_payment: '你有一笔订单还没有付款',
  errors_subscription_disabled: '续费后就可以继续下单新衣箱啦',
  errors_subscription_on_hold: '暂停期间不计会员天数，恢复后就能下单',
  error_subscription_requesting_resume: '正在为你恢复，稍后就能下单新衣箱',
  errors_subscription_hold_pending: '仓库收到你手上的衣箱后，会员期开始暂停',
  errors_no_totes_left: '本期的衣箱已经用完，续费后马上就有新的',
};

const RETURN_TIPS = {
  return_prev_tote: '新衣箱已经到啦，记得在48小时内预约归还上个衣箱',
  return_prev_tote_with_free_service: '新衣箱已经到啦，不留下的raz商品可以和上个衣箱一起归还',
  return_prev_tote_with_free_purchase: '新衣箱已经到啦，不购买的vav商品可以和上个衣箱一起归还',
  urgently_return_prev_tote: '上个衣箱已超过归还时间，请尽快预约，以免产生滞还金',
  urgently_return_prev_tote_with_free_service: '上个衣箱和raz商品已超过归还时间，请尽快预约',
  urgently_return_prev_tote_with_free_purchase: '上个衣箱和vav商品已超过归还时间，请尽快预约',
  scheduled_but_courier_not_pickup:
    '快递员没能按时上门，很抱歉。请致电 95338 催一催，或改为自行寄回',
};

/**
 * One lookup for both groups: validation finds its texts here, and setToteTip checks its codes
 * against it.
 */
const MESSAGES: Record<string, string> = { ...EXTRA_TIPS, ...RETURN_TIPS };

/** Tips that were set from outside. They stand in for those that follow from her totes. */
const setTips = records(() => ({}) as { extra?: string; toteReturn?: string });

/**
 * The order decides: a cancelled membership gives its own tip even if on_hold is also set. Without
 * a subscription there is no tip.
 */
function extraTipOf(customer: Customer): keyof typeof EXTRA_TIPS | undefined {
  const subscription = subscriptionOf(customer);
  if (subscription?.status === 'cancelled') return 'errors_subscription_disabled';
  if (subscription?.status === 'pending_hold') return 'errors_subscription_hold_pending';
  return subscription?.on_hold ? 'errors_subscription_on_hold' : undefined;
}

/**
 * A missed pickup of any current tote comes first. Otherwise only the two newest count, and a tip
 * needs the newer one delivered and the older one without a booking.
 */
function returnTipOf(world: World, customer: Customer): keyof typeof RETURN_TIPS | undefined {
  const current = currentTotesOf(world, customer);
  if (current.some(({ booking }) => booking?.isMissed)) return 'scheduled_but_courier_not_pickup';
  const [newer, older] = current;
  if (!newer?.delivered_at || !older || older.booking) return undefined;
  const code = isPastTwoDays(newer) ? 'urgently_return_prev_tote' : 'return_prev_tote';
  // With the newer tote delivered 49 hours ago and its free selection undecided, this gives
  // urgently_return_prev_tote_with_free_service. An undecided selection goes before an undecided
  // purchase, so one code never names both.
  if (isUndecided(newer.tote_free_service)) return `${code}_with_free_service`;
  return isUndecided(newer.tote_free_purchase) ? `${code}_with_free_purchase` : code;
}

const validation = (error_code: string | undefined): Answer<'ValidationResult'> => ({
  success: !error_code,
  errors: error_code ? [{ error_code, message: MESSAGES[error_code] }] : [],
});

export const toteTips: Area = {
  resolvers: {
    Query: {
      tote_state_tips: forSignedIn((customer, _args, world) => ({
        extra_validation: validation(setTips(world).extra ?? extraTipOf(customer)),
        tote_return_validation: validation(
          setTips(world).toteReturn ?? returnTipOf(world, customer),
        ),
      })),
    },
  },

  actions: {
    setToteTip(world, { code }) {
      const tip = String(code);
      if (!(tip in MESSAGES))
        throw new HttpError(400, `Known: ${Object.keys(MESSAGES).join(', ')}.`);
      // The two groups share no code, so membership in RETURN_TIPS settles the slot. A new code
      // replaces only the tip in its own slot; the other stays set.
      setTips(world)[tip in RETURN_TIPS ? 'toteReturn' : 'extra'] = tip;
    },
  },
};
