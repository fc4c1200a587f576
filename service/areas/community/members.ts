import type { Answer } from '../../core/Answer';
import { timeIn } from '../../core/dates';
import { nth } from '../../core/nth';
import type { World } from '../../core/World';
import { customersOf } from '../customers';
import { poster } from '../pictures';
import type { Customer } from '../sampleCustomers';

/** A customer as the others see her. */
export type Member = Answer<'OtherCustomer'> & { id: number };

const NICKNAMES =
  '阿柚 搭配师安然 南风 小鹿 一一 搭配师小禾 木棉 清和 橙子 初七 苏苏 半夏 白露 ' +
  '米沃新穿搭 简宁 向晚 桃子汽水 青禾 今天也要早点下班的阿月 林深 若初 小野 云舒 乔乔 听雨 栗子';
const CITIES = ['上海市', '深圳市', '杭州市', '北京市', '成都市', '广州市', '南京市'];
const ROLES: Record<string, string> = {
  搭配师安然: 'platform_stylist',
  搭配师小禾: 'platform_stylist',
  米沃新穿搭: 'platform_new_look',
  简宁: 'star',
  云舒: 'stylist',
};
const ORDINARY_ROLE = 'normal';

export const sampleMembers = NICKNAMES.split(' ').map(
  (nickname, index): Member => ({
    id: 2001 + index,
    nickname,
    avatar: poster(nickname.slice(-1), 96),
    role: { type: ROLES[nickname] ?? ORDINARY_ROLE },
    city: nth(CITIES, index),
    height_inches: 158 + ((index * 5) % 15),
    style: { dress_size: 2 + (index % 4) * 2 },
    description: ROLES[nickname] ? '每周分享好穿又好看的搭配' : null,
    registered_at: timeIn(-60 - index * 23),
    first_subscribed_at: timeIn(-50 - index * 23),
    is_follow: false,
  }),
);

const asMember = (customer: Customer): Member => ({
  id: Number(customer.id),
  nickname: customer.nickname,
  avatar: customer.avatar_url,
  role: customer.role ?? { type: ORDINARY_ROLE },
  city: customer.shipping_address?.city,
  height_inches: customer.style?.height_inches,
  style: customer.style,
  registered_at: customer.registered_at,
  first_subscribed_at: customer.first_subscribed_at,
  is_follow: false,
});

/** A sample member, or one of the customers who can sign in. */
export function findMember(world: World, id: number): Member | undefined {
  const customer = customersOf(world).find((known) => Number(known.id) === id);
  return customer ? asMember(customer) : sampleMembers.find((member) => member.id === id);
}
