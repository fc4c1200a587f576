/*
 * Builds the subscription plans on offer and turns a plan into the fields that a subscription
 * shows. A level's row and a number of months go through one builder, so derived figures follow
 * the same formulas; the holiday cards reuse it and then override what differs. Plans are made
 * once, when the module loads, and the lookup hands out those same objects, so changing one
 * changes it for all its users.
 */
import type { Answer } from '../../core/Answer';
import { ownAddress } from '../../core/ownAddress';
import { brandMark, scene } from '../../pictures/addresses';

export type Plan = Answer<'SubscriptionType'> & {
  id: string;
  interval: number;
  days_interval: number;
  base_price: number;
  max_totes: number;
  /** Off each payment under a contract. */
  autoRenewDiscount: number;
};

export const freeServiceType: Answer<'FreeServiceType'> = {
  id: '1',
  name: 'FreeServiceStandard',
  clothing_count: 2,
};

export const PARTNERS = ['映画视频', '听澜音乐', '拾光咖啡', '悦跑健身'];

const unionOffer: Answer<'RedivuravConfig'> = {
  tips: '开通联合会员，再送一份同期会员，四选一',
  button_tips: '限时不加价',
  logos: PARTNERS.map((name, variant) => ({ name, url: brandMark(name, 132, variant) })),
  rules: ownAddress(`/promo/union_rules?title=${encodeURIComponent('联合会员领取规则')}`),
};

type Level = [name: string, monthlyPrice: number, clothing: number, accessories: number];

const LIGHT: Level = ['轻享', 329, 3, 2];
const PLUS: Level = ['优享', 599, 6, 4];
const PRIME: Level = ['尊享', 699, 8, 4];
const SEASONS: Level = ['四季', 429, 4, 2];

/**
 * The months scale the figures: a quarter has 90 days and 6 totes. For the quarterly 优享 at 1399,
 * the renewal price per month is (1399 - 80) / 3 = 439.67, floored to 439.
 */
function plan(
  id: string,
  [name, monthlyPrice, clothing, accessories]: Level,
  months: 1 | 3,
  price: number,
): Plan {
  const card = months === 1 ? '月卡' : '季卡';
  const autoRenewDiscount = months === 1 ? 30 : 80;
  return {
    id,
    internal_name: months === 1 ? 'monthly' : 'quarterly',
    display_name: `${card}会员`,
    display_name_v2: name,
    pretty_name: card,
    sub_display_name: `${months}个月 · ${2 * months}个衣箱`,
    is_signupable: true,
    interval: months,
    days_interval: 30 * months,
    base_price: price,
    original_price: monthlyPrice,
    month_original_price: monthlyPrice,
    autoRenewDiscount,
    auto_renew_price_per_month: Math.floor((price - autoRenewDiscount) / months),
    clothing_count: clothing,
    accessory_count: accessories,
    max_totes: 2 * months,
    is_accessory_slot_giveaway: false,
    free_service_type: freeServiceType,
    operation_plan: months === 1 ? { name: '新人专享', price_tips: '低至' } : null,
  };
}

/** The sample members' plan. */
export const quarterlyPlan = plan('2', PLUS, 3, 1399);

/**
 * The number in the title is worked out from the levels, 8 - 6 = 2 pieces, so it follows any
 * change to them.
 */
const promotion = scene({
  productIds: ['101', '102'],
  width: 933,
  height: 162,
  title: `尊享每箱，比优享多${PRIME[2] - PLUS[2]}件衣服`,
});

/**
 * One row per level, the shorter plan first where there are two. Spreading a null `operation_plan`
 * adds nothing, so the quarterly 尊享 ends up with just the banner, while the monthly one also keeps
 * its name and tip.
 */
export const planGroups: Plan[][] = [
  [plan('18', LIGHT, 1, 299), plan('19', LIGHT, 3, 849)],
  [plan('1', PLUS, 1, 499), quarterlyPlan],
  [plan('33', PRIME, 1, 649), plan('34', PRIME, 3, 1849)].map((prime) => ({
    ...prime,
    redivurav_config: unionOffer,
    operation_plan: { ...prime.operation_plan, banner_v4_url: promotion },
  })),
  [plan('40', SEASONS, 3, 1099)],
];

type Holiday = [
  id: string,
  filter: string,
  name: string,
  days: number,
  clothing: number,
  price: number,
];

const HOLIDAYS: Holiday[] = [
  ['51', 'beach', '海岛度假 7 天卡', 7, 3, 59],
  ['52', 'beach', '海岛度假 15 天卡', 15, 6, 199],
  ['53', 'banquet', '晚宴礼服 5 天卡', 5, 2, 129],
];

/**
 * Starts from a one-month plan; the fields after the spread win over what it set. The first card
 * costs 59 and gets 59 + 100 = 159 as its `original_price`.
 */
export const holidayPlans = HOLIDAYS.map(([id, filter, name, days, clothing, price], variant) => ({
  ...plan(id, [name, price + 100, clothing, 2], 1, price),
  autoRenewDiscount: 0,
  filter,
  display_name: '度假卡',
  sub_display_name: name,
  description: '含1个衣箱，往返包邮',
  days_interval: days,
  max_totes: 1,
  operation_plan: variant === 1 ? { name: '长假出游首选' } : null,
  info_banner_url: scene({
    productIds: ['101', '110'],
    width: 670,
    height: 260,
    title: name,
    variant,
  }),
}));

/**
 * Ids are compared as text, so the number 2 finds plan '2'. An unknown id gives undefined, which
 * callers must handle.
 */
export const findPlan = (id: unknown): Plan | undefined =>
  [...planGroups.flat(), ...holidayPlans].find((known) => known.id === String(id));

/** What a subscription says of its plan. */
export const describePlan = (held: Plan): Answer<'Subscription'> => ({
  subscription_type: held,
  display_name: held.display_name,
  current_subscription_type_name: held.display_name,
  display_interval: held.days_interval % 30 ? `${held.days_interval}天` : `${held.interval}个月`,
});

export const withTotes = (count: number) => ({
  totes_left: count,
  totes_left_tips: `剩余${count}个衣箱`,
});
