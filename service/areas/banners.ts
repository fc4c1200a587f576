import type { Answer } from '../core/Answer';
import type { Area } from '../core/Area';
import { ownAddress } from '../core/ownAddress';
import { poster } from './pictures';

function banner(title: string, path: string, width: number, height: number): Answer<'Banner'> {
  const picture = poster(title, width, height);
  // The market endpoint's document reads `logo`, the others `image_url`.
  return { title, link: ownAddress(path), image_url: picture, logo: picture, width, height };
}

const tiles = (...titles: string[]) =>
  titles.map((title) => banner(title, `/promo/topic?title=${encodeURIComponent(title)}`, 144, 144));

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
