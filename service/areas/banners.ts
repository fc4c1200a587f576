import type { Answer } from '../core/Answer';
import type { Area } from '../core/Area';
import { ownAddress } from '../core/ownAddress';
import { poster } from './pictures';
import { brands } from './sampleProducts';

function banner(title: string, path: string, width: number, height: number): Answer<'Banner'> {
  const picture = poster(title, width, height);
  // The market endpoint's document reads `logo`, the others `image_url`.
  return { title, link: ownAddress(path), image_url: picture, logo: picture, width, height };
}

const tiles = (...titles: string[]) =>
  titles.map((title) => banner(title, `/promo/topic?title=${encodeURIComponent(title)}`, 144, 144));

const OCCASIONS = { jyzc: '精英职场', zcyy: '优雅职场', nqzc: '年轻职场', dslm: '都市浪漫' };
const FIRST_OCCASION_ID = 942;

/** By display position, or by name on the market endpoint. A list's top row needs four tiles. */
const GROUPS = {
  clothing_list_top: tiles('通勤', '约会', '度假', '宴会'),
  accessory_list_top: tiles('包包', '耳饰', '帽饰', '围巾'),
  non_subscriber_home_top_5_9: [banner('每天穿新衣', '/plans', 750, 880)],
  subscriber_opbanner_400: [
    banner('本周上新', '/all_products', 750, 400),
    banner('邀请好友', '/referral', 750, 400),
  ],
  secondary_banner: [banner('会员专享价', '/mall', 750, 200)],
  non_subscriber_home_rental_process_5_9: [banner('选衣 · 穿搭 · 归还 · 换新', '/plans', 686, 184)],
  non_subscriber_home_showcase_5_9: ['通勤一周', '周末出游', '晚宴时刻', '度假衣橱'].map((title) =>
    banner(title, `/promo/topic?title=${encodeURIComponent(title)}`, 332, 444),
  ),
  non_subscriber_home_occasion_5: Object.entries(OCCASIONS).map(([extra, title], place) => ({
    ...banner(title, `/occasion/${FIRST_OCCASION_ID + place}`, 160, 280),
    extra,
  })),
  home_brand_not_subscriber: brands.map(({ id, name }) =>
    banner(String(name), `/brands/${id}`, 218, 164),
  ),
};

const groups = Object.entries(GROUPS).map(([name, banners], index) => ({
  id: String(index + 1),
  name,
  display_position: name,
  active: true,
  banners: banners.map((entry, place) => ({ ...entry, id: String((index + 1) * 100 + place) })),
}));

export const banners: Area = {
  resolvers: {
    Query: {
      banner_group: (_root, { name, display_position }: Answer<'BannerGroup'>) =>
        groups.find((group) => group.name === (display_position ?? name)),
    },
  },
};
