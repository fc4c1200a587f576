/*
 * Holds the event for each pairing of a plan page step with a kind of purchase. A report takes one
 * step's entry, indexes it by `Purchase` and adds the attributes.
 */
import type { AnalyticsEvent } from './AnalyticsTracker';

/** What buying a plan means for her. */
export type Purchase = 'extend' | 'upgrade' | 'join';

/**
 * A record over the whole union, so a step that lacks one of the three kinds fails to compile.
 * `satisfies` applies this check below and still keeps the step names as known keys.
 */
export type PlanEvents = Record<Purchase, AnalyticsEvent>;

/** The event of each step of the plan page. */
export const planEvents = {
  visit: {
    extend: { id: 'member_extend_intent', label: '打开会员续费', flush: true },
    upgrade: { id: 'upgrade_member_visit', label: '访问升级页面' },
    join: { id: 'member_join_intent', label: '打开会员开通', flush: true },
  },
  beforePayment: {
    extend: { id: 'member_extend_payment_before', label: '点击价格页的续费按钮', flush: true },
    upgrade: { id: 'member_upgrade_payment_before', label: '点击价格页的升级按钮', flush: true },
    join: { id: 'member_join_payment_before', label: '点击价格页的开通按钮', flush: true },
  },
  payment: {
    extend: { id: 'member_extend_pay_start', label: '点续费支付', flush: true },
    // The sink knows it by this spelling.
    upgrade: { id: 'upgrade_member_requset', label: '升级页面请求支付' },
    join: { id: 'member_join_pay_start', label: '点开通支付', flush: true },
  },
  paid: {
    extend: { id: 'member_extend_ok', label: '续费成功', flush: true },
    upgrade: { id: 'upgrade_member_success', label: '升级页面成功支付' },
    join: { id: 'member_join_ok', label: '开通成功', flush: true },
  },
} satisfies Record<string, PlanEvents>;
