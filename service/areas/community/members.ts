/*
 * Describes people as others in the community see them. Forty sample members are built once from a
 * list of nicknames, where the position decides id, city, height and the rest; customers who can
 * sign in are converted at each lookup instead. Every search by id goes through findMember, which
 * covers both kinds.
 */
import type { Answer } from '../../core/Answer';
import { timeIn } from '../../core/dates';
import { nth } from '../../core/nth';
import type { World } from '../../core/World';
import { customerPhoto } from '../../pictures/addresses';
import { clothes, inSlots } from '../catalogue/sampleProducts';
import { customersOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';

/** A customer as the others see her. */
export type Member = Answer<'OtherCustomer'> & { id: number };

/** Of the customer as whom a seed signs in. */
export const SAMPLE_MEMBER_ID = 1001;

/**
 * The order matters: the first name gets id 2001 and the fortieth 2040, and follows and post
 * authors refer to members by id or position. Add no name in the middle. The space that ends a
 * line keeps split from joining two names.
 */
const NICKNAMES =
  '阿柚 搭配师安然 南风 小鹿 一一 搭配师小禾 木棉 清和 橙子 初七 苏苏 半夏 白露 ' +
  '米沃新穿搭 简宁 向晚 桃子汽水 青禾 今天也要早点下班的阿月 林深 若初 小野 云舒 乔乔 听雨 栗子 ' +
  '知秋 安安 小满月 鹿鸣 星河 可可 晚风 阿梨 麦子 念念 山茶 予安 小葵 新来的小七';
const CITIES = ['上海市', '深圳市', '杭州市', '北京市', '成都市', '广州市', '南京市'];
/**
 * Keyed by nickname, so a renamed member falls back to normal and loses her signature and
 * description.
 */
const ROLES: Record<string, string> = {
  搭配师安然: 'platform_stylist',
  搭配师小禾: 'platform_stylist',
  米沃新穿搭: 'platform_new_look',
  简宁: 'star',
  云舒: 'stylist',
};
const OCCUPATIONS = ['互联网', '教师', '金融', '设计师', '自由职业', '医生'];
const SIGNATURE = '每周分享好穿又好看的搭配';

const tops = clothes.filter(inSlots('衬衣 套头'));
/**
 * Only three heights occur: index 1 gives 163, index 2 gives 168, and index 3 is back at 158, as
 * 15 % 15 is 0.
 */
const heightAt = (index: number) => 158 + ((index * 5) % 15);

/** The last one is new: she has no posts, follows or perfect scores. */
export const sampleMembers = NICKNAMES.split(' ').map(
  (nickname, index): Member => ({
    id: 2001 + index,
    nickname,
    avatar: customerPhoto([nth(tops, index).id], index, 'portrait'),
    role: { type: ROLES[nickname] ?? 'normal' },
    city: nth(CITIES, index),
    current_weather_city: { name: nth(CITIES, index) },
    height_inches: heightAt(index),
    occupation: nth(OCCUPATIONS, index),
    style: {
      dress_size: nth([2, 4, 6, 10, 4, 6, 14], index),
      height_inches: heightAt(index),
      weight: 46 + ((index * 3) % 16),
      occupation: nth(OCCUPATIONS, index),
    },
    description: ROLES[nickname] ? SIGNATURE : null,
    customer_profile: { signature: ROLES[nickname] ? SIGNATURE : null },
    registered_at: timeIn(-20 - (index % 39) * 23),
    first_subscribed_at: timeIn(-10 - (index % 39) * 23),
    in_first_month_and_monthly_subscriber: index === 0,
  }),
);

/**
 * Built afresh from the customer, so changes to her role or style show at the next lookup. Fields
 * not copied here, such as the description, stay undefined.
 */
const asMember = (customer: Customer): Member => ({
  id: Number(customer.id),
  nickname: customer.nickname,
  avatar: customer.avatar_url,
  role: customer.role,
  city: customer.shipping_address?.city,
  height_inches: customer.style?.height_inches,
  style: customer.style,
  registered_at: customer.registered_at,
  first_subscribed_at: customer.first_subscribed_at,
});

/** A sample member, or one of the customers who can sign in. */
export function findMember(world: World, id: number): Member | undefined {
  // Customers are searched before the sample, so a customer would win if an id occurred in both.
  // NaN equals neither and gives undefined.
  const customer = customersOf(world).find((known) => Number(known.id) === id);
  return customer ? asMember(customer) : sampleMembers.find((member) => member.id === id);
}
